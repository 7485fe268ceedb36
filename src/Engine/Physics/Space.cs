using System.Numerics;

namespace Engine;

/// <summary>What a ray has met.</summary>
public readonly record struct Hit(Shape Shape, Vector2 Point, float Distance);

/// <summary>Everything that moves and touches. One step a frame: bodies move, then contacts are told.</summary>
public sealed class Space
{
    /// <summary>Speed that a falling body gains in a second.</summary>
    public static readonly Vector2 Gravity = new(0, -10);

    readonly List<Body> bodies = [];
    readonly List<Shape> shapes = [], scenery = [];
    readonly Contacts contacts = new();
    int showings;

    static Space Now => Application.State<Space>();

    internal void Add(Body body)
    {
        if (!body.Listed) bodies.Add(body);
        body.Listed = true;
    }

    internal void Add(Shape shape)
    {
        shape.Showing = ++showings;
        if (!shape.Listed) shapes.Add(shape);
        shape.Listed = true;
    }

    internal void Step(float dt)
    {
        Sort();
        foreach (var body in bodies)
            if (body.Started) body.Step(dt, scenery);
        contacts.Find(shapes);
        contacts.Tell();
    }

    /// <summary>Forgets what is hidden, and tells the bodies' own solid shapes from scenery.</summary>
    void Sort()
    {
        bodies.RemoveAll(static b => !(b.Listed = b.Shown));
        shapes.RemoveAll(static s => !(s.Listed = s.Showing > 0));
        scenery.Clear();
        foreach (var body in bodies) body.Solids.Clear();
        foreach (var shape in shapes)
        {
            if (!shape.Started) continue;
            shape.Refresh();
            if (shape.Trigger) continue;
            if (shape.Body == null) scenery.Add(shape);
            else if (shape.Body.Listed) shape.Body.Solids.Add(shape);
        }
    }

    /// <summary>The nearest shape in a direction, solid or trigger; at distance 0 from inside. No layers: all of them.</summary>
    public static Hit? Ray(Vector2 from, Vector2 direction, float length, params ReadOnlySpan<string> layers)
    {
        direction = Vector2.Normalize(direction);
        Shape? nearest = null;
        foreach (var shape in Now.shapes)
        {
            if (!IsSeen(shape, layers)) continue;
            if (shape.Outline.Enter(from, direction) is { } distance && distance <= length
                && (nearest == null || distance < length || shape.Age < nearest.Age))
                (nearest, length) = (shape, distance);
        }
        return nearest == null ? null : new(nearest, from + direction * length, length);
    }

    /// <summary>The oldest shape that overlaps a circle.</summary>
    public static Shape? Overlap(Vector2 centre, float radius, params ReadOnlySpan<string> layers)
    {
        var area = Outline.Circle(centre, radius);
        Shape? oldest = null;
        foreach (var shape in Now.shapes)
            if ((oldest == null || shape.Age < oldest.Age) && IsSeen(shape, layers) && area.Touches(shape.Outline))
                oldest = shape;
        return oldest;
    }

    static bool IsSeen(Shape shape, ReadOnlySpan<string> layers) =>
        shape.Showing > 0 && (layers.IsEmpty || layers.Contains(shape.Object.Layer));
}
