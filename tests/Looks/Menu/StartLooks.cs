/// <summary>What a player sees from the first second on.</summary>
static class StartLooks
{
    /// <summary>
    /// Counted in frames after the loading scene is loaded. The looks below are timed from it, so a
    /// change here shifts them all except the level-up, which starts from the main menu.
    /// </summary>
    const int UntilPrompt = 37;

    /// <summary>
    /// Runs the loading scene for exactly this many frames and returns the game still running, so a
    /// look can act on it and add frames of its own.
    /// </summary>
    static Headless Start(int frames)
    {
        var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Frames(frames);
        return game;
    }

    /// <summary>
    /// Whole-number division: 37 / 2 gives 18 frames, about halfway to the prompt.
    /// </summary>
    [Look("start")]
    static Headless Begin() => Start(UntilPrompt / 2);

    [Look("start-ready")]
    static Headless Ready() => Start(UntilPrompt + 200);

    [Look("loading")]
    static Headless Loading()
    {
        var game = Start(UntilPrompt);
        // The loading screen is turned on first and the same scene is then loaded again; the
        // picture is taken 60 frames into that.
        Scenes.Find<ControlUILoading>()!.TurnOnLoading();
        SceneController.Instance.LoadScence(NameScene.loadingMenu, true);
        game.Frames(60);
        return game;
    }

    [Look("notice")]
    static Headless Notice()
    {
        var game = Start(UntilPrompt + 100);
        PopupManager.Instance.OpenNotification("Your hero has rested well: 5 :stamina: and 20 :event_coin: are yours.");
        game.Frames(40);
        return game;
    }

    [Look("question")]
    static Headless Question()
    {
        var game = Start(UntilPrompt + 100);
        // The question is not opened directly: it is what the scene answers to the Back key, so
        // this look also depends on that key's handling.
        Controls.Tap(Controls.Back);
        game.Frames(40);
        return game;
    }

    [Look("waiting")]
    static Headless Waiting()
    {
        var game = Start(UntilPrompt + 100);
        PopupManager.Instance.OpenWaiting(UtilityGame.Waiting);
        game.Frames(40);
        return game;
    }

    [Look("language")]
    static Headless Language()
    {
        var game = Start(UntilPrompt + 100);
        PopupManager.Instance.OpenSelectLanguagePopup();
        game.Frames(40);
        return game;
    }

    [Look("new-version")]
    static Headless NewVersion()
    {
        var game = Start(UntilPrompt + 100);
        (FBManager.Instance.Fanpage, FBManager.Instance.StorePage) = ("https://example.com", "https://example.com");
        // Called after both page addresses are set, so they are already in place when the version
        // changes.
        Scenes.Find<VersionRequired>()!.SetLocal(-1);
        game.Frames(40);
        return game;
    }

    [Look("level-up")]
    static Headless LevelUp()
    {
        var game = MainMenuLooks.Start(stages: 11);
        PopupManager.Instance.OpenBonusLevelUp(9, 12, 15, 6);
        game.Run(1);
        return game;
    }
}
