namespace Engine;

/// <summary>Texts, whole numbers and reals under exact keys. They live in memory; the changes of a frame reach the disk together.</summary>
public sealed partial class Preferences : IDisposable
{
    const double RetryAfter = 2;

    Dictionary<string, object> values = [];
    readonly HashSet<string> changed = [];
    readonly PreferenceFile? file;
    bool due;
    double lastTry;

    /// <summary>Told the key of whatever has changed; of a kept record when the frame ends. Clocks alone don't count.</summary>
    public readonly Notice<string> News = new();

    static Preferences Now => Application.Current.Preferences;

    /// <summary>In memory only. A game that starts anew takes over what the last one left.</summary>
    public Preferences(Preferences? last = null)
    {
        foreach (var (key, value) in last?.values ?? []) values[key] = value is RecordText text ? new RecordText(text.Bytes) : value;
    }

    /// <exception cref="SaveInUseException" />
    /// <exception cref="NewerSaveException" />
    public Preferences(string path, string version)
    {
        file = new PreferenceFile(path, Release.Of(version));
        values = file.Load();
    }

    /// <summary>Stays until somebody has told the player; then comes the next one.</summary>
    public static SaveTrouble Trouble => Now.file?.Trouble ?? SaveTrouble.None;
    public static void TroubleTold() => Now.file?.TroubleTold();

    /// <summary>The disk refuses what has changed: it would be lost if the game ended now.</summary>
    public static bool Unsaved => Now.file is { Failing: true };

    // A key read as another kind than it was written gives the fallback.
    public static string Text(string key, string fallback = "") => Now.Value(key) switch
    {
        string text => text,
        RecordText text => text.ToString(),
        _ => fallback,
    };

    public static int Whole(string key, int fallback = 0) => Now.Value(key) is int value ? value : fallback;
    public static float Real(string key, float fallback = 0) => Now.Value(key) is float value ? value : fallback;
    public static bool Has(string key) => Now.Value(key) != null;

    /// <summary>All that begin like this.</summary>
    public static IEnumerable<string> Keys(string start)
    {
        Now.WriteRecords();
        return [.. Now.values.Keys.Where(key => key.StartsWith(start, StringComparison.Ordinal)).Order(StringComparer.Ordinal)];
    }

    /// <summary>The keys of all plain texts.</summary>
    public static IEnumerable<string> Texts => [.. Now.values.Where(static entry => entry.Value is string).Select(static entry => entry.Key)];

    public static void Set(string key, string value) => Now.Put(key, value);
    public static void Set(string key, int value) => Now.Put(key, value);
    public static void Set(string key, float value) => Now.Put(key, value);

    /// <summary>A record as it is now. One that goes on living is kept.</summary>
    public static void SetRecord(string key, object record)
    {
        Now.kept.Remove(key);
        Now.Write(key, record);
        Now.News.Send(key);
    }

    public static void Delete(string key)
    {
        Now.kept.Remove(key);
        if (!Now.values.Remove(key)) return;
        Now.Changed(key);
        Now.News.Send(key);
    }

    public static void DeleteAll() => ReplaceAll(static () => { });

    /// <summary>
    /// Only what `write` sets will be left, and the keys that stay. Records that were kept are so no more.
    /// If it fails, all is as it was.
    /// </summary>
    public static void ReplaceAll(Action write, Predicate<string>? stays = null)
    {
        var now = Now;
        now.WriteRecords();
        var (old, oldKept) = (now.values, now.kept);
        now.values = new(old.Where(entry => stays?.Invoke(entry.Key) == true));
        now.kept = new(oldKept.Where(entry => stays?.Invoke(entry.Key) == true));
        try
        {
            write();
        }
        catch
        {
            (now.values, now.kept) = (old, oldKept);
            throw;
        }
        foreach (var key in old.Keys) now.Changed(key);
    }

    /// <summary>
    /// Writes the changes of this frame. What can't be written, or was taken away, is written with the next change, or a little later.
    /// </summary>
    public void Flush()
    {
        WriteRecords();
        if (!due)
        {
            if (file == null || Clock.Real < lastTry + RetryAfter) return;
            lastTry = Clock.Real;
            if (!file.Failing && file.IsThere) return;
        }
        due = false;
        lastTry = Clock.Real;
        if (file == null || file.Save(values, changed)) changed.Clear();
    }

    public void Dispose()
    {
        foreach (var (key, record) in kept) Write(key, record.Record);
        due = changed.Count > 0;
        lastTry = double.NegativeInfinity;
        Flush();
        file?.Dispose();
    }

    object? Value(string key)
    {
        if (kept.TryGetValue(key, out var living)) Write(key, living.Record);
        return values.GetValueOrDefault(key);
    }

    void Put(string key, object value)
    {
        kept.Remove(key);
        if (values.TryGetValue(key, out var old) && old.Equals(value)) return;
        values[key] = value;
        Changed(key);
        News.Send(key);
    }

    void Changed(string key)
    {
        changed.Add(key);
        due = true;
    }
}
