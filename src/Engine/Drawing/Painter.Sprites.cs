using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    /// <summary>
    /// A picture of an atlas where the matrix puts it:
    /// from its units (y up, 0 at its pin) to the own space of the object.
    /// </summary>
    public void Sprite(Region region, in Matrix3x2 place, Colour tint)
    {
        var low = new Vector2(-region.Origin.X, region.Origin.Y - region.Size.Y);
        Quad(region.Atlas.Image, region.Pixels, low, low + region.Size, place * ToScreen, Tint(tint));
    }

    /// <summary>Part of an image (none: plain colour), stretched over a box in the own space of the object.</summary>
    public void Stretch(SKImage? from, SKRect pixels, Vector2 low, Vector2 high, Colour tint) =>
        Quad(from, pixels, low, high, ToScreen, Tint(tint));

    /// <summary>The same with an image that goes on and on sideways. Large areas are quicker as shapes than as triangles.</summary>
    internal void Repeat(SKImage from, SKRect pixels, Vector2 low, Vector2 high, Colour colour)
    {
        if (from == Page.Nothing) return;
        Flush();
        var paint = Paint(from, shrinks: false);
        (paint.ColorFilter, paint.ColorF) = (filter, Colour.White.Fade(colour.A * Alpha).Skia);
        var perPixel = (high - low) / new Vector2(pixels.Width, pixels.Height);
        // Without it a column of the screen may belong to neither of two neighbours.
        const float overlap = 0.02f;
        var width = from.Width * Page.PixelsIn(from);
        for (var x = MathF.Floor(pixels.Left / width) * width; x < pixels.Right; x += width)
        {
            Place(new Matrix3x2(perPixel.X, 0, 0, -perPixel.Y, low.X + (x - pixels.Left) * perPixel.X,
                high.Y + pixels.Top * perPixel.Y) * ToScreen);
            canvas.DrawRect(new(Math.Max(0, pixels.Left - x), pixels.Top,
                Math.Min(width + overlap, pixels.Right - x), pixels.Bottom), paint);
        }
        paint.ColorF = SKColors.White;
    }

    /// <summary>
    /// Triangles over an image (none: plain colour).
    /// Places are in the own space of the object, texels in pixels of the image.
    /// </summary>
    public void Mesh(SKImage? from, ReadOnlySpan<Vector2> at, ReadOnlySpan<Vector2> texel, ReadOnlySpan<Colour> tints,
        ReadOnlySpan<ushort> triangles)
    {
        var first = Reserve(from, at.Length, triangles.Length);
        for (var i = 0; i < at.Length; i++)
            Vertex(Vector2.Transform(at[i], ToScreen), from == null ? default : texel[i], Tint(tints[tints.Length == 1 ? 0 : i]));
        foreach (var corner in triangles) corners[cornerCount++] = (ushort)(first + corner);
    }

    void Quad(SKImage? from, SKRect pixels, Vector2 low, Vector2 high, in Matrix3x2 place, SKColor tint)
    {
        var size = high - low;
        if (from == Page.Nothing) return;
        if (from == Image.White.Pixels) from = null;
        // Smaller copies are for what shrinks along both sides.
        var (wide, tall) = (pixels.Width / (size.X * new Vector2(place.M11, place.M12).Length()), pixels.Height / (size.Y * new Vector2(place.M21, place.M22).Length()));
        var texelsPerPixel = MathF.Pow(Math.Min(MathF.Abs(wide), MathF.Abs(tall)), 2);
        if (!onCard && (from == null || pixels.Width >= 1 && pixels.Height >= 1 && tint.WithAlpha(255) == SKColors.White))
        {
            shrinks = from != null && Shrinks(from, texelsPerPixel);
            Box(from, pixels, low, high, place, tint);
            return;
        }
        var first = Reserve(from, 4, 6, texelsPerPixel);
        Vertex(Vector2.Transform(new(low.X, high.Y), place), new(pixels.Left, pixels.Top), tint);
        Vertex(Vector2.Transform(high, place), new(pixels.Right, pixels.Top), tint);
        Vertex(Vector2.Transform(new(high.X, low.Y), place), new(pixels.Right, pixels.Bottom), tint);
        Vertex(Vector2.Transform(low, place), new(pixels.Left, pixels.Bottom), tint);
        ReadOnlySpan<byte> two = [0, 1, 2, 0, 2, 3];
        foreach (var corner in two) corners[cornerCount++] = (ushort)(first + corner);
    }

    /// <summary>The processor fills a box ten times faster than two triangles.</summary>
    void Box(SKImage? from, SKRect pixels, Vector2 low, Vector2 high, in Matrix3x2 place, SKColor tint)
    {
        if (cornerCount > 0) Flush();
        if (from == null) pixels = new(0, 0, 1, 1);
        var perPixel = (high - low) / new Vector2(pixels.Width, pixels.Height);
        var m = new Matrix3x2(perPixel.X, 0, 0, -perPixel.Y, low.X - pixels.Left * perPixel.X, high.Y + pixels.Top * perPixel.Y) * place;
        if (m.M12 == 0 && m.M21 == 0)
        {
            // Neighbours meet at the same pixel of the screen.
            var (a, b) = (Vector2.Transform(new(low.X, high.Y), place), Vector2.Transform(new(high.X, low.Y), place));
            pixels = new((Snap(a.X, below.ScaleX, below.TransX) - m.M31) / m.M11, (Snap(a.Y, below.ScaleY, below.TransY) - m.M32) / m.M22,
                (Snap(b.X, below.ScaleX, below.TransX) - m.M31) / m.M11, (Snap(b.Y, below.ScaleY, below.TransY) - m.M32) / m.M22);
        }
        Place(m);
        var paint = from == null ? plain : Paint(from, shrinks);
        (paint.ColorFilter, paint.Color) = (filter, tint);
        canvas.DrawRect(pixels, paint);
        paint.Color = SKColors.White;
    }

    static float Snap(float at, float scale, float shift) => (MathF.Floor(at * scale + shift + 0.5f) - shift) / scale;

    void Vertex(Vector2 place, Vector2 texel, SKColor tint)
    {
        places[vertexCount] = new(place.X, place.Y);
        texels[vertexCount] = new(texel.X, texel.Y);
        colours[vertexCount++] = tint;
    }

    SKColor Tint(Colour colour) => new(Byte(colour.R), Byte(colour.G), Byte(colour.B), Byte(colour.A * Alpha));

    static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
