namespace Game;

/// <summary>A request to open a chest that is paid for.</summary>
public sealed class OpenBoxData
{
    /// <summary>Ten at once.</summary>
    public bool isMultiChest;
    public bool isFree;
    public CrateData dataChest = new();

    public int Count => isMultiChest ? CrateData.Many : 1;
}
