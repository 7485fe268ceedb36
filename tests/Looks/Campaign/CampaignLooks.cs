/*
 * Shows the campaign's map and the window in which a stage is requested, at various points of
 * progress. Nearly everything goes through Map, which starts the main menu with a number of stages
 * won and opens the map; Request adds results on harder difficulties and clicks a stage. The tall
 * and wide versions take such a game and change the screen before the capture. Lands and stages
 * count from zero, with fifteen stages to a land, so 90 won stages mean that all six lands are
 * done.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>The way to a stage: the map of a land, and what a stage asks.</summary>
static class CampaignLooks
{
    [Look("campaign-map-new")]
    static Headless New() => Map(0);

    [Look("campaign-map")]
    static Headless Usual() => Map(11);

    /// <summary>The other lands, one below the other.</summary>
    [Look("campaign-lands")]
    static Image Lands() => Sheet.Of([.. Enumerable.Range(1, 5).Select(land =>
    {
        // Seven stages into the land: land 1 gives 22 won stages, land 5 gives 82. Land 0 is left
        // out, as the usual map already shows it.
        using var game = Map(15 * land + 7);
        return game.Capture();
    })], 1);

    [Look("campaign-map-won")]
    static Headless Won() => Map(90);

    [Look("campaign-map-keys")]
    static Headless ByKeys()
    {
        var game = Map(18);
        // The key is pressed only after Map has let 40 frames pass, so that it meets an open map
        // and not one still opening.
        Controls.Tap(Controls.Left);
        game.Frames(30);
        return game;
    }

    [Look("campaign-map-tall")]
    static Image Tall() => Shaped(Map(11), 960, 720);

    [Look("campaign-map-wide")]
    static Image Wide() => Shaped(Map(11), 1680, 720);

    /// <summary>Back from a won battle.</summary>
    [Look("campaign-map-light")]
    static Image Light()
    {
        var game = MainMenuLooks.Start(3);
        // Stage 2, counted from zero, is the third and so the last of the three won. It is set
        // together with the event before the load, for the menu to learn on arrival where the hero
        // comes from.
        DataSceneManager.Instance.stageId = 2;
        SceneController.Instance.eventChangeScene = TypeEventScene.OpenStage;
        game.Load("mainMenu");
        // Starts right with the load and covers 3.6 seconds, so that nothing of the light on the
        // map is missed.
        return game.Strip(12, 0.3, 3);
    }

    [Look("stage-request-new")]
    static Headless FirstRequest() => Request(0, 0);

    [Look("stage-request")]
    static Headless UsualRequest() => Request(11, 7);

    [Look("stage-request-full")]
    static Headless FullRequest() => Request(90, 14, TypeLevelMap.Hell);

    /// <summary>Led there by the signpost, which says why.</summary>
    [Look("stage-request-sign")]
    static Headless LedRequest()
    {
        var game = Map(90);
        var why = Localize.Text("opens_lamp", UtilityGame.GetLocalizeTypeLevelMap(TypeLevelMap.Hard));
        SceneMainMenu.Instance.controlsUI.controlMapLevel!.Lead(new(TypeLevelMap.Normal, 0, 5) { Why = why });
        game.Frames(40);
        return game;
    }

    /// <summary>Who waits at the end of each land.</summary>
    [Look("stage-request-thieves")]
    static Image Thieves()
    {
        using var game = Map(90);
        var menu = SceneMainMenu.Instance.controlsUI;
        return Sheet.Of([.. Enumerable.Range(0, 6).Select(land =>
        {
            // One game serves all six lands. Stage 14 is the last of fifteen, where the land's
            // thief waits, and the 30 frames let the window change before the capture.
            menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, land, 14);
            game.Frames(30);
            return game.Application.Told().Capture(960, 540);
        })], 2);
    }

    [Look("stage-request-tall")]
    static Image TallRequest() => Shaped(Request(11, 7), 960, 720);

    [Look("stage-request-wide")]
    static Image WideRequest() => Shaped(Request(11, 7), 1680, 720);

    /// <summary>The modes while the first is still closed, then with all open, and what else is to come.</summary>
    [Look("unlock-cards")]
    static Image Modes() => Sheet.Of([Page(0, Mode), Page(11, Mode), Page(90, Mode), Page(0, UnlockMode), Page(20, UnlockMode), Page(90, UnlockMode)], 2);

    static Image Page(int stages, TypeWindowInMainMenu window)
    {
        var game = MainMenuLooks.Start(stages, more: new AllWindows());
        Navigator.OpenPopupAndCloseParent(window);
        game.Frames(40);
        return game.CaptureAndEnd(960, 540);
    }

    static Headless Map(int stages)
    {
        var game = MainMenuLooks.Start(stages);
        Navigator.OpenPopupAndCloseParent(MapSelect);
        game.Frames(40);
        return game;
    }

    /// <summary>The stage is won on all difficulties up to this one.</summary>
    static Headless Request(int stages, int stage, TypeLevelMap hardest = TypeLevelMap.Normal)
    {
        var game = Map(stages);
        // Starts at Hard, so with the default of Normal it does not run at all. With Hell it
        // records a result for both Hard and Hell, each with three stars' worth of success but its
        // own time, in land 0 only.
        for (var difficulty = TypeLevelMap.Hard; difficulty <= hardest; difficulty++) MapLevelManager.Instance.DoneLevelStateGame(difficulty, 0, stage, 3, 70, 35 + 9 * (int)difficulty, 0, 0);
        // The click comes after the results are recorded, so that the request window opens with
        // them. The stage must be one that the won stages have already opened: 11 won stages allow
        // stage 7.
        SceneMainMenu.Instance.controlsUI.controlMapLevel!.itemLevel[stage].ClickStart();
        game.Frames(40);
        return game;
    }

    static Image Shaped(Headless game, int width, int height)
    {
        // A width below 1280 plays on a 1280 x 960 screen and only the capture is scaled down, so
        // such a size must have the shape 4:3, as 960 x 720 has. A larger one, such as 1680 x 720,
        // is taken as it is.
        Screen.Size = width < 1280 ? new(1280, 960) : new(width, height);
        // Gives the windows time to lay themselves out for the new screen before the capture.
        game.Frames(2);
        return game.CaptureAndEnd(width, height);
    }
}
