/*
 * Switches a bag's toggle and its content on and off together; on opening, the inventory's
 * LoadTextSlot runs once the content is on.
 */
namespace Game;

/// <summary>Opens one of the bags.</summary>
public sealed class TabUiInventory : ITabUi
{
    public InventoryUIController inventory = null!;
    public Toggle button = null!;
    public BagView content = null!;

    protected override Notice<string> GetcCurrentTab() => inventory.currentTabSelect;

    public override void Open()
    {
        button.Value = content.Object.On = true;
        inventory.LoadTextSlot();
    }

    public override void Close() => button.Value = content.Object.On = false;
}
