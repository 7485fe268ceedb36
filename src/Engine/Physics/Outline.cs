using System.Numerics;

namespace Engine;

/// <summary>
/// Where a shape lies in the scene: a box, turned and stretched as its object, rounded by a radius.
/// A circle is a box without sides.
/// </summary>
readonly struct Outline
{
    /// <summary>Resting things keep so much air between them.</summary>
    public const float Skin = 0.005f;
    const float Tolerance = 0.002f, Precision = 0.0001f;
    const int MostTries = 16;

    public readonly Vector2 Centre, Low, High;
    readonly Vector2 right, up, acrossRight, acrossUp, core;
    readonly float radius;
    /// <summary>Sides that run along the scene's axes, or none at all.</summary>
    readonly bool isUpright;

    Outline(Vector2 centre, Vector2 right, Vector2 up, float radius)
    {
        (Centre, this.right, this.up, this.radius) = (centre, right, up, radius);
        if (radius == 0)
        {
            acrossRight = Across(right, Vector2.UnitY);
            acrossUp = Across(up, Vector2.UnitX);
        }
        isUpright = right.Y == 0 && up.X == 0;
        core = Vector2.Abs(right) + Vector2.Abs(up);
        (Low, High) = (centre - core - new Vector2(radius), centre + core + new Vector2(radius));
    }

    static Vector2 Across(Vector2 side, Vector2 ifNone) =>
        side.LengthSquared() > 1e-12f ? Vector2.Normalize(new(-side.Y, side.X)) : ifNone;

    public static Outline Box(Vector2 centre, Vector2 right, Vector2 up) => new(centre, right, up, 0);

    public static Outline Circle(Vector2 centre, float radius) => new(centre, default, default, Math.Max(radius, Precision));

    /// <summary>Its inertia for a mass of 1.</summary>
    public float Inertia => radius * radius / 2 + (right.LengthSquared() + up.LengthSquared()) / 3;

    public bool IsRound => radius > 0;

    /// <summary>Whether it comes so near to the other.</summary>
    public bool Touches(in Outline other, float reach = 0)
    {
        if (!isUpright || !other.isUpright) return Gap(other, out _) <= reach;
        var apart = Vector2.Max(Vector2.Abs(Centre - other.Centre) - (core + other.core), default);
        var room = radius + other.radius + reach;
        return apart.LengthSquared() <= room * room;
    }

    float Reach(Vector2 axis) => MathF.Abs(Vector2.Dot(right, axis)) + MathF.Abs(Vector2.Dot(up, axis)) + radius;

    /// <summary>The room between two, negative when they overlap, and the shortest way out of the other.</summary>
    public float Gap(in Outline other, out Vector2 normal) => Gap(other, default, default, out normal);

    /// <summary>The same after a shift, for one that moves on: it may graze what it doesn't run into.</summary>
    float Gap(in Outline other, Vector2 shift, Vector2 way, out Vector2 normal)
    {
        var widest = new Widest { Score = float.NegativeInfinity };
        var from = Centre + shift - other.Centre;
        if (!IsRound)
        {
            Try(acrossRight, from, other, way, ref widest);
            Try(acrossUp, from, other, way, ref widest);
        }
        if (!other.IsRound && !(isUpright && other.isUpright && !IsRound))
        {
            Try(other.acrossRight, from, other, way, ref widest);
            Try(other.acrossUp, from, other, way, ref widest);
        }
        if (IsRound || other.IsRound)
        {
            // Towards the nearest point of a box, or the middle of a circle.
            var apart = IsRound ? from - other.Nearest(from) : from + Nearest(-from);
            var length = apart.Length();
            if (length > Precision) Try(apart / length, from, other, way, ref widest);
            else if (widest.Normal == default) Try(Vector2.UnitY, from, other, way, ref widest);
        }
        normal = widest.Normal;
        return widest.Gap;
    }

    struct Widest
    {
        public float Score, Gap;
        public Vector2 Normal;
    }

    void Try(Vector2 axis, Vector2 from, in Outline other, Vector2 way, ref Widest widest)
    {
        var distance = Vector2.Dot(from, axis);
        if (distance < 0) (axis, distance) = (-axis, -distance);
        var gap = distance - Reach(axis) - other.Reach(axis);
        var score = Vector2.Dot(way, axis) < 0 ? gap : gap + Tolerance;
        if (score > widest.Score) widest = new() { Score = score, Gap = gap, Normal = axis };
    }

    Vector2 Nearest(Vector2 from) => Along(right, from) + Along(up, from);

    static Vector2 Along(Vector2 side, Vector2 from) =>
        side.LengthSquared() < 1e-12f ? default : side * Math.Clamp(Vector2.Dot(from, side) / side.LengthSquared(), -1, 1);

    /// <summary>The share of a way that it comes before it stands at the other; 1 when it passes.</summary>
    public float Free(in Outline other, Vector2 shift, Vector2 way, out Vector2 normal)
    {
        var share = 0f;
        normal = default;
        for (var tries = 0; tries < MostTries && share < 1; tries++)
        {
            // No overlap comes before the widest gap has closed, so a leap that closes it is safe.
            var gap = Gap(other, shift + way * share, way, out normal) - Skin;
            var closing = -Vector2.Dot(way, normal);
            if (closing <= 0) return 1;
            if (gap <= Precision) return share;
            share += gap / closing;
        }
        return Math.Min(share, 1);
    }

    /// <summary>How far out of the other it must go, by the shortest way; nothing when it stands clear.</summary>
    public Vector2 Out(in Outline other, Vector2 shift)
    {
        var gap = Gap(other, shift, default, out var normal);
        return gap < Skin - Tolerance ? normal * (Skin - gap) : default;
    }

    /// <summary>The distance at which a ray enters, 0 from inside; nothing when it misses.</summary>
    public float? Enter(Vector2 from, Vector2 direction)
    {
        from -= Centre;
        if (IsRound)
        {
            var ahead = -Vector2.Dot(from, direction);
            var square = radius * radius - (from + direction * ahead).LengthSquared();
            if (from.LengthSquared() <= radius * radius) return 0;
            return square < 0 || ahead < 0 ? null : ahead - MathF.Sqrt(square);
        }
        var (enter, leave) = (0f, float.PositiveInfinity);
        Cut(acrossRight, from, direction, ref enter, ref leave);
        Cut(acrossUp, from, direction, ref enter, ref leave);
        return enter <= leave ? enter : null;
    }

    void Cut(Vector2 axis, Vector2 from, Vector2 direction, ref float enter, ref float leave)
    {
        var (place, speed, reach) = (Vector2.Dot(from, axis), Vector2.Dot(direction, axis), Reach(axis));
        if (MathF.Abs(speed) < 1e-7f)
        {
            if (MathF.Abs(place) > reach) leave = float.NegativeInfinity;
            return;
        }
        var (a, b) = ((-reach - place) / speed, (reach - place) / speed);
        enter = Math.Max(enter, Math.Min(a, b));
        leave = Math.Min(leave, Math.Max(a, b));
    }
}
