namespace Engine;

public sealed partial class Preferences
{
    /// <summary>To be written once.</summary>
    readonly Dictionary<string, object> unwritten = [];

    /// <summary>Looked through at the end of each frame.</summary>
    Dictionary<string, KeptRecord> kept = [];

    /// <summary>
    /// From now on this record saves itself: whenever it has changed, it is written at the end of the frame.
    /// That ends when something else is set under the key, or when it is deleted.
    /// </summary>
    public static void Keep(string key, object record)
    {
        if (Now.kept.GetValueOrDefault(key)?.Record == record) return;
        Now.LetGo(key);
        Now.kept[key] = new(record);
    }

    void LetGo(string key)
    {
        unwritten.Remove(key);
        kept.Remove(key);
    }

    void WriteRecords()
    {
        foreach (var (key, record) in unwritten) Write(key, record);
        unwritten.Clear();
        foreach (var (key, record) in kept)
            if (record.HasChanged()) Write(key, record.Record);
    }

    /// <summary>A record that can't be written leaves the text from before.</summary>
    void Write(string key, object record)
    {
        var text = values.GetValueOrDefault(key) as RecordText ?? new();
        try
        {
            if (!text.Write(record)) return;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            return;
        }
        values[key] = text;
        Changed(key);
    }
}
