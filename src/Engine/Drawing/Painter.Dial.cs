using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    /// <summary>The part of a cell that lies in the wedge from the top around the middle.</summary>
    void Dial(Image from, in Cell cell, Vector2 middle, Vector2 half, FillWay way, float share, SKColor tint)
    {
        // Each quarter of the dial is convex, so cutting by its two sides is enough.
        for (var quarter = 0; quarter < 4; quarter++)
        {
            var end = Math.Min(share * 4 - quarter, 1);
            if (end <= 0) break;
            Wedge(from, cell, middle, Hand(quarter, half, way), Hand(quarter + end, half, way), way, tint);
        }
    }

    /// <summary>Where the hand points after so many quarters. In a long box it reaches the corners at half quarters.</summary>
    static Vector2 Hand(float quarters, Vector2 half, FillWay way)
    {
        var (sin, cos) = MathF.SinCos(quarters * MathF.PI / 2);
        return new Vector2(way == FillWay.Clockwise ? sin : -sin, cos) * half;
    }

    void Wedge(Image from, in Cell cell, Vector2 middle, Vector2 first, Vector2 last, FillWay way, SKColor tint)
    {
        Span<Vector2> a = stackalloc Vector2[8], b = stackalloc Vector2[8];
        a[0] = cell.Low;
        a[1] = new(cell.Low.X, cell.High.Y);
        a[2] = cell.High;
        a[3] = new(cell.High.X, cell.Low.Y);
        if (way != FillWay.Clockwise) (first, last) = (last, first);
        var count = Cut(a[..4], b, middle, first);
        count = Cut(b[..count], a, middle, -last);
        if (count < 3) return;
        var start = Reserve(from, count, (count - 2) * 3);
        foreach (var corner in a[..count]) Vertex(Vector2.Transform(corner, ToScreen), cell.Texel(corner), tint);
        for (var i = 2; i < count; i++)
        {
            corners[cornerCount++] = (ushort)start;
            corners[cornerCount++] = (ushort)(start + i - 1);
            corners[cornerCount++] = (ushort)(start + i);
        }
    }

    /// <summary>Keeps what lies to the right of a line through the middle.</summary>
    static int Cut(ReadOnlySpan<Vector2> shape, Span<Vector2> kept, Vector2 middle, Vector2 along)
    {
        var count = 0;
        for (var i = 0; i < shape.Length; i++)
        {
            var (here, next) = (shape[i], shape[(i + 1) % shape.Length]);
            var (inside, after) = (Side(here), Side(next));
            if (inside >= 0) kept[count++] = here;
            if (inside >= 0 != after >= 0) kept[count++] = Vector2.Lerp(here, next, inside / (inside - after));
        }
        return count;

        float Side(Vector2 place) => along.Y * (place.X - middle.X) - along.X * (place.Y - middle.Y);
    }
}
