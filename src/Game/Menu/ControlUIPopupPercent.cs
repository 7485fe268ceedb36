/*
 * Lists the items of a draw with their chances. Init adds rows where there are too few, fills as
 * many as it needs and hides the rest, so the window can be filled again with a longer or shorter
 * list.
 */
namespace Game;

/// <summary>Tells the chances of a draw.</summary>
public sealed class ControlUIPopupPercent : AnimatorPanel
{
    public Grid grid = null!;
    public ScrollArea scrollView = null!;

    /// <summary>The rows that are shown.</summary>
    public ItemPercent[] itemPercents = [];

    /// <summary>Weights or shares: what is shown adds up to 100 %.</summary>
    public void Init(IReadOnlyList<PercentData> percentDatas)
    {
        var sum = percentDatas.Sum(data => data.percent);
        // The first row is the pattern for new ones, so the grid needs one child from the start.
        var rows = grid.Object.Children;
        while (rows.Count < percentDatas.Count) SceneObject.Make(rows[0], grid.Object);
        itemPercents = [.. rows.Take(percentDatas.Count).Select(row => row.Get<ItemPercent>()!)];
        for (var i = 0; i < rows.Count; i++) rows[i].On = i < percentDatas.Count;
        // Weights 1 and 3 add up to 4 and are passed on as 0.25 and 0.75.
        for (var i = 0; i < itemPercents.Length; i++) itemPercents[i].Init(percentDatas[i].item, percentDatas[i].percent / sum);
        grid.LayOut();
        scrollView.ToStart();
    }
}

public sealed class ItemPercent : Component
{
    public Label item = null!, percent = null!;

    /// <summary>
    /// Here `percent` is a share of 1, already divided by the sum, while in PercentData it can be a
    /// weight of any size.
    /// </summary>
    public void Init(string item, float percent) =>
        (this.item.Text, this.percent.Text) = (item, NumberText.Percent(percent, "0.00"));
}

public sealed record PercentData(string item, float percent);
