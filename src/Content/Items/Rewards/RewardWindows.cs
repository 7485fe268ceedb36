/*
 * Builds two windows around a scrolling grid of rewards: Preview, which shows them, and Choice,
 * where cells can be pressed and a button confirms. Both get the grid from Shelf, which puts one
 * example cell in it and hands the popup its UIShowItemsData. Choice changes that cell afterwards.
 */
using static Content.Kit;

namespace Content;

/// <summary>Windows for goods that the player may receive, or choose.</summary>
static class RewardWindows
{
    /// <summary>
    /// Five cells of 130 take 650 of the 690, and two rows of 135 take 270 of the usual 296, so ten
    /// fit without scrolling.
    /// </summary>
    const int PerRow = 5;
    const float Width = 690, Across = 130, Down = 135;

    /// <summary>The line below the ribbon of a celebration.</summary>
    public static SceneObject Says(out Label text) => Text(out text, "", TextStyle.Caption.Sized(20), width: 620, height: 28).At(0, 126);

    /// <summary>Up to ten rewards in the middle of a celebration; more scroll.</summary>
    public static SceneObject Shelf(out UIShowItemsData items, out ItemGiftCode example, float down = Down, float height = 296)
    {
        // This very cell stands in the grid and is also exampleItem, so a caller who changes the
        // example changes both.
        var first = Rewards.Icon(out example);
        var grid = new Grid { PerLine = PerRow, CellWidth = Across, CellHeight = down, Pivot = new(0.5f, 1) };
        var cells = Scroll(out var area, Width, height, sideways: false, new SceneObject("Cells", first).With(grid)).At(0, -36);
        items = new() { exampleItem = example, itemsGrid = grid, scrollItem = area, fillsTheView = PerRow + 1 };
        return cells.With(items);
    }

    [Template("UI/ShowRandomBox")]
    static SceneObject Preview()
    {
        var popup = new ShowItemRandomBox();
        return Window(popup, Ribbon(out popup.title, width: 420), 740, 460,
            Says(out popup.descriptions).At(0, 168),
            Shelf(out popup.items, out _).At(0, 10),
            Button("ok", popup.Close, Tone.Green, 180).At(0, -180));
    }

    [Template("UI/ShowChooseRandomBox")]
    static SceneObject Choice()
    {
        var popup = new ChooseItemRandomBox();
        // Rows are higher here, as the name is moved down; two of 148 take 296 and still fit into
        // 320.
        var shelf = Shelf(out popup.items, out var example, down: 148, height: 320);
        Rewards.LowerName(example);
        var mark = new ElementChooseRandomBox
        {
            tickObj = new("Chosen", Sheet("slot_chosen", SlotSize + 10, SlotSize + 10), Image("tick", 40).At(-36, 36)),
        };
        // The surface to press is as large as the slot, while the gold edge of the choice stands
        // out by 5 on each side.
        var place = new SceneObject("Mark", mark.tickObj).With(new Widget { Width = SlotSize, Height = SlotSize });
        example.Object.Add(Tappable(place, mark.OnClick).With(mark));
        return Window(popup, Ribbon(out popup.title, width: 420), 740, 500,
            Says(out popup.descriptions).At(0, 182),
            shelf.At(0, -2),
            Button("take_it", popup.Confirm, Tone.Green).Into(out popup.btnClaim).At(0, -200));
    }
}
