namespace Game;

/// <summary>A chest to be opened, and then what was in it.</summary>
public sealed class OpenBoxData
{
    /// <summary>Ten at once.</summary>
    public bool isMultiChest;
    public bool isFree;
    public CrateData dataChest = new();
    public ItemGroup found = new();

    public int Count => isMultiChest ? CrateData.Many : 1;
}
