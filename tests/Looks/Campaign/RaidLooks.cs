/*
 * Plays the raids far enough to picture each step: the list of stages, the fight, its end and the
 * reward. Menu starts a game in the main menu, and most looks go on from there, either by opening
 * the raid window or by StartRaidLevel. What a window is to show is written into the hub or the
 * scene data before it opens. Fights take an unknown time to load, so they are awaited by a
 * condition on ManagerModeBase.Instance and not by a number of seconds.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>Raids, from their list to their reward.</summary>
static class RaidLooks
{
    [Look("raid-stages")]
    static Image Stages() => Sheet.Of([Stages(0, 15, 0), Stages(1, 40, 4), Stages(2, 250, 10)], 1);

    /// <summary>Nothing to fight yet, and no turn left: the keys begin where Enter costs nothing.</summary>
    [Look("raid-stages-closed")]
    static Image Closed() => Sheet.Of([Stages(0, 10, 0), Stages(2, 40, 3, turns: 0)], 1);

    [Look("raid-stages-tall")]
    static Image Tall()
    {
        var game = Menu(30);
        Navigator.OpenPopupAndCloseParent(PopupRaidInfo);
        game.Frames(40);
        return MainMenuLooks.Shape(game, 960);
    }

    /// <summary>The hero's pin goes on to the chosen lamp.</summary>
    [Look("raid-hops")]
    static Image Hops()
    {
        var game = Menu(40);
        Navigator.OpenPopupAndCloseParent(PopupRaidInfo);
        game.Frames(40);
        // The strip follows the click at once and in short steps, because the hop is over quickly.
        Scenes.Find<ControlUIRaidInfo>()!.lamps[1].OnClick();
        return game.Strip(8, 0.04);
    }

    /// <summary>
    /// A stage counts as won through its best time: won = 4 writes 40 for stages 0 to 3, and won =
    /// 0 leaves the list untouched. Turns, raid and times have to be set before the window opens,
    /// since it is drawn from them.
    /// </summary>
    static Image Stages(int raid, int level, int won, int turns = 2)
    {
        var game = Menu(level);
        Hub.dataCreatePlayer!.TurnRaid[raid] = turns;
        DataSceneManager.Instance.idModeRaid = raid;
        for (var stage = 0; stage < won; stage++) Hub.dataCreatePlayer!.GetBestTimeRaid(raid)[stage] = 40;
        Navigator.OpenPopupAndCloseParent(PopupRaidInfo);
        game.Frames(40);
        return game.CaptureAndEnd(1280, 720);
    }

    static Headless Menu(int level) => MainMenuLooks.Start(20, level: level + 1);

    /// <summary>The three ways there.</summary>
    [Look("raid-card")]
    static Headless Card()
    {
        var game = Menu(30);
        // The wish to see the raids is left for the main menu before it loads. BackButton then
        // leads from the opened raid back to the choice between the three.
        SceneController.Instance.eventChangeScene = TypeEventScene.OpenRaid;
        game.Load("mainMenu");
        game.Run(1);
        SceneMainMenu.Instance.BackButton();
        game.Run(1);
        return game;
    }

    /// <summary>One reward, and several.</summary>
    [Look("raid-reward")]
    static Image Reward() => Sheet.Of([Reward(0, 0), Reward(2, 7)], 1);

    static Image Reward(int raid, int stage)
    {
        var game = Menu(30);
        // The win is only noted down, without a fight. CheckWinRaidMode then finds it, as it would
        // on the way back from a real one, and shows the reward.
        DataSceneManager.Instance.KeepWonRaid(raid, stage);
        SceneMainMenu.Instance.CheckWinRaidMode();
        game.Frames(60);
        return game.CaptureAndEnd(1280, 720);
    }

    /// <summary>The way there, the fight, and both ends of it.</summary>
    [Look("raid-fight")]
    static Image Fight() => Sheet.Of([.. Enumerable.Range(0, 3).SelectMany(Fight)], 2);

    static IEnumerable<Image> Fight(int raid)
    {
        // The game stays open between the two pictures and ends when the sequence has been walked
        // to its end. SelectMany finishes one raid before it begins the next.
        using var game = Menu(30);
        MapLevelManager.Instance.StartRaidLevel(TypeLevelMap.Normal, raid, 1);
        // The key is held only once the hero can be controlled; the pattern also fails, without an
        // error, while there is no controller.
        game.RunUntil(() => ManagerModeBase.Instance is ManagerRaidMode { mController.isControl: true });
        Controls.Hold("Horizontal+");
        game.Run(3.5);
        Controls.Release("Horizontal+");
        yield return game.Application.Told().Capture(1280, 720);
        // Both ends are forced: raid 0 is lost by the hero, raids 1 and 2 are won.
        if (raid > 0) ManagerModeBase.Instance.CheckToWin();
        else ManagerModeBase.Instance.GameOver(isEnemy: false);
        game.RunUntil(() => ManagerModeBase.Instance.canBackToMenu);
        game.Run(1.5);
        yield return game.Application.Told().Capture(1280, 720);
    }

    [Look("raid-gold")]
    static Image Gold() => Whole(0);

    [Look("raid-lessons")]
    static Image Lessons() => Whole(1);

    [Look("raid-treasures")]
    static Image Treasures() => Whole(2);

    /// <summary>What is told at the start.</summary>
    [Look("raid-sign")]
    static Headless Sign()
    {
        var game = Menu(30);
        MapLevelManager.Instance.StartRaidLevel(TypeLevelMap.Normal, 2, 1);
        // Unlike Fight, this does not wait for the hero to be controlled, because the sign is read
        // before that.
        game.RunUntil(() => ManagerModeBase.Instance is ManagerRaidMode);
        game.Run(2);
        return game;
    }

    /// <summary>All of it, by a hero who plays himself.</summary>
    static Image Whole(int raid)
    {
        var journey = Journey.Of(0);
        var game = MainMenuLooks.Start();
        // The hero gets what the journey gives him by the first level of this raid, so he is as
        // strong as a player who has just come that far. It must be put on before the raid starts.
        journey.LoadoutAt(journey.RaidLevels[raid][0]).Enter(0);
        MapLevelManager.Instance.StartRaidLevel(TypeLevelMap.Normal, raid, 0);
        game.RunUntil(() => ManagerModeBase.Instance is ManagerRaidMode { mController.isControl: true });
        StageRun.PlaysHimself(ManagerModeBase.Instance.mController!);
        Hub.currentDataPlayer!.lastLevelShow = 999;
        return game.Strip(20, 3.6, 4, 960, 540);
    }
}
