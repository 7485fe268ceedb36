using System.Numerics;
using SkiaSharp;

namespace Engine;

/// <summary>The processor fills a box ten times faster than two triangles.</summary>
public sealed partial class Painter
{
    /// <summary>Part of an image that goes on and on sideways, stretched over a box in the own space of the object.</summary>
    internal void Repeat(Image from, SKRect pixels, Vector2 low, Vector2 high, float alpha)
    {
        if (Hashed((from, pixels, low, high, alpha)) || from == Image.Coming) return;
        Flush();
        var paint = Paint(from);
        (paint.ColorFilter, paint.ColorF) = (filter, Colour.White.Fade(alpha * Alpha).Skia);
        var perPixel = (high - low) / new Vector2(pixels.Width, pixels.Height);
        // Without it a column of the screen may belong to neither of two neighbours.
        const float overlap = 0.02f;
        for (var x = MathF.Floor(pixels.Left / from.Width) * from.Width; x < pixels.Right; x += from.Width)
        {
            Place(new Matrix3x2(perPixel.X, 0, 0, -perPixel.Y, low.X + (x - pixels.Left) * perPixel.X,
                high.Y + pixels.Top * perPixel.Y) * ToScreen);
            canvas.DrawRect(new(Math.Max(0, pixels.Left - x), pixels.Top,
                Math.Min(from.Width + overlap, pixels.Right - x), pixels.Bottom), paint);
        }
        paint.ColorF = SKColors.White;
    }

    void Box(Image? from, SKRect pixels, Vector2 low, Vector2 high, in Matrix3x2 place, SKColor tint)
    {
        Flush();
        if (from == null) pixels = new(0, 0, 1, 1);
        var perPixel = (high - low) / new Vector2(pixels.Width, pixels.Height);
        var m = new Matrix3x2(perPixel.X, 0, 0, -perPixel.Y, low.X - pixels.Left * perPixel.X, high.Y + pixels.Top * perPixel.Y) * place;
        if (m is { M12: 0, M21: 0 })
        {
            // The edge lies between two pixels of the canvas: a neighbour that ends at the same place meets it there.
            var (first, last) = (Snap(new(low.X, high.Y), place), Snap(new(high.X, low.Y), place));
            pixels = new((first.X - m.M31) / m.M11, (first.Y - m.M32) / m.M22, (last.X - m.M31) / m.M11, (last.Y - m.M32) / m.M22);
        }
        Place(m);
        var paint = from == null ? plain : Paint(from);
        (paint.ColorFilter, paint.Color) = (filter, tint);
        canvas.DrawRect(pixels, paint);
        paint.Color = SKColors.White;
    }

    Vector2 Snap(Vector2 corner, in Matrix3x2 place)
    {
        var (scale, shift) = (new Vector2(below.ScaleX, below.ScaleY), new Vector2(below.TransX, below.TransY));
        var pixel = Vector2.Transform(corner, place) * scale + shift;
        return (new Vector2(MathF.Floor(pixel.X + 0.5f), MathF.Floor(pixel.Y + 0.5f)) - shift) / scale;
    }
}
