/*
 * Passes an item, a coin or the amazing coin to the ItemInfo view and then opens the window over
 * its parent, so the view is filled before it opens.
 */
namespace Game;

/// <summary>Tells about one item or coin, in the main menu.</summary>
public sealed class PopupInfoItem : AnimatorPanel
{
    public ItemInfo info = null!;

    public void ShowInfoItem(AccessoryDataItem item)
    {
        info.ShowInfoItem(item);
        Navigator.OpenPopupAndKeepParent(windowType);
    }

    public void ShowInfoItemCoin(Item item)
    {
        info.ShowInfoItemCoin(item);
        Navigator.OpenPopupAndKeepParent(windowType);
    }

    public void ShowInfoAmazingCoin()
    {
        info.ShowInfoAmazingCoin();
        Navigator.OpenPopupAndKeepParent(windowType);
    }
}
