/*
 * Both ways in fill the same info view before the panel opens, so a second call replaces what the
 * first showed.
 */
namespace Game;

/// <summary>Tells about one item or coin, in a battle.</summary>
public class PopupInfoItemEndGame : Component, IWindow
{
    public ItemInfo info = null!;
    public UIAniamtionOnOff panel = new();

    public void ShowInfoItem(AccessoryDataItem item)
    {
        info.ShowInfoItem(item);
        panel.Open(null);
    }

    public void ShowInfoItemCoin(Item item)
    {
        info.ShowInfoItemCoin(item);
        panel.Open(null);
    }

    public void Close() => panel.Close();

    /// <summary>
    /// Later opening and closing go through the panel handed in here.
    /// </summary>
    void IWindow.Drive(UIAniamtionOnOff panel) => this.panel = panel;
    void IWindow.CloseWithButton() => Close();
}
