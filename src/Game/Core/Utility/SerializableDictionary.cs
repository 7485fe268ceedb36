namespace Game;

/// <summary>A map that is stored as two lists of the same length. Nothing uses it yet.</summary>
public class SerializableDictionary<TKey, TValue> : Dictionary<TKey, TValue> where TKey : notnull
{
    public List<TKey> keys = [];
    public List<TValue> values = [];

    /// <summary>Fills the lists from the map.</summary>
    public void OnBeforeSerialize() => (keys, values) = ([.. Keys], [.. Values]);

    /// <summary>Fills the map from the lists.</summary>
    /// <exception cref="FormatException">They differ in length.</exception>
    public void OnAfterDeserialize()
    {
        Clear();
        if (keys.Count != values.Count)
            throw new FormatException($"there are {keys.Count} keys and {values.Count} values after deserialization. "
                + "Make sure that both key and value types are serializable.");
        foreach (var (key, value) in keys.Zip(values)) Add(key, value);
    }

    public override string ToString() =>
        Count == 0 ? "Empty!" : string.Join("&", this.Select(pair => $"{pair.Key}:{pair.Value}"));
}

public sealed class DictionaryOfNumberAndNumber : SerializableDictionary<int, int>;

public sealed class DictionaryOfStringAndString : SerializableDictionary<string, string>;
