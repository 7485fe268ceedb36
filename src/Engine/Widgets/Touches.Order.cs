using System.Numerics;

namespace Engine;

/// <summary>Finds tap areas as they are drawn.</summary>
sealed partial class Touches
{
    readonly DrawOrder order = new();
    readonly List<TapArea> found = [];
    DrawGroup[] layers = [];
    long gathered = -1;

    public List<TapArea> Under(Vector2 place)
    {
        Find(place);
        return [.. found];
    }

    TapArea? Top(Vector2 place)
    {
        Find(place);
        return found.Count > 0 ? found[0] : null;
    }

    /// <summary>The same for the many small steps of a moving pointer: one look at the order is enough for a frame.</summary>
    TapArea? TopOnTheWay(Vector2 place)
    {
        Find(place, fresh: gathered != Clock.Frame);
        return found.Count > 0 ? found[0] : null;
    }

    /// <summary>Every shown one, topmost first; a fresh look at the order.</summary>
    internal List<TapArea> All()
    {
        Find(null);
        return [.. found];
    }

    /// <summary>The topmost at a place, in the order that was looked at last.</summary>
    internal TapArea? Uppermost(Vector2 place)
    {
        Find(place, fresh: false);
        return found.Count > 0 ? found[0] : null;
    }

    TapArea? Named(string control)
    {
        Find(null, control);
        return found.Count > 0 ? found[0] : null;
    }

    void Find(Vector2? place, string? only = null, bool fresh = true)
    {
        if (fresh) (layers, gathered) = (order.Gather(), Clock.Frame);
        found.Clear();
        for (var i = layers.Length - 1; i >= 0; i--) Collect(layers[i], place, only);
    }

    /// <summary>Topmost first.</summary>
    void Collect(DrawGroup group, Vector2? place, string? only)
    {
        for (var i = group.Items.Count - 1; i >= 0; i--)
        {
            var item = group.Items[i];
            if (item.Group is { } inner)
            {
                if (place is { } at && item.Drawable is Panel { Clips: true } panel && !panel.Covers(at)) continue;
                Collect(inner, place, only);
            }
            else if (item.InInterface && item.Drawable is TapArea { Shown: true } area && (only == null || area.Hears(only))
                && (place == null || area.Contains(place.Value)) && !Leaves(area.Object)) found.Add(area);
        }
    }

    /// <summary>Whether something around it is vanishing.</summary>
    internal static bool Leaves(SceneObject target)
    {
        for (var above = target.Above<Reveal>(); above != null; above = above.Object.Parent?.Above<Reveal>())
            if (above.Leaving) return true;
        return false;
    }
}
