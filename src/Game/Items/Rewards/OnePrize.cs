namespace Game;

/// <summary>Shows a single prize large, with a sentence about it.</summary>
public sealed class OnePrize : Component
{
    const float BelowName = -158, InTheMiddle = -134;

    public ItemGiftCode icon = null!;
    public Label saying = null!;

    /// <summary>The line above the sentence.</summary>
    public SceneObject name = null!;

    /// <param name="title">Stands on the ribbon. If that is its name, it isn't told again.</param>
    /// <param name="news">Shown in place of the sentence about the prize, unless it is "".</param>
    public void Show(Item item, string title, string news)
    {
        icon.SetItem(item, isXValue: true, 0);
        if (item.value == 1) icon.txtValue.Text = "";
        saying.Text = news != "" ? news : ItemInfo.SayingOf(item);
        name.On = icon.txtName.Text != title || icon.txtValue.Text != "";
        saying.Object.Place = new(0, name.On ? BelowName : InTheMiddle, 0);
    }
}
