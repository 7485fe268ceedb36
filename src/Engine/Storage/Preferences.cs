namespace Engine;

/// Texts, whole numbers and reals under exact keys. They live in memory; the changes of a frame reach the disk together.
public sealed class Preferences : IDisposable
{
    readonly Dictionary<string, object> values;
    readonly HashSet<string> changed = [];
    readonly PreferenceFile? file;
    bool due;

    /// Without a file: what was set ends with the object.
    public Preferences() => values = [];

    /// What the next run of a game without a file finds.
    public Preferences(Preferences last) => values = new(last.values);

    /// <exception cref="IOException">Another running game holds the file, or it can't be read.</exception>
    public Preferences(string path, Action<string> log)
    {
        file = new PreferenceFile(path, log);
        values = file.Load();
    }

    public string Text(string key, string fallback = "") => values.GetValueOrDefault(key) as string ?? fallback;

    public int Whole(string key, int fallback = 0) => values.GetValueOrDefault(key) is int value ? value : fallback;

    public float Real(string key, float fallback = 0) => values.GetValueOrDefault(key) is float value ? value : fallback;

    public bool Has(string key) => values.ContainsKey(key);

    public void Set(string key, string value) => Put(key, value);

    public void Set(string key, int value) => Put(key, value);

    public void Set(string key, float value) => Put(key, value);

    public void Delete(string key)
    {
        if (values.Remove(key)) Changed(key);
    }

    public void DeleteAll()
    {
        foreach (var key in values.Keys) Changed(key);
        values.Clear();
    }

    /// Takes over what another store holds, and nothing else stays.
    public void ReplaceAll(Preferences other)
    {
        var replacement = other.values.ToArray();
        DeleteAll();
        foreach (var (key, value) in replacement) Put(key, value);
    }

    /// Called at the end of each frame. What can't be written waits for the next change.
    public void Flush()
    {
        if (!due) return;
        due = false;
        if (file == null || file.Save(values, changed)) changed.Clear();
    }

    public void Dispose()
    {
        due = changed.Count > 0;
        Flush();
        file?.Dispose();
    }

    void Put(string key, object value)
    {
        if (values.TryGetValue(key, out var old) && old.Equals(value)) return;
        values[key] = value;
        Changed(key);
    }

    void Changed(string key)
    {
        changed.Add(key);
        due = true;
    }
}
