using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>Neighbours that have looked the same for a while are drawn once, and then kept as one picture.</summary>
sealed class StillParts(Renderer renderer, Painter painter)
{
    /// <summary>Pictures after which something counts as still, and how many things are worth a picture of their own.</summary>
    const int Patience = 12, Fewest = 10;

    /// <summary>From this width and height on a single widget is worth a picture of its own.</summary>
    const float Large = 250;

    readonly Dictionary<int, Part> parts = [];
    (SKMatrix, Vector2) screen;

    sealed record Part(SKImage Image, SKPointI Place)
    {
        public bool Seen = true;
    }

    /// <summary>Compares everything with the last picture.</summary>
    public void Begin(DrawGroup[] layers, in View view)
    {
        if (screen != (painter.Below, view.Size)) End();
        screen = (painter.Below, view.Size);
        foreach (var layer in layers) Hash(layer, view);
    }

    /// <summary>Parts that this picture hasn't shown go.</summary>
    public void End()
    {
        foreach (var (key, part) in parts)
            if (!part.Seen)
            {
                parts.Remove(key);
                part.Image.Dispose();
            }
            else part.Seen = false;
    }

    int Hash(DrawGroup group, in View view)
    {
        var all = 0;
        foreach (var item in group.Items)
        {
            var hash = Hash(item, view);
            var drawable = item.Drawable;
            drawable.StillFor = hash == drawable.LastHash ? drawable.StillFor + 1 : 0;
            drawable.LastHash = hash;
            all = HashCode.Combine(all, hash);
        }
        return all;
    }

    int Hash(in DrawItem item, in View view)
    {
        painter.BeginHash();
        if (item.Group is not { } inner)
        {
            renderer.Draw(item, view);
            return painter.EndHash();
        }
        var shown = renderer.Open(item, view);
        if (shown) renderer.Close(item);
        return HashCode.Combine(painter.EndHash(), shown ? Hash(inner, view) : 0);
    }

    /// <summary>Draws the still neighbours that this group begins with. Answers how many they are.</summary>
    public int Draw(ReadOnlySpan<DrawItem> group, in View view)
    {
        var (count, worth, key) = (0, 0, 0);
        for (; count < group.Length && group[count].Drawable.StillFor >= Patience; count++)
        {
            worth += Worth(group[count]);
            key = HashCode.Combine(key, group[count].Drawable.LastHash);
        }
        var still = group[..count];
        if (worth < Fewest) renderer.Draw(still, view);
        else
        {
            if (!parts.TryGetValue(key, out var part)) parts.Add(key, part = Make(still, view));
            part.Seen = true;
            painter.Put(part.Image, part.Place);
        }
        return count;
    }

    static int Worth(in DrawItem item)
    {
        if (item.Alpha <= 0) return 0;
        if (item.Group is not { } inner) return item.Drawable is Backdrop or Widget { Width: > Large, Height: > Large } ? Fewest : 1;
        var sum = 0;
        foreach (var one in inner.Items) sum += Worth(one);
        return sum;
    }

    Part Make(ReadOnlySpan<DrawItem> items, in View view)
    {
        var (low, high) = (view.Size, Vector2.Zero);
        foreach (var item in items) Cover(item, view, ref low, ref high);
        (low, high) = (Vector2.Max(low, default), Vector2.Min(high, view.Size));
        var place = SKRectI.Ceiling(painter.Below.MapRect(new(low.X, low.Y, high.X, high.Y)), outwards: true);
        using var surface = SKSurface.Create(new SKImageInfo(Math.Max(1, place.Width), Math.Max(1, place.Height)));
        var screen = painter.Turn(surface.Canvas, place.Location);
        renderer.Draw(items, view);
        painter.TurnBack(screen, place.Location);
        // Rows that stayed clear at its upper and its lower edge needn't be drawn each time.
        using var drawn = surface.PeekPixels();
        var pixels = drawn.GetPixelSpan<uint>();
        var (first, last) = (Math.Max(0, pixels.IndexOfAnyExcept(0u)) / drawn.Width, Math.Max(0, pixels.LastIndexOfAnyExcept(0u)) / drawn.Width);
        return new(surface.Snapshot(new(0, first, drawn.Width, last + 1)), new(place.Left, place.Top + first));
    }

    static void Cover(in DrawItem item, in View view, ref Vector2 low, ref Vector2 high)
    {
        if (item is { Group: { } inner, Clips: false })
        {
            foreach (var one in inner.Items) Cover(one, view, ref low, ref high);
            return;
        }
        var toScreen = view.Of(item.Drawable, item.InInterface);
        if (item.Alpha <= 0 || !view.Shows(item.Drawable.Reach, toScreen)) return;
        var (from, to) = item.Drawable.Reach is var (a, b) ? View.Around(a, b, toScreen) : (default, view.Size);
        (low, high) = (Vector2.Min(low, from), Vector2.Max(high, to));
    }
}
