/*
 * Measures how far the content reaches along the scroll axis; positions and both ends of the
 * scrolling are reckoned from it. The first read of Content after ContentChanged or JumpTo walks
 * the objects below the area and joins their spans, and later reads reuse the result. Scrolling
 * doesn't spoil it, since the spans are in the space of the very object that moves.
 */
using System.Numerics;

namespace Engine;

public partial class ScrollArea
{
    /// <summary>Along the axis, in the area's own space.</summary>
    internal readonly record struct Span(float Start, float End)
    {
        public bool Endless => float.IsInfinity(End);
        public float Length => End - Start;
    }

    Span content;
    bool measured;

    /// <summary>What lies in the area has another size now.</summary>
    public void ContentChanged()
    {
        measured = false;
        Layouts.Add(this);
    }

    Span Content
    {
        get
        {
            if (measured) return content;
            measured = true;
            // Back to front, so that the first span included sets both ends; if there is none,
            // Start stays above End.
            content = new(float.PositiveInfinity, float.NegativeInfinity);
            Include(Object);
            // Nothing was found: the content starts where the panel does, which makes the position
            // 0.
            if (content.Start > content.End) return content = new(Along(Panel.Box.Low, Panel.Box.High), 0);
            var margin = CutsOnlyMore && content.Length <= View ? 0 : Margin;
            return content = new(content.Start - margin, content.End + margin);
        }
    }

    void Include(SceneObject above)
    {
        foreach (var child in above.Children)
        {
            if (!child.On) continue;
            var below = true;
            foreach (var component in child.Components)
                if (component is RowList list)
                {
                    // The span covers all entries, so the few rows, which only stand near the
                    // view, aren't walked.
                    Include(list.Span);
                    below = false;
                }
                // Any page may stand in the middle, also the outermost.
                else if (component is Pager { Fills: false })
                    foreach (var page in child.Children) IncludeCentred(page, View);
                else if (component is Grid { EndsWithCells: true } grid)
                {
                    foreach (var cell in child.Children) IncludeCentred(cell, Sideways ? grid.CellWidth : grid.CellHeight);
                    below = false;
                }
                else if (component is Widget widget)
                {
                    var (low, high) = widget.BoxIn(Object);
                    Include(new Span(Along(low, high), Sideways ? high.X : -low.Y));
                    // What this panel cuts off can't lengthen the content: its own box is enough.
                    if (widget is Panel { Clips: true }) below = false;
                }
            if (below) Include(child);
        }
    }

    void IncludeCentred(SceneObject part, float length)
    {
        // A length of 100 around 250 covers 200 to 300.
        if (part.On) Include(new Span(Middle(part) - length / 2, Middle(part) + length / 2));
    }

    float Middle(SceneObject target)
    {
        var place = Vector3.Transform(default, target.ToScene * Object.FromScene);
        // Y grows upwards but positions grow downwards, hence the minus.
        return Sideways ? place.X : -place.Y;
    }

    void Include(Span part) => content = new(Math.Min(content.Start, part.Start), Math.Max(content.End, part.End));

    /// <summary>Where a box begins along the axis.</summary>
    float Along(Vector2 low, Vector2 high) => Sideways ? low.X : -high.Y;
}
