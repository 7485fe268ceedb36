/*
 * Builds a sideways scrolling line for a LootCells, with one hidden cell as the pattern and a grid
 * that sets the spacing.
 */
using static Content.Kit;

namespace Content;

/// <summary>A line of things that were won. More than fit scroll.</summary>
static class Finds
{
    const float Gap = 14;

    public static SceneObject Line(LootCells loot, float width, float cell = 84)
    {
        // The pattern stays in the grid's object but is off, so it does not show as an empty find.
        // With a cell of 84 the grid steps by 98 and the view is 100 high.
        loot.item = Cell(cell).Get<ItemAccessoryWinLose>()!;
        loot.item.Object.On = false;
        loot.gridMaterial = new() { CellWidth = cell + Gap, CellHeight = cell };
        var items = new SceneObject("Items", loot.item.Object).With(loot.gridMaterial);
        var line = Scroll(out var area, width, cell + 16, sideways: true, items);
        area.Centred = true;
        return line;
    }

    /// <summary>
    /// Offsets follow from the size, so the marks keep to their corners. At 84 the recipe's icon is
    /// 42 wide at (16.8, 16.8), the quantity ends at (34, -28) and the multiplier starts at (-34,
    /// 28).
    /// </summary>
    static SceneObject Cell(float size)
    {
        var item = new ItemAccessoryWinLose();
        return Tappable(Sheet("slot_back", size, size,
            Image(out item.frame, "slot_frame", size),
            Image(out item.icon, "", size * 0.76f),
            Image(out item.iconRecipe, "", size * 0.5f).At(size * 0.2f, size * 0.2f),
            Text(out item.lbQuantity, "", TextStyle.Count, Right).At(size / 2 - 8, 14 - size / 2),
            Text(out item.lbMultiplier, "", TextStyle.Count.In(0xffd95e), Left).At(8 - size / 2, size / 2 - 14)), item.OnClick).With(item);
    }
}
