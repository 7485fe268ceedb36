namespace Game;

/// <summary>What the next step of something costs, by currency.</summary>
public sealed class ResourceCollection
{
    public Dictionary<int, int> ResourceDict { get; } = [];

    public readonly Notice<ResourceChangeEventArgs> OnResourceChange = new();

    public bool ContainResource(int id) => ResourceDict.ContainsKey(id);

    /// <summary>False when it is there already.</summary>
    public bool AddResource(int id, int value) => ResourceDict.TryAdd(id, value);

    public int GetResource(int id) => ResourceDict.GetValueOrDefault(id);

    /// <summary>False for a currency that was never added.</summary>
    public bool UpdateResource(int id, int value)
    {
        if (!ContainResource(id)) return false;
        ResourceDict[id] = value;
        OnResourceChange.Send(new(id, value));
        return true;
    }
}

public sealed record ResourceChangeEventArgs(int IdResources, int Value);
