namespace Game;

public static class Rising
{
    const float Time = 0.5f, Fades = 0.25f;

    /// <summary>A copy of what was gained rises and fades.</summary>
    public static void Rise(this Drawable gained, float height)
    {
        var copy = SceneObject.Make(gained, gained.Object.Parent);
        Glide.Move(copy.Object, copy.Object.Place with { Y = height }, Time).Then(copy.Object.Destroy);
        Glide.Fade(copy, 0, Fades).Delay(Time - Fades);
    }
}
