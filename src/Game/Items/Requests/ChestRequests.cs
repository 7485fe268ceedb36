namespace Game;

/// A request to open a chest that is paid for.
public sealed class OpenBoxData
{
    /// Ten at once.
    public bool isMultiChest;
    public bool isFree;
    public CrateData dataChest = new();

    public int Count => isMultiChest ? CrateData.Many : 1;
}
