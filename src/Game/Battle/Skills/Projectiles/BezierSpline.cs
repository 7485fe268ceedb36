namespace Game;

/// <summary>A way in curves, from (0, 0) to (1, 0): each curve has two points of its own between its ends.</summary>
[Asset]
public sealed class BezierSpline(params Vector2[] points)
{
    readonly Vector2[] points = points;

    /// <param name="share">Of the whole way, 0 to 1.</param>
    public Vector2 GetPoint(float share)
    {
        var (first, t) = Find(share);
        var left = 1 - t;
        return left * left * left * points[first]
            + 3 * left * left * t * points[first + 1]
            + 3 * left * t * t * points[first + 2]
            + t * t * t * points[first + 3];
    }

    public Vector2 GetDirection(float share)
    {
        var (first, t) = Find(share);
        var left = 1 - t;
        return Vector2.Normalize(left * left * (points[first + 1] - points[first])
            + 2 * left * t * (points[first + 2] - points[first + 1])
            + t * t * (points[first + 3] - points[first + 2]));
    }

    /// <summary>The curve there, and the share of it.</summary>
    (int First, float Share) Find(float share)
    {
        var curves = (points.Length - 1) / 3;
        var at = Math.Clamp(share, 0, 1) * curves;
        var curve = Math.Min((int)at, curves - 1);
        return (curve * 3, at - curve);
    }
}
