namespace Game;

/// <summary>The design tables of the arena.</summary>
[Asset]
public sealed class ManagerPVPData
{
    /// <summary>By hero id.</summary>
    public List<ListDataRandomAccessories> listDataRandomAccessories = [];
}

public sealed class ListDataRandomAccessories
{
    public List<DataRandomAccessory> listDataRandomAccessories = [];
}

/// <summary>What a made-up opponent may wear: each value with its threshold, rising to 1.</summary>
public sealed class DataRandomAccessory
{
    /// <summary>From this hero level on, up to that one.</summary>
    public Vector2Int level;
    public List<Vector2> listAccessories = [], listTierSlot1 = [], listTierSlot2 = [];
}
