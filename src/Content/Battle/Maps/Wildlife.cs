namespace Content;

/// <summary>Birds and other animals over the road. They take no part in the fight.</summary>
public sealed record Wildlife(string Name, int Count)
{
    const float Beyond = 12;

    /// <summary>The size of its drawings. It flaps through those from NAME_0 to NAME_2.</summary>
    public float Size = 0.6f;

    /// <summary>Drawings a second.</summary>
    public float Beat = 10;

    /// <summary>The lowest and the highest flight above the road.</summary>
    public Vector2 Height = new(5, 5.7f);

    /// <summary>Units a second; below 0 to the left.</summary>
    public Vector2 Pace = new(1.4f, 2.4f);

    /// <summary>It is seen in the dark, too.</summary>
    public bool Shines;

    public SceneObject In(Land land)
    {
        var flock = new SceneObject(Name);
        for (var i = 0; i < Count; i++)
            flock.Add(Flyer(
                land,
                Size * (1 + i % 3 * 0.24f),
                (i + 0.1f) * land.End / Count,
                float.Lerp(Height.X, Height.Y, i * 2 % 5 / 4f)));
        return flock;
    }

    /// <summary>An animal that leaves the view comes back on the other side.</summary>
    SceneObject Flyer(Land land, float size, float x, float height)
    {
        var look = land.Prop(Name + "_0", Shines ? Land.Shining : Backdrops.Roadside);
        look.Scale *= size;
        var picture = look.Get<Picture>()!;
        var (left, right) = (new SceneObject("Left").At(-Beyond, height), new SceneObject("Right").At(land.End + Beyond, height));
        var flyer = new SceneObject("Flyer", look).At(x, height).With(
            new Motion(new MotionState("Fly", 4 / Beat, loop: true)
                .Frames(picture, Beat, Name + "_0", Name + "_1", Name + "_2", Name + "_1")) { Begin = "Fly" },
            new BatController
            {
                pointL = left,
                pointR = right,
                deltaTimeRandom = new(0.6f, 1.6f),
                deltaVelocityX = Pace,
                deltaVelocityY = new(-0.25f, 0.25f),
            });
        return new SceneObject(Name, left, right, flyer);
    }
}
