namespace Game;

/// <summary>A jewel that another hero wears.</summary>
public sealed class ViewAccessoriesOther : Component
{
    const int Highest = 10, IconSize = 34;

    public Picture accessorySprite = null!;
    public Label level = null!;

    /// <param name="worn">Ids and levels in turn. An id below 0 is an empty place.</param>
    public void Show(List<int> worn, int place)
    {
        var (id, itsLevel) = (worn.ElementAtOrDefault(2 * place), worn.ElementAtOrDefault(2 * place + 1));
        Object.On = 2 * place + 1 < worn.Count && id >= 0;
        if (!Object.On) return;
        accessorySprite.Sprite = AccessoriesHelper.GetAccessoryData(id).spriteName;
        accessorySprite.SetNativeSizeSprite(IconSize, IconSize);
        level.Text = itsLevel < 1 ? "" : itsLevel < Highest ? $"+{itsLevel}" : "Max";
    }
}
