using System.Numerics;

namespace Engine;

/// <summary>Which row stands for which entry. Entries count from the start of the list, whatever their index.</summary>
public partial class RowList
{
    bool Sideways => Area is { Sideways: true };

    bool Endless => min == int.MinValue;

    /// <summary>Leads from an entry to its index and back.</summary>
    int Sign => Sideways || min >= 0 && max > 0 && max != int.MaxValue ? 1 : -1;

    (int First, int Last) Entries => Endless ? (int.MinValue, int.MaxValue) : Sign > 0 ? (min, max) : (-max, -min);

    void Arrange()
    {
        if (rows.Count == 0)
            foreach (var child in Object.Children) rows.Add(new(child));
        if (rows.Count == 0) return;
        var (first, last) = Entries;
        var (from, to) = InView();
        var begin = (int)MathF.Round((from + to) / 2 - (rows.Count - 1) / 2f);
        begin = Math.Max(Math.Min(begin, Endless ? begin : last - rows.Count + 1), first);
        for (var i = 0; i < rows.Count; i++)
        {
            var entry = begin + i;
            var place = Place(entry, Endless ? 0 : first);
            Stand(rows[place], place, entry, entry <= last, from, to);
        }
    }

    // A row keeps its entry while others move past it.
    int Place(int entry, int first) => ((entry - first) % rows.Count + rows.Count) % rows.Count;

    void Stand(Row row, int place, int entry, bool exists, float from, float to)
    {
        if (!exists)
        {
            row.Entry = null;
            row.Object.On = false;
            return;
        }
        if (row.Entry != entry)
        {
            row.Entry = entry;
            var along = entry * Size;
            row.Object.Place = Sideways ? new(along, 0, row.Object.Place.Z) : new(0, -along, row.Object.Place.Z);
            row.Object.On = true;
            try { Fill?.Invoke(row.Object, place, entry * Sign); }
            catch (Exception error) { Log.Exception(error); }
            row.Blank = !row.Object.On;
        }
        if (!row.Blank) row.Object.On = entry > from - 1 && entry < to + 1 || Touches.Hold(row.Object);
    }

    /// <summary>The first and the last entry in view, and parts of them.</summary>
    (float From, float To) InView()
    {
        if (Area?.Get<Panel>() is not { } panel) return (0, rows.Count - 1);
        var (low, high) = panel.BoxIn(Object);
        return Sideways ? (low.X / Size, high.X / Size) : (-high.Y / Size, -low.Y / Size);
    }

    /// <summary>What the whole list takes in its scroll area.</summary>
    internal ScrollArea.Span Span
    {
        get
        {
            var (first, last) = Entries;
            var origin = Vector3.Transform(default, Object.ToScene * Area!.Object.FromScene);
            var start = ((Endless ? 0 : first) - 0.5f) * Size + (Sideways ? origin.X : -origin.Y);
            return new(start, Endless ? float.PositiveInfinity : start + Math.Max(last - first + 1, 0) * Size);
        }
    }
}
