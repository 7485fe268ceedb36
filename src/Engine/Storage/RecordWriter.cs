/*
 * Writes a value as JSON, led by its RecordType. Value chooses by form, and Record and List call
 * it again for members and items. With a RecordText as memory, parts worth keeping go to it
 * instead, and it either copies their last text or has a second writer make a new one.
 */
using System.Collections;
using System.Numerics;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

readonly struct RecordWriter(Utf8JsonWriter json, RecordKind kind, RecordText? memory = null)
{
    /// <summary>As deep as the reader goes: a record that holds itself ends here.</summary>
    public const int MaxDepth = 64;

    public static readonly JsonWriterOptions Options = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        MaxDepth = MaxDepth,
        SkipValidation = true,
    };

    public void Value(RecordType type, object? value)
    {
        switch (type.Form)
        {
            // An enum has the code of its underlying type, so it is written as a number.
            case RecordForm.Flag or RecordForm.Number: Number(type, FieldReader.Bits(value!)); break;
            case RecordForm.Text: json.WriteStringValue((string?)value ?? ""); break;
            // This case must stand before the plain List and Record ones, or no part would reach
            // the memory. The writer that RecordText uses for a part has no memory, so the part
            // isn't handed over again.
            case RecordForm.List or RecordForm.Record when memory != null && value != null && type.IsPart:
                memory.Part(json, type, value);
                break;
            case RecordForm.List: List(type, (IList?)value); break;
            // Null never gets into the text: a missing record is written as a freshly made one, a
            // missing list as [] and a missing text as "".
            case RecordForm.Record: Record(type, value ?? type.Make()); break;
            default: throw new ArgumentException($"{type.Type.Name} is no record.");
        }
    }

    void Record(RecordType type, object record)
    {
        json.WriteStartObject();
        foreach (var member in type.MembersIn(kind))
        {
            json.WritePropertyName(member.Name);
            Value(member.Type, member.ValueOf(record));
        }
        json.WriteEndObject();
    }

    void List(RecordType type, IList? list)
    {
        json.WriteStartArray();
        if (list is List<int> numbers)
            foreach (var number in numbers) json.WriteNumberValue(number);
        else if (list != null)
            foreach (var item in list) Value(type.Item, item);
        json.WriteEndArray();
    }

    /// <summary>
    /// JSON has no form for NaN or infinity, and the writer throws on them, so zero takes their
    /// place.
    /// </summary>
    static T Finite<T>(T number) where T : INumber<T> => T.IsFinite(number) ? number : T.Zero;

    void Number(RecordType type, long bits)
    {
        switch (type.Code)
        {
            case TypeCode.Boolean: json.WriteBooleanValue(bits != 0); break;
            case TypeCode.Single: json.WriteNumberValue(Finite(BitConverter.Int32BitsToSingle((int)bits))); break;
            case TypeCode.Double: json.WriteNumberValue(Finite(BitConverter.Int64BitsToDouble(bits))); break;
            // Values above long.MaxValue arrive as negative bits and need the cast: -1 stands for
            // 18446744073709551615.
            case TypeCode.UInt64: json.WriteNumberValue((ulong)bits); break;
            default: json.WriteNumberValue(bits); break;
        }
    }
}
