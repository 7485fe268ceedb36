/*
 * Draws one accessory of the picker and passes presses on; what is ticked is decided by
 * ControlUIChooseItem, which calls ShowTick.
 */
namespace Game;

/// <summary>One thing that may be ticked.</summary>
public sealed class ChooseItemInventoryView : Component
{
    public ItemInventoryUI thing = null!;
    public SceneObject cannotChoose = null!;

    /// <summary>Why it can't be chosen.</summary>
    public Label state = null!;

    public ItemAccessories? item => thing.item;

    public void SetItem(ItemAccessories item, bool isChoose, bool isCanChoose, string state)
    {
        thing.Init(item);
        ShowTick(isChoose);
        thing.btn.On = isCanChoose;
        cannotChoose.On = !isCanChoose;
        this.state.Text = isCanChoose ? "" : state;
    }

    public void ShowTick(bool on) => thing.tickSell.On = on;

    /// <summary>
    /// Reads the item at the press, so a view that was given another item reports the one it shows
    /// now.
    /// </summary>
    public void SetCallBack(Action<ItemAccessories, ChooseItemInventoryView> action) => thing.onSelect = _ => action(thing.item!, this);
}
