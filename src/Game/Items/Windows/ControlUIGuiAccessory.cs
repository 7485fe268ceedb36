/*
 * Shows one help text at a time: each tab handler passes its toggle and text key to Tell, and
 * opening starts with crafting.
 */
namespace Game;

/// <summary>Explains what can be done with jewels, a page for each.</summary>
public sealed class ControlUIGuiAccessory : AnimatorPanel
{
    public Toggle craft = null!, inventory = null!, combine = null!, chest = null!;
    public Label text = null!;

    protected override void OnOpen() => OnClickTabCraft();

    public void OnClickTabCraft() => Tell(craft, "how_to_craft");
    public void OnClickTabInventory() => Tell(inventory, "how_to_inventory");
    public void OnClickTabCombine() => Tell(combine, "how_to_combine");
    public void OnClickTabChest() => Tell(chest, "how_to_chest");

    /// <summary>
    /// Compares each toggle with the chosen one, so exactly that one ends up on, even when it is
    /// pressed again.
    /// </summary>
    void Tell(Toggle topic, string key)
    {
        foreach (var tab in (Toggle[])[craft, inventory, combine, chest]) tab.Value = tab == topic;
        text.Text = Localize.Text(key);
    }
}
