using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>Records as compact JSON: public fields and <see cref="StoredAttribute"/> ones, base class first, in declared order.</summary>
public static class Records
{
    /// <exception cref="NotSupportedException">Some member would be lost.</exception>
    public static string Write(object record, RecordKind kind = RecordKind.Full)
    {
        if (kind == RecordKind.Sent) throw new ArgumentException("Sent records are only read.", nameof(kind));
        using var buffer = new TextBuffer();
        using (var json = new Utf8JsonWriter(buffer, RecordWriter.Options))
            new RecordWriter(json, kind).Value(RecordType.Whole(record.GetType()), record);
        return Encoding.UTF8.GetString(buffer.Written);
    }

    /// <summary>A member that doesn't fit keeps its constructor's value; `damaged` hears its name.</summary>
    /// <exception cref="FormatException">The text is no JSON, or not of this shape at all.</exception>
    public static T Read<T>(string text, RecordKind kind = RecordKind.Full, Action<string>? damaged = null) =>
        TryRead<T>(text, out var record, kind, damaged)
            ? record
            : throw new FormatException($"The text holds no {typeof(T).Name}.");

    public static bool TryRead<T>(string? text, [NotNullWhen(true)] out T? record,
        RecordKind kind = RecordKind.Full, Action<string>? damaged = null)
    {
        record = Read(text, RecordType.Of(typeof(T)), null, kind, damaged) is T read ? read : default;
        return record != null;
    }

    /// <summary>Reads into a record that already lives. A text that is no JSON changes nothing.</summary>
    public static bool TryFill(object record, string? text,
        RecordKind kind = RecordKind.Full, Action<string>? damaged = null) =>
        IsJson(text) && Read(text, RecordType.Of(record.GetType()), record, kind, damaged) != null;

    static object? Read(string? text, RecordType type, object? old, RecordKind kind, Action<string>? damaged)
    {
        using var buffer = new TextBuffer(text);
        try
        {
            return new RecordReader(buffer.Written, kind, damaged).Root(type, old);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    static bool IsJson(string? text)
    {
        using var buffer = new TextBuffer(text);
        try
        {
            var json = new Utf8JsonReader(buffer.Written);
            while (json.Read()) { }
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }
}
