namespace Game;

/// The design tables of the arena.
[Asset]
public sealed class ManagerPVPData
{
    /// By hero id.
    public List<ListDataRandomAccessories> listDataRandomAccessories = [];
}

public sealed class ListDataRandomAccessories
{
    public List<DataRandomAccessory> listDataRandomAccessories = [];
}

/// What a made-up opponent may wear: each value with its threshold, rising to 1.
public sealed class DataRandomAccessory
{
    /// From this hero level on, up to that one.
    public Vector2Int level;
    public List<Vector2> listAccessories = [], listTierSlot1 = [], listTierSlot2 = [];
}
