using Content;

namespace Desktop;

/// <summary>
/// While the window opens, a game that nobody sees walks through the first scene on another thread.
/// What it loads and compiles is ready then.
/// </summary>
static class WarmUp
{
    const int Width = 64, Height = 36;

    public static void Begin(string scene) => Task.Run(() =>
    {
        using var game = new Application(new Host { Content = GameContent.Sources }) { IsWatched = true };
        Opening.Begin(game, scene);
        Scenes.Fetch(scene);
        game.Step();
        game.Capture(Width, Height);
    });
}
