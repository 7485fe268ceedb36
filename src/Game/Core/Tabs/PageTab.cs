namespace Game;

/// <summary>Tabs of which one is open.</summary>
public sealed class TabGroup : Component
{
    /// <summary>Told the page that opens.</summary>
    public readonly Notice<string> currentTabSelect = new();
}

/// <summary>Shows its page while it is the open one.</summary>
public sealed class PageTab : ITabUi
{
    public TabGroup group = null!;
    public Toggle button = null!;
    public SceneObject content = null!;

    protected override Notice<string> GetcCurrentTab() => group.currentTabSelect;

    public override void Open() => button.Value = content.On = true;
    public override void Close() => button.Value = content.On = false;
}
