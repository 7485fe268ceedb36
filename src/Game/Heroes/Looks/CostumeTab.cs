/*
 * One tab of the costume window: it hands the window's notice to its base class, and shows or
 * hides its content together with the toggle.
 */
namespace Game;

/// <summary>Opens a page of the costume window.</summary>
public sealed class CostumeTab : ITabUi
{
    public ControlCostume window = null!;
    public Toggle button = null!;
    public SceneObject content = null!;

    protected override Notice<string> GetcCurrentTab() => window.currentTabSelect;

    public override void Open() => button.Value = content.On = true;
    public override void Close() => button.Value = content.On = false;
}
