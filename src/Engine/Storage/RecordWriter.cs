using System.Collections;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Engine;

readonly struct RecordWriter(Utf8JsonWriter json, RecordKind kind)
{
    /// As deep as the reader goes: a record that holds itself ends here.
    const int MaxDepth = 64;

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
            case RecordForm.Flag: json.WriteBooleanValue((bool)value!); break;
            case RecordForm.Number: Number(type.Code, value!); break;
            case RecordForm.Text: json.WriteStringValue((string?)value ?? ""); break;
            case RecordForm.List: List(type, (IList?)value); break;
            case RecordForm.Record: Record(type, value ?? type.Make(kind)); break;
            default: throw new ArgumentException($"{type.Type.Name} is no record.");
        }
    }

    void Record(RecordType type, object record)
    {
        json.WriteStartObject();
        foreach (var member in type.Members)
        {
            if (!member.IsIn(kind)) continue;
            json.WritePropertyName(member.Name);
            Value(member.Type, member.Field.GetValue(record));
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

    /// Enumerations come here too: a boxed one opens as its number.
    void Number(TypeCode code, object value)
    {
        switch (code)
        {
            case TypeCode.Int32: json.WriteNumberValue((int)value); break;
            case TypeCode.Int64: json.WriteNumberValue((long)value); break;
            case TypeCode.Single: json.WriteNumberValue(float.IsFinite((float)value) ? (float)value : 0); break;
            case TypeCode.Double: json.WriteNumberValue(double.IsFinite((double)value) ? (double)value : 0); break;
            case TypeCode.Byte: json.WriteNumberValue((byte)value); break;
            case TypeCode.SByte: json.WriteNumberValue((sbyte)value); break;
            case TypeCode.Int16: json.WriteNumberValue((short)value); break;
            case TypeCode.UInt16: json.WriteNumberValue((ushort)value); break;
            case TypeCode.UInt32: json.WriteNumberValue((uint)value); break;
            case TypeCode.UInt64: json.WriteNumberValue((ulong)value); break;
            case TypeCode.Decimal: json.WriteNumberValue((decimal)value); break;
        }
    }
}
