/*
 * Reads JSON straight into objects, led by the RecordType of what is expected. Root starts the
 * walk, Value matches the expected form against the token, and Record, List and Map call Value
 * again for what they hold. All of them move the one reader in json: each starts on the first
 * token of its value and must leave the reader on the last. A value that doesn't fit comes back as
 * null, is skipped and is reported to damaged, and the caller decides what takes its place.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json;

namespace Engine;

ref struct RecordReader(ReadOnlySpan<byte> text, RecordKind kind, Action<string>? damaged)
{
    Utf8JsonReader json = new(text);

    /// <summary>Nothing when the text is of another shape; a text that is no JSON throws.</summary>
    public object? Root(RecordType type, object? old)
    {
        json.Read();
        var record = Value(type, type.Type.Name, old);
        // Nothing may follow the value: this read throws a JsonException if something does.
        json.Read();
        if (record != null && kind != RecordKind.Sent) RecordFiller.Fill(type, record);
        return record;
    }

    /// <summary>Nothing when the value is null or doesn't fit.</summary>
    object? Value(RecordType type, string label, object? old = null)
    {
        var token = json.TokenType;
        var value = (type.Form, token) switch
        {
            (RecordForm.Flag, JsonTokenType.True or JsonTokenType.False) => token == JsonTokenType.True,
            (RecordForm.Number, JsonTokenType.Number) => Number(type),
            (RecordForm.Text, JsonTokenType.String) => Text(),
            (RecordForm.List, JsonTokenType.StartArray) => List(type, label),
            (RecordForm.Record, JsonTokenType.StartObject) => Record(type, old ?? type.Make()),
            (RecordForm.Map, JsonTokenType.StartObject) => Map(type, label),
            _ => null,
        };
        // Only a value that didn't fit gets past here, and then the reader still stands on its
        // first token, so Skip passes over the whole of it. A null in the text is no damage and
        // isn't reported.
        if (value != null || token == JsonTokenType.Null) return value;
        json.Skip();
        damaged?.Invoke(label);
        return null;
    }

    object Record(RecordType type, object record)
    {
        var next = 0;
        while (json.Read() && json.TokenType != JsonTokenType.EndObject)
        {
            // Find compares the name the reader stands on, so it must run before the next Read
            // moves on to the value.
            var member = Find(type.MembersIn(kind), ref next);
            json.Read();
            if (member == null || !member.IsIn(kind))
            {
                json.Skip();
                continue;
            }
            // A record that is already there is filled in place, so its members that the text
            // doesn't name keep their values.
            var old = member.Type.Form == RecordForm.Record ? member.ValueOf(record) : null;
            var value = Value(member.Type, member.Label, old);
            // The comparison is by reference: an object filled in place is already in its field,
            // but a struct was filled as a boxed copy and must be set. A null leaves the member as
            // it was.
            if (value != null && (value != old || member.Type.IsStruct)) member.Set(record, value);
        }
        return record;
    }

    /// <summary>Texts list members in declared order, so the search begins after the last one found.</summary>
    readonly RecordMember? Find(RecordMember[] members, ref int next)
    {
        // With members A, B, C and A just found, the name C is found at the second try; a B after
        // it makes the search wrap to A and then B. An unknown name costs one full round and
        // leaves the place unchanged.
        for (var tried = 0; tried < members.Length; tried++, next++)
        {
            if (next >= members.Length) next = 0;
            if (json.ValueTextEquals(members[next].Name.EncodedUtf8Bytes)) return members[next++];
        }
        return null;
    }

    /// <summary>Positions in lists mean something, so what doesn't fit leaves an empty item, not a gap.</summary>
    object List(RecordType type, string label)
    {
        var list = type.MakeList();
        // For a list of ints, [1, "x", 3] becomes 1, 0, 3, and damaged hears the list's label
        // once.
        while (json.Read() && json.TokenType != JsonTokenType.EndArray)
            list.Add(Value(type.Item, label) ?? type.Item.Make());
        if (!type.Type.IsArray) return list;
        var array = Array.CreateInstance(type.Item.Type, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    object Map(RecordType type, string label)
    {
        var map = (IDictionary)type.Make();
        while (json.Read() && json.TokenType != JsonTokenType.EndObject)
        {
            var key = Key(type.Key, Text());
            json.Read();
            // The value is read even when the key is unusable, or the reader would lose its place.
            // An entry with a bad key or value is left out, and of equal keys the last wins.
            var value = Value(type.Item, label);
            if (key != null && value != null) map[key] = value;
        }
        return map;
    }

    /// <summary>
    /// Enum keys are expected as numbers: "3" gives the enum value 3, while a name gives null.
    /// </summary>
    static object? Key(Type type, string? text) =>
        type == typeof(string) ? text
        : !int.TryParse(text, CultureInfo.InvariantCulture, out var number) ? null
        : type.IsEnum ? Enum.ToObject(type, number)
        : number;

    readonly string? Text()
    {
        try
        {
            return json.GetString();
        }
        catch (InvalidOperationException)
        {
            return null;   // half a character, written as an escape
        }
    }

    readonly object? Number(RecordType type)
    {
        // A number outside the type's range or with a fraction where none fits, such as 300 for a
        // byte or 1.5 for an int, gives null, which Value reports as damage.
        object? number = type.Code switch
        {
            TypeCode.Int32 when json.TryGetInt32(out var value) => value,
            TypeCode.Int64 when json.TryGetInt64(out var value) => value,
            TypeCode.Single when json.TryGetSingle(out var value) && float.IsFinite(value) => value,
            TypeCode.Double when json.TryGetDouble(out var value) && double.IsFinite(value) => value,
            TypeCode.Byte when json.TryGetByte(out var value) => value,
            TypeCode.SByte when json.TryGetSByte(out var value) => value,
            TypeCode.Int16 when json.TryGetInt16(out var value) => value,
            TypeCode.UInt16 when json.TryGetUInt16(out var value) => value,
            TypeCode.UInt32 when json.TryGetUInt32(out var value) => value,
            TypeCode.UInt64 when json.TryGetUInt64(out var value) => value,
            _ => null,
        };
        return number != null && type.IsEnum ? Enum.ToObject(type.Type, number) : number;
    }
}
