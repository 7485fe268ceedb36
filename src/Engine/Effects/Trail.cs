using System.Numerics;

namespace Engine;

/// <summary>A ribbon that a moving object draws behind it.</summary>
public class Trail : Drawable
{
    const float LeastStep = 0.04f;

    /// <summary>Seconds until the ribbon's end has gone.</summary>
    public float Seconds = 0.3f;
    /// <summary>Its width at the object, in pixels of art; it narrows to nothing.</summary>
    public float Width = 20;
    public Colour EndColour = Colour.Clear;
    public bool? RealTime;

    readonly List<(Vector2 Place, float Age)> points = [];
    Vector2[] places = [];
    Colour[] colours = [];
    ushort[] corners = [];

    /// <summary>Forgets the way so far: for objects that jump elsewhere.</summary>
    public void Clear() => points.Clear();

    protected internal override void OnHidden() => Clear();

    protected internal override void OnFrameLate(float dt)
    {
        dt = Pace.Step(Object, RealTime);
        for (var i = 0; i < points.Count; i++) points[i] = points[i] with { Age = points[i].Age + dt };
        var gone = 0;
        while (gone < points.Count && points[gone].Age >= Seconds) gone++;
        points.RemoveRange(0, gone);
        var here = Object.ScenePlace.Flat();
        if (points.Count == 0 || Vector2.Distance(points[^1].Place, here) > LeastStep * 100 * ArtInScene) points.Add((here, 0));
    }

    protected internal override void Draw(Painter painter)
    {
        if (points.Count < 2) return;
        Reserve(points.Count);
        // Its head stays with the object, which may be on its way between two steps.
        var late = painter.Share < 1 && Matrix3x2.Invert(painter.SceneToScreen, out var back)
            ? Vector2.Transform(painter.ToScreen.Translation, back) - Object.ScenePlace.Flat() : default;
        painter.ToScreen = painter.SceneToScreen;
        for (var i = 0; i < points.Count; i++)
        {
            var (from, here, to) = (At(Math.Max(0, i - 1)), At(i), At(Math.Min(points.Count - 1, i + 1)));
            var way = to - from;
            var left = 1 - points[i].Age / Seconds;
            var side = new Vector2(-way.Y, way.X) / Math.Max(way.Length(), float.Epsilon) * (Width / 2 * ArtInScene * left);
            places[2 * i] = here + side;
            places[2 * i + 1] = here - side;
            colours[2 * i] = colours[2 * i + 1] = Colour * Colour.Mix(EndColour, Colour.White, left);
        }
        painter.Mesh(places.AsSpan(0, points.Count * 2), colours, corners.AsSpan(0, (points.Count - 1) * 6));

        Vector2 At(int i) => i == points.Count - 1 ? points[i].Place + late : points[i].Place;
    }

    /// <summary>Two vertices a point, two triangles between neighbours.</summary>
    void Reserve(int count)
    {
        if (places.Length >= count * 2) return;
        places = new Vector2[count * 4];
        colours = new Colour[count * 4];
        corners = new ushort[count * 12];
        for (var i = 0; i < count * 2; i++)
            for (var j = 0; j < 6; j++)
                corners[i * 6 + j] = (ushort)(2 * i + "012213"[j] - '0');
    }
}
