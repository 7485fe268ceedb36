using Content;

/// <summary>Any template by its path, in the main menu.</summary>
static class TemplateLook
{
    const int Settled = 50;

    public static IEnumerable<string> Paths => Templates.Of(typeof(Developer).Assembly).Paths;

    public static bool Is(string path) => Paths.Contains(path);

    public static Headless Draw(string path)
    {
        var game = MainMenuLooks.Start(stages: 11);
        Developer.Open(path);
        game.Frames(path.StartsWith("Effect/") ? 6 : Settled);
        return game;
    }
}
