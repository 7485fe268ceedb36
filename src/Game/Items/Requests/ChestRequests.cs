namespace Game;

/// A request to open a chest.
public sealed class OpenBoxData
{
    /// Ten at once.
    public bool isMultiChest;
    public bool isFree;
    public CrateData dataChest = new();
}

/// One reward of an opened chest.
public sealed class ChestResultItem
{
    public BaseItem item = new();
    public int count = 1;
}
