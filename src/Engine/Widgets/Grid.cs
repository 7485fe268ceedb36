using System.Numerics;

namespace Engine;

public enum GridDirection { Rows, Columns }

/// <summary>
/// Puts its children into cells: when it becomes shown, on `LayOut()` and on every `On = true`, but never by itself.
/// Children whose own switch is off take no cell.
/// </summary>
public class Grid : Component, ILaidOut
{
    public float CellWidth = 100, CellHeight = 100;

    /// <summary>After so many cells the next line begins; 0: never.</summary>
    public int PerLine;

    /// <summary>Whether a line is a row or a column.</summary>
    public GridDirection Direction;

    /// <summary>Where the first cell lies: (0, 1) is the upper left corner.</summary>
    public Vector2 Corner = new(0, 1);

    /// <summary>
    /// The point of the whole block, from cell centre to cell centre, that lies on the grid's own place;
    /// none: the first cell does.
    /// </summary>
    public Vector2? Pivot;

    /// <summary>A list ends with its cells, whatever shines beyond them.</summary>
    public bool EndsWithCells;

    readonly List<SceneObject> cells = [];

    public override bool On
    {
        set
        {
            base.On = value;
            if (value && Created) LayOut();
        }
    }

    protected internal override void OnShown() => LayOut();

    /// <summary>At once, and again when the rules of this frame are done.</summary>
    public void LayOut()
    {
        Place();
        Layouts.Add(this);
    }

    void ILaidOut.LayOutAgain() => Place();

    void Place()
    {
        cells.Clear();
        foreach (var child in Object.Children)
            if (child.On) cells.Add(child);
        Place(cells);
        Object.Above<ScrollArea>(hidden: true)?.ContentChanged();
    }

    protected virtual void Place(List<SceneObject> cells)
    {
        var shift = Pivot is { } pivot ? Shift(pivot, cells.Count) : default;
        for (var i = 0; i < cells.Count; i++)
            cells[i].Place = new(CellPlace(i) + shift, cells[i].Place.Z);
    }

    /// <summary>The centre of a cell, counted from that of the first.</summary>
    public virtual Vector2 CellPlace(int index)
    {
        var (line, inLine) = PerLine > 0 ? Math.DivRem(index, PerLine) : (0, index);
        var (column, row) = Direction == GridDirection.Rows ? (inLine, line) : (line, inLine);
        return new(column * (Corner.X > 0 ? -CellWidth : CellWidth), row * (Corner.Y > 0 ? -CellHeight : CellHeight));
    }

    Vector2 Shift(Vector2 pivot, int count)
    {
        if (count == 0) return default;
        var inLine = PerLine > 0 ? Math.Min(count, PerLine) : count;
        var last = Vector2.Abs(CellPlace(inLine - 1) + CellPlace((count - 1) / inLine * inLine));
        return (Corner - pivot) * last;
    }
}
