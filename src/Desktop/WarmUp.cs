using Content;
using Game;

namespace Desktop;

/// <summary>
/// While the window opens, an invisible game runs through the first scene on another thread,
/// so that everything there is loaded and compiled.
/// </summary>
static class WarmUp
{
    const int Width = 64, Height = 36;

    static readonly ManualResetEventSlim shown = new();

    /// <summary>Called when the player sees the first scene: the next ones can be prepared now.</summary>
    public static void GoOn() => shown.Set();

    /// <summary>Prepares the menu and its windows.</summary>
    static void WalkOn(Application game)
    {
        Thread.CurrentThread.Priority = ThreadPriority.Lowest;
        SceneLoadData.BringUpServices();
        GameManager.Instance.CreateHero(0, "");
        GameManager.Instance.SelectPlayerStartGame(0);
        Scenes.Load(nameof(NameScene.mainMenu));
        Look(game);
        foreach (var window in Tour.Windows)
        {
            Navigator.OpenPopupAndKeepParent(window);
            Look(game);
            Navigator.BackGlobalWindow();
            Look(game);
        }
        Thread.CurrentThread.Priority = ThreadPriority.Normal;
    }

    static void Look(Application game)
    {
        for (var i = 0; i < 3; i++) game.Step();
        game.Capture(Width, Height);
    }

    public static void Begin(string scene) => Task.Run(() =>
    {
        using var game = new Application(new Host { Content = GameContent.Sources }) { IsWatched = true };
        Opening.Begin(game, scene);
        Scenes.Fetch(scene);
        game.Step();
        game.Capture(Width, Height);
        shown.Wait();
        WalkOn(game);
    });
}
