using System.Diagnostics;
using Content;

/// <summary>
/// From "play" to the first frame of a stage, everything read anew.
/// The 100 frames in which the music fades cost a player more.
/// </summary>
static class StageStart
{
    public static double Milliseconds()
    {
        using var game = Menu();
        var begin = Stopwatch.GetTimestamp();
        Go(game);
        return Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }

    /// <summary>A stage whose hero has control.</summary>
    public static Headless Enter(int hero = 0)
    {
        var game = Menu(hero);
        Go(game);
        game.RunUntil(() => ManagerModeBase.Instance.mController!.isControl, 5);
        return game;
    }

    static Headless Menu(int hero = 0)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        Hub.CreateHero(hero, "Alden");
        Hub.SelectPlayerStartGame(0);
        game.Load(nameof(NameScene.mainMenu));
        game.Run(1);
        return game;
    }

    static void Go(Headless game)
    {
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        game.RunUntil(() => Scenes.Current == nameof(NameScene.gameplayPVEMode), 10);
    }
}
