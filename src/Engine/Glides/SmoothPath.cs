using System.Numerics;

namespace Engine;

/// <summary>A smooth curve through points, cut into short pieces so that one can go along it at an even speed.</summary>
sealed class SmoothPath
{
    const int PiecesBetweenPoints = 10;

    readonly Vector3[] places;
    readonly float[] lengths;

    public SmoothPath(ReadOnlySpan<Vector3> points)
    {
        places = new Vector3[Math.Max(points.Length - 1, 0) * PiecesBetweenPoints + 1];
        lengths = new float[places.Length];
        for (var i = 0; i < places.Length; i++)
        {
            places[i] = Place(points, i / PiecesBetweenPoints, i % PiecesBetweenPoints / (float)PiecesBetweenPoints);
            if (i > 0) lengths[i] = lengths[i - 1] + Vector3.Distance(places[i - 1], places[i]);
        }
    }

    static Vector3 Place(ReadOnlySpan<Vector3> points, int from, float share)
    {
        if (points.IsEmpty) return default;
        if (share == 0) return points[from];
        var (b, c) = (points[from], points[from + 1]);
        var a = from > 0 ? points[from - 1] : 2 * b - c;
        var d = from + 2 < points.Length ? points[from + 2] : 2 * c - b;
        return (((3 * (b - c) + d - a) * share + 2 * a - 5 * b + 4 * c - d) * share + c - a) * share / 2 + b;
    }

    /// <summary>The place after a share of its length, and the way ahead there.</summary>
    public (Vector3 Place, Vector3 Ahead) At(float share)
    {
        if (places.Length == 1) return (places[0], Vector3.UnitX);
        var length = share * lengths[^1];
        var i = 1;
        while (i < lengths.Length - 1 && lengths[i] < length) i++;
        var (a, b) = (places[i - 1], places[i]);
        var piece = lengths[i] - lengths[i - 1];
        return (Vector3.Lerp(a, b, piece > 0 ? (length - lengths[i - 1]) / piece : 1), b - a);
    }
}
