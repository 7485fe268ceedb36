namespace Game;

/// <summary>Records that travel as packed texts.</summary>
public static class Packed
{
    public static string Write(object record) => StringCompressor.CompressString(Records.Write(record));

    /// <summary>Nothing when the text is damaged, too long, or holds something else.</summary>
    public static T? Read<T>(string text, RecordKind kind = RecordKind.Full) where T : class
    {
        try
        {
            return Records.TryRead<T>(StringCompressor.DecompressString(text), out var record, kind) ? record : null;
        }
        catch (Exception error) when (error is FormatException or InvalidDataException)
        {
            return null;
        }
    }
}
