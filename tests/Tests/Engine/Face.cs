/// <summary>An interface on a stage of its own.</summary>
static class Face
{
    public static Headless Show(params SceneObject[] objects)
    {
        var game = Headless.Start(1, new Inline(("Scenes/test", () => Stage.Build("test", [], objects))));
        game.Load("test");
        return game;
    }

    public static SceneObject Box(string name, float x, float y, float width, float height, params SceneObject[] children) =>
        new SceneObject(name, children).At(x, y).With(new Widget { Width = width, Height = height }, new TapArea());

    /// <summary>
    /// The objects given to Show lie below "Interface", so a path starts with the name of one of
    /// them; one that leads nowhere gives null despite the return type.
    /// </summary>
    public static SceneObject Find(string path) => Scenes.Root.Child("Interface/" + path)!;

    public static T Find<T>(string path) where T : Component => Find(path).Get<T>()!;

    /// <summary>A finger goes along these places, one a frame.</summary>
    public static void Drag(this Headless game, params ReadOnlySpan<(float X, float Y)> way)
    {
        var input = game.Application.Input;
        // At least one place is needed. The first gets both the press and a move, and the finger
        // lifts only after the last has had its frame, so n places take n + 1 frames.
        input.PointerDown(7, way[0].X, way[0].Y);
        foreach (var (x, y) in way)
        {
            input.PointerMoved(7, x, y);
            game.Frames(1);
        }
        input.PointerUp(7, way[^1].X, way[^1].Y);
        game.Frames(1);
    }
}
