using System.Diagnostics;
using Content;

/// From "play" to the first frame of a stage, everything read anew.
static class StageStart
{
    public static double Milliseconds()
    {
        using var game = Camp();
        var begin = Stopwatch.GetTimestamp();
        Go(game);
        return Stopwatch.GetElapsedTime(begin).TotalMilliseconds;
    }

    /// A stage whose hero has control.
    public static Headless Enter()
    {
        var game = Camp();
        Go(game);
        game.RunUntil(() => ManagerModeBase.Instance.mController!.isControl, 5);
        return game;
    }

    static Headless Camp()
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        SceneLoadData.BringUpServices();
        GameManager.Instance.CreateHero(0, "Alden");
        game.Load(nameof(NameScene.SelectCharacter));
        game.Run(1);
        return game;
    }

    static void Go(Headless game)
    {
        SelectCharacterManager.Instance.PlayGamePlayer(0);
        game.RunUntil(() => Scenes.Current == nameof(NameScene.gameplayPVEMode), 10);
    }
}
