/*
 * Builds the popup that lists chances: a window around an upright scroll area, whose grid starts
 * with a single row.
 */
using static Content.Kit;

namespace Content;

/// <summary>The chances of a wheel or chest.</summary>
static class Chances
{
    const float Width = 480, Height = 400, RowHeight = 44;

    [Template("UI/PopupPercent")]
    static SceneObject PopupPercent()
    {
        var chances = new ControlUIPopupPercent { grid = new Grid { PerLine = 1, CellHeight = RowHeight } };
        var rows = new SceneObject("Rows", Row()).With(chances.grid);
        return Window(chances, "chances", Width, Height,
            Scroll(out chances.scrollView, Width - 48, Height - 80, sideways: false, rows).At(0, -16));
    }

    static SceneObject Row()
    {
        var row = new ItemPercent();
        // The card is 4 lower than its grid cell, which leaves a gap between rows. It is 416 wide,
        // and its texts start and end at 196 from the middle, 12 inside its edges.
        return Card(Width - 64, RowHeight - 4,
            Text(out row.item, "", TextStyle.Body, Left, 290, 28).At(44 - Width / 2, 0),
            Text(out row.percent, "", TextStyle.Gain, Right, 90, 28).At(Width / 2 - 44, 0)).With(row);
    }
}
