namespace Engine;

/// <summary>A value over time, smooth between its keys: the course of a glide, the speed of a shot, the turn of a wheel.</summary>
[Asset]
public sealed class Curve
{
    /// <summary>The slopes lead into the key and out of it.</summary>
    public readonly record struct Key(float Time, float Value, float In, float Out);

    public static readonly Curve Linear = new(new Key(0, 0, 1, 1), new Key(1, 1, 1, 1));
    /// <summary>Quadratic: starts slowly, ends slowly, or both.</summary>
    public static readonly Curve In = new(new Key(0, 0, 0, 0), new Key(1, 1, 2, 2));
    public static readonly Curve Out = new(new Key(0, 0, 2, 2), new Key(1, 1, 0, 0));
    public static readonly Curve InOut = new(new Key(0, 0, 0, 0), new Key(0.5f, 0.5f, 2, 2), new Key(1, 1, 0, 0));
    /// <summary>Goes a little too far and comes back.</summary>
    public static readonly Curve Over = new(new Key(0, 0, 4.7f, 4.7f), new Key(1, 1, 0, 0));
    /// <summary>Swings out and dies away where it began.</summary>
    public static readonly Curve Swing = new((0, 0), (0.15f, 1), (0.4f, -0.5f), (0.65f, 0.2f), (0.85f, -0.08f), (1, 0));

    readonly Key[] keys;

    public Curve(params ReadOnlySpan<Key> keys) => this.keys = keys.ToArray();

    /// <summary>Through points of time and value. It rests where it turns back and never leaves their range.</summary>
    public Curve(params ReadOnlySpan<(float Time, float Value)> points)
    {
        keys = new Key[points.Length];
        for (var i = 0; i < keys.Length; i++)
        {
            var (before, after) = (Slope(points, i - 1), Slope(points, i));
            var most = 3 * Math.Min(Math.Abs(before), Math.Abs(after));
            var slope = before * after <= 0 ? 0 : Math.Clamp((before + after) / 2, -most, most);
            keys[i] = new(points[i].Time, points[i].Value, slope, slope);
        }
    }

    static float Slope(ReadOnlySpan<(float Time, float Value)> points, int from) =>
        from < 0 || from + 1 >= points.Length ? 0
            : (points[from + 1].Value - points[from].Value) / Math.Max(points[from + 1].Time - points[from].Time, 0.0001f);

    /// <summary>Before the first key and after the last one it stays as there.</summary>
    public float At(float time)
    {
        if (keys.Length == 0) return 0;
        if (time <= keys[0].Time) return keys[0].Value;
        for (var i = 1; i < keys.Length; i++)
            if (time < keys[i].Time) return Between(keys[i - 1], keys[i], time);
        return keys[^1].Value;
    }

    static float Between(in Key a, in Key b, float time)
    {
        var length = b.Time - a.Time;
        var t = (time - a.Time) / length;
        var (way, start, end) = (b.Value - a.Value, a.Out * length, b.In * length);
        return (((start + end - 2 * way) * t + 3 * way - 2 * start - end) * t + start) * t + a.Value;
    }
}
