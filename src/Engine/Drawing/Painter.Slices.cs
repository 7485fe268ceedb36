/*
 * Splits a box into three by three cells, with matching edges in places and in texels. The fill
 * becomes a rectangle that trims each cell, and the texels shrink along with it, so the picture is
 * uncovered rather than squeezed. What is left goes on as a quad, or to `Dial` for the clockwise
 * ways.
 */
using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    /// <summary>
    /// A picture stretched over a box. Its borders keep their size, and shrink before they overlap.
    /// Only a share of it is drawn, growing the given way.
    /// </summary>
    internal void Slices(Image from, SKRect pixels, Borders borders, float pixelsPerUnit, Vector2 low, Vector2 high, Colour colour,
        FillWay way = FillWay.Whole, float share = 1)
    {
        if (Hashed((from, pixels, borders, pixelsPerUnit, (low, high), colour, (way, share)))) return;
        if (way != FillWay.Whole && share <= 0) return;
        if (share >= 1) way = FillWay.Whole;
        // The middle of a sliced one may be stretched.
        if (borders == default) Judge(from, pixels.Width, high.X - low.X, ToScreen);
        var tint = Tint(colour);
        var size = high - low;
        // One factor serves both axes, so corners keep their proportions: borders of 30 and 30 in
        // a box 40 wide give 40 / 60, and each becomes 20.
        var shrink = Math.Min(Fit(size.X, borders.Left + borders.Right), Fit(size.Y, borders.Top + borders.Bottom));
        Span<float> x = [low.X, low.X + borders.Left * shrink, high.X - borders.Right * shrink, high.X];
        // Runs from top to bottom, against the y axis, to match the rows of texels in `v`.
        Span<float> y = [high.Y, high.Y - borders.Top * shrink, low.Y + borders.Bottom * shrink, low.Y];
        Span<float> u = [pixels.Left, pixels.Left + borders.Left * pixelsPerUnit,
            pixels.Right - borders.Right * pixelsPerUnit, pixels.Right];
        Span<float> v = [pixels.Top, pixels.Top + borders.Top * pixelsPerUnit,
            pixels.Bottom - borders.Bottom * pixelsPerUnit, pixels.Bottom];
        // At most one side moves in; for a dial the rectangle stays the whole box.
        var left = way == FillWay.FromRight ? high.X - size.X * share : low.X;
        var right = way == FillWay.FromLeft ? low.X + size.X * share : high.X;
        var bottom = way == FillWay.FromAbove ? high.Y - size.Y * share : low.Y;
        var top = way == FillWay.FromBelow ? low.Y + size.Y * share : high.Y;
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 3; column++)
            {
                var cell = new Cell(new(x[column], y[row + 1]), new(x[column + 1], y[row]),
                    new(u[column], v[row], u[column + 1], v[row + 1]));
                // Also drops cells without width or height: with no borders only the middle one
                // remains.
                if (!cell.Cut(left, bottom, right, top)) continue;
                // The middle is that of the whole box, so the wedges of all cells turn around one
                // point.
                if (way is FillWay.Clockwise or FillWay.CounterClockwise) Dial(from, cell, (low + high) / 2, size / 2, way, share, tint);
                else Quad(from, cell.Texels, cell.Low, cell.High, ToScreen, tint);
            }
    }

    static float Fit(float size, float borders) => borders > size ? Math.Max(0, size) / borders : 1;

    /// <summary>One of the nine parts.</summary>
    record struct Cell(Vector2 Low, Vector2 High, SKRect Texels)
    {
        /// <summary>False when nothing is left.</summary>
        public bool Cut(float left, float bottom, float right, float top)
        {
            var low = Vector2.Max(Low, new(left, bottom));
            var high = Vector2.Min(High, new(right, top));
            if (low.X >= high.X || low.Y >= high.Y) return false;
            // Worked out before the fields change, because `Texel` measures against the old box.
            var (from, to) = (Texel(new(low.X, high.Y)), Texel(new(high.X, low.Y)));
            (Low, High, Texels) = (low, high, new(from.X, from.Y, to.X, to.Y));
            return true;
        }

        public readonly Vector2 Texel(Vector2 place)
        {
            var share = (place - Low) / (High - Low);
            return new(Texels.Left + Texels.Width * share.X, Texels.Bottom - Texels.Height * share.Y);
        }
    }
}
