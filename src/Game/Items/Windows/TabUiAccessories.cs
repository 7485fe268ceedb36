namespace Game;

/// <summary>Opens a page of the jewels' window.</summary>
public sealed class TabUiAccessories : PageOnDemand
{
    public ControlUIAccessories window = null!;
    public AccessoriesTab typeTab;

    protected override string Page => $"UI/Accessories/{typeTab}";

    protected override Notice<string> GetcCurrentTab() => window.currentTabSelect;
}
