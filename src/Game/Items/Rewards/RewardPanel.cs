/*
 * Fills the title, the text and the rewards, and only then opens the window; deriving windows call
 * Show from their own Open methods, some with a group from Sorted, which is a new one and leaves
 * the caller's order alone.
 */
namespace Game;

/// <summary>A window with a title, a line of text and rewards.</summary>
public abstract class RewardPanel : AnimatorPanel
{
    public Label title = null!, descriptions = null!;
    public UIShowItemsData items = null!;

    /// <summary>
    /// box and besides only pass through to the items.
    /// </summary>
    protected void Show(string title, string descriptions, ItemGroup group, bool isKeepParent, ItemRandomBoxDataPost? box = null,
        IReadOnlyList<OtherReward>? besides = null)
    {
        this.title.Text = title;
        this.descriptions.Text = descriptions;
        items.GenerateItems(group, box, besides);
        if (isKeepParent) Navigator.OpenPopupAndKeepParent(windowType);
        else Navigator.OpenPopupAndCloseParent(windowType);
    }

    /// <summary>Currencies first.</summary>
    protected static ItemGroup Sorted(ItemGroup group, int powerUps = 0) => new() { allItem = [.. group.allItem.Order()], pu = powerUps };
}
