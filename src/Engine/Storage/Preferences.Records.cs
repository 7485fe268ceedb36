using System.Collections;

namespace Engine;

public sealed partial class Preferences
{
    const string Damaged = ".damaged";

    bool writesClocks;

    /// <summary>Looked through at the end of each frame.</summary>
    Dictionary<string, KeptRecord> kept = [];

    /// <summary>
    /// The record that lives under this key: always the same one, made from its text or new. It saves itself: whenever it has changed,
    /// it is written at the end of the frame. That ends when the key is deleted, or something else is set there.
    /// A new one that nobody changes leaves no trace.
    /// </summary>
    public static T Keep<T>(string key) where T : class, new()
    {
        if (Now.kept.GetValueOrDefault(key)?.Record is T living) return living;
        var record = Read<T>(key) ?? new();
        Now.kept[key] = new(record);
        return record;
    }

    /// <summary>All records of this type that live now, however deep in others.</summary>
    public static List<T> Living<T>() where T : class
    {
        return [.. Now.kept.Values.SelectMany(kept => In(RecordType.Of(kept.Record.GetType()), kept.Record))];

        IEnumerable<T> In(RecordType type, object? value) =>
            value is T found ? [found]
            : value == null || type.Type.IsDefined(typeof(PlannedAttribute), inherit: false) ? []
            : type.Form == RecordForm.Record ? type.Members.SelectMany(member => In(member.Type, member.ValueOf(value)))
            : type is { Form: RecordForm.List, Item.Form: RecordForm.Record } ? ((IEnumerable)value).Cast<object>().SelectMany(item => In(type.Item, item))
            : [];
    }

    /// <summary>What only ticks waits for another change of its record, or for this: it is written when the frame ends.</summary>
    public static void WriteClocks() => Now.writesClocks = true;

    /// <summary>Takes what can be read. A text that is damaged anywhere is set aside before the next save replaces it.</summary>
    static T? Read<T>(string key) where T : class
    {
        var text = Text(key);
        if (text == "") return null;
        var isWhole = true;
        if (!Records.TryRead<T>(text, out var record, damaged: member =>
            {
                isWhole = false;
                Log.Error($"{key} is damaged: {member} starts anew.");
            }))
            Log.Error($"{key} can't be read and starts anew.");
        if (!isWhole || record == null) Set(key + Damaged, text);
        return record;
    }

    void WriteRecords()
    {
        foreach (var (key, record) in kept)
        {
            var isNews = record.HasChanged();
            if (isNews || writesClocks) Write(key, record.Record);
            if (isNews) News.Send(key);
        }
        writesClocks = false;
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
