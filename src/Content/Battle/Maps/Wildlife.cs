namespace Content;

/// <summary>What flies over the road and concerns nobody.</summary>
static class Wildlife
{
    const float Beyond = 12;

    /// <summary>One with the drawings NAME_0 to NAME_2, which it flaps through. It comes back on the other side.</summary>
    public static SceneObject Flyer(Land land, string name, float size, float x, float height)
    {
        var look = land.Prop(name + "_0", Backdrops.Roadside);
        look.Scale *= size;
        var picture = look.Get<Picture>()!;
        var (left, right) = (new SceneObject("Left").At(-Beyond, height), new SceneObject("Right").At(land.End + Beyond, height));
        var flyer = new SceneObject("Flyer", look).At(x, height).With(
            new Motion(new MotionState("Fly", 0.4f, loop: true).Frames(picture, 10, name + "_0", name + "_1", name + "_2", name + "_1")) { Begin = "Fly" },
            new BatController { pointL = left, pointR = right, deltaTimeRandom = new(0.6f, 1.6f), deltaVelocityX = new(1.4f, 2.4f), deltaVelocityY = new(-0.25f, 0.25f) });
        return new SceneObject(name, left, right, flyer);
    }
}
