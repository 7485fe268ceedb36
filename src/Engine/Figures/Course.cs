using System.Numerics;

namespace Engine;

readonly record struct Point(float Time, float Value, Ease Ease);

/// <summary>One value over time: a cubic between each two points.</summary>
readonly struct Course
{
    /// <summary>Where it writes in a pose.</summary>
    public readonly int Value;
    readonly float length;
    readonly float[] times;
    readonly Vector4[] cubics;

    /// <param name="length">After which it begins again; 0 for a clip that ends.</param>
    public Course(int value, List<Point> points, float length)
    {
        Value = value;
        this.length = length;
        if (length > 0 && points[^1].Time < length) points = [.. points, points[0] with { Time = points[0].Time + length }];
        times = [.. points.Select(k => k.Time)];
        cubics = new Vector4[points.Count];
        for (var i = 0; i < points.Count - 1; i++) cubics[i] = Cubic(points[i], points[i + 1], Slope(points, i), Slope(points, i + 1));
        cubics[^1] = new(0, 0, 0, points[^1].Value);
    }

    public float At(float time)
    {
        if (time < times[0])
        {
            if (length == 0) return cubics[0].W;
            time += length;
        }
        var i = times.Length - 1;
        while (i > 0 && time < times[i]) i--;
        var c = cubics[i];
        if (i == times.Length - 1) return c.W;
        var t = (time - times[i]) / (times[i + 1] - times[i]);
        return ((c.X * t + c.Y) * t + c.Z) * t + c.W;
    }

    static Vector4 Cubic(Point a, Point b, float slopeA, float slopeB)
    {
        var (way, time) = (b.Value - a.Value, b.Time - a.Time);
        var (start, end) = b.Ease switch
        {
            Ease.Linear => (way, way),
            Ease.In => (0, 3 * way),
            Ease.Out => (3 * way, 0),
            Ease.Back => (4.7f * way, 0),
            _ => (slopeA * time, slopeB * time),
        };
        return b.Ease == Ease.Step ? new(0, 0, 0, a.Value) : new(start + end - 2 * way, 3 * way - 2 * start - end, start, a.Value);
    }

    /// <summary>Flows through a key on the way, rests at one where the movement turns back.</summary>
    float Slope(List<Point> points, int i)
    {
        var last = points.Count - 1;
        if (length == 0 && (i == 0 || i == last) || last < 2) return 0;
        var before = i > 0 ? Speed(points[i - 1], points[i]) : Speed(points[last - 1], points[last]);
        var after = i < last ? Speed(points[i], points[i + 1]) : Speed(points[0], points[1]);
        if (before * after <= 0) return 0;
        var most = 3 * Math.Min(Math.Abs(before), Math.Abs(after));
        return Math.Clamp((before + after) / 2, -most, most);
    }

    /// <summary>None between two keys of one time: there it jumps.</summary>
    static float Speed(Point a, Point b) => b.Time > a.Time ? (b.Value - a.Value) / (b.Time - a.Time) : 0;
}
