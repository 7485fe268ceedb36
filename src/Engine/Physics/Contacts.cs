using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds which shapes touch, and tells both sides when it begins, while it lasts and when it has ended.</summary>
sealed class Contacts
{
    /// <summary>Shapes this near count as touching: a body that lies on the ground touches it.</summary>
    const float Reach = 0.02f;

    /// <summary>A shape from left to right; only those that overlap there are compared.</summary>
    readonly record struct Side(float Left, float Right, float Low, float High, Shape Shape, Body? Body, bool Tells);

    readonly Dictionary<(int, int), Touch> byKey = [];
    readonly List<Touch> lasting = [], ended = [], fresh = [];
    readonly Stack<Touch> spare = [];
    readonly List<Side> sides = [];
    readonly Hearers hearers = new();
    long step;

    public void Find(List<Shape> shapes)
    {
        step++;
        LineUp(shapes);
        var all = CollectionsMarshal.AsSpan(sides);
        for (var i = 0; i < all.Length; i++)
        {
            ref readonly var a = ref all[i];
            for (var j = i + 1; j < all.Length && all[j].Left <= a.Right; j++)
            {
                ref readonly var b = ref all[j];
                if ((a.Tells || b.Tells) && a.Low <= b.High && b.Low <= a.High && (a.Body == null || a.Body != b.Body)
                    && a.Shape.Outline.Touches(b.Shape.Outline, Reach))
                    Note(a.Shape, b.Shape);
            }
        }
    }

    void LineUp(List<Shape> shapes)
    {
        // Little changes from step to step: moving the few that are out of place is the cheapest way to sort.
        var all = CollectionsMarshal.AsSpan(shapes);
        for (var i = 1; i < all.Length; i++)
        {
            var shape = all[i];
            var left = shape.Outline.Low.X;
            var at = i;
            for (; at > 0 && all[at - 1].Outline.Low.X > left; at--) all[at] = all[at - 1];
            if (at != i) all[at] = shape;
        }
        sides.Clear();
        foreach (var shape in all)
        {
            if (!shape.Started || !shape.Trigger && shape.Body != null) continue;
            ref readonly var o = ref shape.Outline;
            sides.Add(new(o.Low.X, o.High.X + Reach, o.Low.Y, o.High.Y + Reach, shape, shape.Body, shape.Trigger && shape.Body != null));
        }
    }

    void Note(Shape a, Shape b)
    {
        if (a.Age > b.Age) (a, b) = (b, a);
        if (byKey.TryGetValue((a.Showing, b.Showing), out var touch))
        {
            touch.Step = step;
            return;
        }
        if (!spare.TryPop(out touch)) touch = new();
        touch.Begin(a, b, step);
        fresh.Add(touch);
    }

    /// <summary>Ends come before new touches.</summary>
    public void Tell()
    {
        var old = SplitEnded();
        foreach (var touch in ended)
        {
            hearers.Tell(Hook.TouchEnd, touch);
            GiveBack(touch);
        }
        ended.Clear();

        fresh.Sort(static (x, y) => x.A.Age != y.A.Age ? x.A.Age.CompareTo(y.A.Age) : x.B.Age.CompareTo(y.B.Age));
        foreach (var touch in fresh)
        {
            // A shape that was switched off meanwhile touches nothing more.
            if (!touch.Holds)
            {
                GiveBack(touch);
                continue;
            }
            byKey.Add(touch.Key, touch);
            lasting.Add(touch);
            hearers.Tell(Hook.Touch, touch);
        }
        fresh.Clear();

        for (var i = 0; i < old; i++)
            if (lasting[i] is { Holds: true, IsFelt: true }) hearers.Tell(Hook.Touching, lasting[i]);
    }

    int SplitEnded()
    {
        var kept = 0;
        for (var i = 0; i < lasting.Count; i++)
        {
            var touch = lasting[i];
            if (touch.Step == step)
            {
                lasting[kept++] = touch;
                continue;
            }
            byKey.Remove(touch.Key);
            ended.Add(touch);
        }
        lasting.RemoveRange(kept, lasting.Count - kept);
        return kept;
    }

    void GiveBack(Touch touch)
    {
        touch.A = touch.B = null!;
        spare.Push(touch);
    }
}
