namespace Game;

/// <summary>Opens a page of the jewels' window, which is made when it is first asked for.</summary>
public sealed class TabUiAccessories : ITabUi
{
    public ControlUIAccessories window = null!;
    public AccessoriesTab typeTab;
    public Toggle button = null!;
    public SceneObject contentGroup = null!;
    public SceneObject? content;

    protected override Notice<string> GetcCurrentTab() => window.currentTabSelect;

    public override void Open()
    {
        button.Value = true;
        content ??= Assets.Make($"UI/Accessories/{typeTab}", contentGroup);
        content?.On = true;
    }

    public override void Close()
    {
        button.Value = false;
        content?.On = false;
    }
}
