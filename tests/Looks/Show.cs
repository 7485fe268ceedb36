/// <summary>Sets objects on a stage, with all content of the game at hand.</summary>
static class Show
{
    public static Headless Scene(Func<SceneObject> build)
    {
        var game = Headless.Start(1, [.. Content.GameContent.Sources, new One(build)]);
        game.Load(One.Name);
        return game;
    }

    public static Headless Interface(Func<SceneObject[]> build) => Scene(() => Stage.Build(One.Name, [], build()));

    /// <summary>A window that has opened by itself takes no keys at first.</summary>
    public static void AwaitKeys(this Headless game) => game.RunUntil(static () => Focus.Leading is not { Rests: true }, 2);

    /// <summary>The game's present frame, for a screen of its own size.</summary>
    public static Image CaptureAndEnd(this Headless game, int width, int height)
    {
        using (game)
        {
            game.AwaitKeys();
            Squeezed.Tell();
            return game.Application.Told().Capture(width, height);
        }
    }

    sealed class One(Func<SceneObject> build) : IAssetSource
    {
        public const string Name = "look";

        public IEnumerable<string> Paths => ["Scenes/" + Name];

        public object? Load(string path, Type type) => type == typeof(SceneObject) && path == "Scenes/" + Name ? build() : null;
    }
}
