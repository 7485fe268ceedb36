/*
 * Brings a game without a window to the states of the ladder worth a picture, and to the rankings
 * of campaign, trick rounds and survival. Each look begins with Menu, which logs the player in and
 * names him; Open goes on from there, waits until the ladder is open and only then lets the look
 * act. Results and prepared answers have to reach the server before the window or battle that
 * shows them is opened.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>The ladder, from its sign to its prizes.</summary>
static class LadderLooks
{
    [Look("league")]
    static Headless Hub()
    {
        var game = Menu();
        SceneMainMenu.Instance.controlsUI.controlUIBottom.PVPOnClick();
        game.Run(0.6);
        return game;
    }

    [Look("ladder-name")]
    static Headless Name()
    {
        var game = Menu();
        GameManager.Instance.currentDataPlayer!.namePVP = "";
        Ladder.Calculator();
        game.Run(1);
        return game;
    }

    [Look("ladder")]
    static Headless Window() => Open(_ => { });

    [Look("ladder-behind")]
    static Headless Behind() => Open(ladder =>
    {
        ladder.SelectBehind(2);
        Controls.Tap(Controls.Up);
    });

    /// <summary>Nobody is left to fight.</summary>
    [Look("ladder-beaten")]
    static Headless Beaten()
    {
        var game = Window();
        // Each win gets its half second before the button is looked at again; the loop ends when
        // the window hides it.
        while (Ladder.fightButton.Shown)
        {
            Ladder.WinLadder();
            game.Run(0.5);
        }
        return game;
    }

    [Look("ladder-all")]
    static Headless All() => Open(ladder =>
    {
        ladder.SelectBehind(4);
        ladder.OpenGroup();
    });

    /// <summary>Another server than the local one may rest between two seasons.</summary>
    [Look("ladder-before")]
    static Headless Before()
    {
        var game = Menu();
        // The answer has to be put between the start of the game and the question that Calculator
        // asks, which is why this doesn't go through Open.
        Web.Answer("/ladder/get_time_ladder", Reply.Of("""{"er":200,"ss":7,"ti":"20260105000000","ts":"20260105020030","te":"20260107000000"}"""));
        Ladder.Calculator();
        game.RunUntil(() => Ladder.IsOpened, 5);
        game.Run(1);
        return game;
    }

    [Look("ladder-shop")]
    static Headless Shop() => Open(ladder =>
    {
        ResourcesUtil.Instance.AddResource(new(TypeResourcesValue.LadderPoint, 380), "", "", isBuy: false);
        ladder.OpenShopLadder();
    });

    [Look("ladder-prizes")]
    static Headless Prizes() => Open(ladder => ladder.OpenRewardLadderInfo());

    [Look("ladder-board")]
    static Headless Board() => Open(ladder => ladder.OpenLeaderBoardLadder());

    [Look("ladder-reward")]
    static Headless Reward()
    {
        var game = Menu();
        var menu = SceneMainMenu.Instance.controlsUI;
        menu.controlUiLadderReward!.UpdateInfo(new() { lp = 120, lrr = 1, cr = 2, lw = 17, lsr = 313 }, 314, new(2026, 1, 7));
        Navigator.OpenPopupAndCloseParent(LadderReward);
        game.Run(1);
        return game;
    }

    /// <summary>Two heroes have won the stage.</summary>
    [Look("stage-fastest")]
    static Headless Fastest()
    {
        var game = Menu();
        // The board is that of land 0, stage 3, the same as in the request below; change one and
        // the other has to follow. One of the two bears the player's own name from Menu.
        foreach (var (name, time) in (ReadOnlySpan<(string, int)>)[("Alden Ashby", 48), ("Wolfgang Amadeu", 112)])
            ServerManager.Instance.UpdateRanking(Records.Write(new UserRanking
            {
                tr = (int)RankType.Campaign, id = name, na = name, rp = time, mp = RankHelper.BoardOf(TypeLevelMap.Normal, 0, 3),
            }));
        SceneMainMenu.Instance.controlsUI.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 3);
        game.Run(1);
        return game;
    }

    /// <summary>Two have been through the trick rounds.</summary>
    [Look("trick-furthest")]
    static Headless Furthest()
    {
        var game = Menu();
        // PointsOfTrick makes one number of round and time, since a ranking is sent with a single
        // rp.
        foreach (var (name, round, time) in (ReadOnlySpan<(string, int, int)>)[("Wolfgang Amadeu", 112, 12345), ("Rosa", 4, 260)])
            ServerManager.Instance.UpdateRanking(Records.Write(new UserRanking
            {
                tr = (int)RankType.TrickMode, id = name, na = name, rp = RankHelper.PointsOfTrick(round, time),
            }));
        Navigator.OpenPopupAndCloseParent(Mode);
        game.Run(1);
        return game;
    }

    /// <summary>The present run is the second best.</summary>
    [Look("survival-longest")]
    static Headless Longest() => Run(12);

    /// <summary>It overtakes another one.</summary>
    [Look("survival-climbs")]
    static Image Climbs()
    {
        // Twelve steps of 0.1 s after these 4.9 s cover 5.0 to 6.1 s, just past Rosa's time of 4.
        using var game = Run(4.9);
        return Sheet.Of([.. Enumerable.Range(0, 12).Select(_ =>
        {
            game.Run(0.1);
            // Only the upper right corner of the picture is kept: x from 800 to 1280, y from 0 to
            // 120.
            return new Image(game.Application.Told().Capture(1280, 720).Pixels.Subset(SkiaSharp.SKRectI.Create(800, 0, 480, 120)));
        })], 3);
    }

    static Headless Run(double seconds)
    {
        var game = Menu();
        // The two times frame the run: after 12 s it is past Rosa's 4 and far from 112, hence
        // second. They are sent before the battle starts, so that it finds them.
        foreach (var (name, time) in (ReadOnlySpan<(string, int)>)[("Wolfgang Amadeu", 112), ("Rosa", 4)])
            ServerManager.Instance.UpdateRanking(Records.Write(new UserRanking { id = name, na = name, rp = time, lv = time }));
        MapLevelManager.Instance.StartSurvival([]);
        game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode, 10);
        game.Run(seconds);
        return game;
    }

    static ControlUILadder Ladder => SceneMainMenu.Instance.controlsUI.controlUiLadder!;

    static Headless Menu()
    {
        var game = MainMenuLooks.Start(40, level: 41);
        (GameManager.Instance.dataCreatePlayer!.isLoggedGoogle, GameManager.Instance.dataCreatePlayer.idGoogle) = (true, "4711");
        GameManager.Instance.currentDataPlayer!.namePVP = "Alden Ashby";
        return game;
    }

    /// <summary>
    /// The ladder opens over some frames, so the action gets it only when IsOpened holds, for which
    /// it has 5 s. The 0.8 s afterwards let whatever the action opened appear.
    /// </summary>
    static Headless Open(Action<ControlUILadder> then)
    {
        var game = Menu();
        Ladder.Calculator();
        game.RunUntil(() => Ladder.IsOpened, 5);
        game.Run(0.5);
        then(Ladder);
        game.Run(0.8);
        return game;
    }
}
