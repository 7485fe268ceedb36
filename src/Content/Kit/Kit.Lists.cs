namespace Content;

public static partial class Kit
{
    const float BarWidth = 14, Inset = 10;

    /// <summary>A part of a window that scrolls. The content begins at the top, or on the left.</summary>
    public static SceneObject Scroll(
        out ScrollArea area, float width, float height, bool sideways, params ReadOnlySpan<SceneObject> content)
    {
        area = new ScrollArea { Sideways = sideways, Margin = Inset };
        return new SceneObject("Scroll", new SceneObject("Content", content)
            .With(new Panel { Width = width, Height = height, Clips = true }, area, new TapArea()))
            .With(new Widget { Width = width, Height = height });
    }

    /// <summary>Cells in rows that scroll down; the game adds them to the grid.</summary>
    public static SceneObject Cells(
        out Grid grid, out ScrollArea area, float width, float height, int perLine, float size = SlotSize, float gap = 10)
    {
        grid = new Grid { PerLine = perLine, CellWidth = size + gap, CellHeight = size + gap };
        return Scroll(out area, width, height, sideways: false,
            new SceneObject("Cells").At(-(perLine - 1) * (size + gap) / 2, 0).With(grid));
    }

    /// <summary>Few rows for many entries, with a scroll bar. `row` builds one of them.</summary>
    public static SceneObject Rows<T>(out T list, float width, float height, float rowHeight, Func<SceneObject> row) where T : RowList, new()
    {
        var rows = new SceneObject[(int)MathF.Ceiling(height / rowHeight) + 2];
        for (var i = 0; i < rows.Length; i++) rows[i] = row().Named("Row " + i);
        list = new T { Size = rowHeight };
        var piece = Scroll(out var area, width, height, sideways: false, new SceneObject("Rows", rows).With(list));
        piece.Add(ScrollBar(out var bar, height - 2 * Inset).At(width / 2 + BarWidth / 2, 0));
        area.Bar = bar;
        return piece;
    }

    /// <summary>
    /// A grid whose table may bring more than there is room for. What fits lies in the middle; more scrolls, and a line below or beside it
    /// tells how far.
    /// </summary>
    /// <param name="line">Where the line lies, from the middle.</param>
    public static SceneObject Growing(out ScrollArea area, float width, float height, bool sideways, float line, SceneObject list)
    {
        const float thick = 8;
        list.Get<Grid>()!.EndsWithCells = true;
        var piece = Scroll(out area, width, height, sideways, list);
        (area.Centred, area.CutsOnlyMore, area.Margin) = (true, true, 0);
        var length = (sideways ? width : height) - 2 * Inset;
        var knob = Sheet("fill_gold", sideways ? length : thick, sideways ? thick : length);
        area.Bar = new ScrollBar { Length = length, Upright = !sideways, Knob = knob.Get<Widget>() };
        knob.On = false;
        piece.Add(new SceneObject("Line", knob).With(area.Bar).At(sideways ? 0 : line, sideways ? line : 0));
        return piece;
    }

    /// <summary>The same for things side by side, with the line on the lower edge.</summary>
    public static SceneObject GrowingRow(out Grid grid, out ScrollArea area, float width, float height, float apart, params SceneObject[] things)
    {
        const float edge = 4;
        grid = new Grid { CellWidth = apart, Pivot = new(0.5f, 0.5f) };
        return Growing(out area, width, height, sideways: true, edge - height / 2, new SceneObject("Things", things).With(grid));
    }

    /// <summary>A row that comes after those above it, each time its list is shown.</summary>
    public static SceneObject Arriving(SceneObject row)
    {
        const float way = 60;
        var (size, card) = (SizeOf(row), row.Get<Widget>()!);
        return new SceneObject(row.Name, row)
            .With(new Widget { Width = size.X, Height = size.Y, Pivot = card.Pivot }, new AnimationSlotController { face = row, way = new(way, 0) });
    }

    public static SceneObject ScrollBar(out ScrollBar bar, float length)
    {
        var knob = Sheet("fill_blue", BarWidth - 4, length);
        bar = new ScrollBar { Length = length - 4, Upright = true, Knob = knob.Get<Widget>() };
        return Sheet("bar", BarWidth, length, knob).With(new TapArea(), bar);
    }
}
