using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>
/// Neighbours that have looked the same for a while are drawn once, and then kept as one picture. Only for the processor:
/// a graphics card is as fast without.
/// </summary>
sealed class StillParts
{
    /// <summary>Pictures after which something counts as still, and how many things are worth a picture.</summary>
    const int Patience = 12, Fewest = 10;

    /// <summary>One thing of this size is worth a picture by itself.</summary>
    const float Large = 250;

    /// <summary>A picture and what it is drawn with. Parts that are no longer shown lend theirs to the next: fights leave no garbage.</summary>
    sealed class Part
    {
        public readonly SKImageInfo Format;
        readonly Slab<byte> pixels;
        readonly SKSurface surface;
        public readonly SKCanvas Canvas;
        public readonly SKImage Image;
        public SKRectI Place;
        public bool Seen;

        public Part(int width, int height)
        {
            Format = new(width, height);
            pixels = new(Format.BytesSize);
            surface = SKSurface.Create(Format, pixels.Address, Format.RowBytes);
            Canvas = surface.Canvas;
            Image = SKImage.FromPixels(new SKPixmap(Format, pixels.Address));
        }

        public bool Suits(SKRectI place) => Format.Width >= place.Width && Format.Height >= place.Height && Format.Width * Format.Height <= 2 * place.Width * place.Height;

        public void Free()
        {
            Image.Dispose();
            surface.Dispose();
            pixels.Dispose();
        }
    }

    const int MostSpare = 4;
    readonly List<Part> spare = [];
    readonly Dictionary<int, Part> parts = [];
    Viewport port;

    public void Begin(DrawGroup[] layers, in View view, Viewport port)
    {
        if (this.port != port) Clear();
        this.port = port;
        foreach (var layer in layers) Look(layer, view);
    }

    /// <summary>What is no longer shown goes.</summary>
    public void End()
    {
        foreach (var (key, part) in parts)
        {
            if (!part.Seen)
            {
                parts.Remove(key);
                spare.Add(part);
            }
            part.Seen = false;
        }
        for (; spare.Count > MostSpare; spare.RemoveAt(0)) spare[0].Free();
    }

    void Clear()
    {
        foreach (var part in parts.Values) part.Free();
        parts.Clear();
    }

    /// <summary>Compares everything with the last picture. Answers with a print of all, 0 if something always moves.</summary>
    static int Look(DrawGroup group, in View view)
    {
        var all = 1;
        foreach (var item in group.Items)
        {
            var print = PrintOf(item, view);
            var drawable = item.Drawable;
            drawable.StillFor = print != 0 && print == drawable.LastPrint ? drawable.StillFor + 1 : 0;
            drawable.LastPrint = print;
            all = print == 0 || all == 0 ? 0 : HashCode.Combine(all, print) | 1;
        }
        return all;
    }

    static int PrintOf(in DrawItem item, in View view)
    {
        var toScreen = view.Of(item.Drawable.Object, item.InInterface);
        var own = 1;
        if (item.Group is { } inner)
        {
            var panel = (Panel)item.Drawable;
            own = Look(inner, view);
            return own == 0 ? 0 : HashCode.Combine(own, panel.Clips, panel.Box, panel.Corner, toScreen) | 1;
        }
        if (item.Alpha <= 0 || !view.Shows(item.Drawable.Reach, toScreen)) return 1;
        own = item.Drawable.Print;
        return own == 0 ? 0 : HashCode.Combine(own, toScreen, item.Alpha) | 1;
    }

    /// <summary>The end of the still neighbours that begin here; the same place when they aren't worth it.</summary>
    public static int End(DrawGroup group, int start)
    {
        var (end, count) = (start, 0);
        for (; end < group.Items.Count && group.Items[end].Drawable.StillFor >= Patience; end++) count += Count(group.Items[end]);
        return count < Fewest ? start : end;
    }

    static int Count(in DrawItem item)
    {
        if (item.Group is not { } inner) return item.Alpha <= 0 ? 0 : item.Drawable is Backdrop or Widget { Width: > Large, Height: > Large } ? Fewest : 1;
        var count = 0;
        foreach (var one in inner.Items) count += Count(one);
        return count;
    }

    public void Draw(Renderer renderer, Painter painter, DrawGroup group, int start, int end, in View view)
    {
        var below = painter.Below;
        var key = HashCode.Combine(end - start, below.ScaleX, below.TransX, below.TransY);
        for (var i = start; i < end; i++) key = HashCode.Combine(key, group.Items[i].Drawable.LastPrint);
        if (!parts.TryGetValue(key, out var part)) parts.Add(key, part = Make(renderer, painter, group, start, end, view));
        part.Seen = true;
        painter.Put(part.Image, part.Place);
    }

    /// <summary>A picture is being made, and needs none inside.</summary>
    public bool IsMaking { get; private set; }

    Part Make(Renderer renderer, Painter painter, DrawGroup group, int start, int end, in View view)
    {
        var (low, high) = (view.Size, Vector2.Zero);
        for (var i = start; i < end; i++) Cover(group.Items[i], view, ref low, ref high);
        var below = painter.Below;
        (low, high) = (Vector2.Max(low, default), Vector2.Min(high, view.Size));
        var place = SKRectI.Ceiling(below.MapRect(new(low.X, low.Y, high.X, high.Y)), true);
        if (low.X >= high.X || low.Y >= high.Y) place = new(0, 0, 1, 1);
        var found = spare.Count - 1;
        while (found >= 0 && !spare[found].Suits(place)) found--;
        var part = found < 0 ? new(place.Width, place.Height) : spare[found];
        if (found >= 0) spare.RemoveAt(found);
        part.Place = place;
        var old = painter.Turn(part.Canvas, SKMatrix.CreateTranslation(-place.Left, -place.Top).PreConcat(below));
        part.Canvas.Clear();
        IsMaking = true;
        for (var i = start; i < end; i++) renderer.Draw(group.Items[i], view);
        IsMaking = false;
        painter.Turn(old, below);
        return part;
    }

    static void Cover(in DrawItem item, in View view, ref Vector2 low, ref Vector2 high)
    {
        var toScreen = view.Of(item.Drawable.Object, item.InInterface);
        if (item.Group is { } inner)
        {
            foreach (var one in inner.Items) Cover(one, view, ref low, ref high);
            return;
        }
        if (item.Alpha <= 0 || !view.Shows(item.Drawable.Reach, toScreen)) return;
        if (item.Drawable.Reach is not var (from, to))
        {
            (low, high) = (default, view.Size);
            return;
        }
        ReadOnlySpan<Vector2> corners = [from, to, new(from.X, to.Y), new(to.X, from.Y)];
        foreach (var corner in corners)
        {
            var at = Vector2.Transform(corner, toScreen);
            (low, high) = (Vector2.Min(low, at - Vector2.One), Vector2.Max(high, at + Vector2.One));
        }
    }
}
