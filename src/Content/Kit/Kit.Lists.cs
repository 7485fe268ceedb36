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

    public static SceneObject ScrollBar(out ScrollBar bar, float length)
    {
        var knob = Sheet("fill_blue", BarWidth - 4, length);
        bar = new ScrollBar { Length = length - 4, Upright = true, Knob = knob.Get<Widget>() };
        return Sheet("bar", BarWidth, length, knob).With(new TapArea(), bar);
    }
}
