/// <summary>Each step of the lessons in the first hour, as a newcomer reads it.</summary>
static class LessonLooks
{
    /// <summary>
    /// Counted in fights, not minutes: Follow plays this many in all when given it as its number of
    /// stages.
    /// </summary>
    const int Hour = 20;

    /// <summary>
    /// With one stage the loop in Follow does not run, so only the lessons around the first fight
    /// are met.
    /// </summary>
    [Look("lessons-road")]
    static Image Road() => Follow(1, "keys", "hero", "road", "next");

    /// <summary>The first result is there to be read.</summary>
    [Look("lesson-next")]
    static Image Next() => Follow(1, 1280, "next");

    /// <summary>
    /// The words pick steps by part of their name; the order of the pictures is that in which the
    /// lessons come up, not the order given here.
    /// </summary>
    [Look("lessons-menu")]
    static Image Menu() => Follow(Hour, "gear", "skills", "survival", "quests", "fame");

    [Look("lessons-jewels")]
    static Image Jewels() => Follow(Hour, "jewels", "wear");

    /// <summary>The first fight, for a mouse, a pad and a finger.</summary>
    [Look("lessons-hands")]
    static Image Hands() => Sheet.Of(
        [
            Fight(static input => input.PointerDown(Input.Mouse, 0, 0)),
            Fight(static input => input.ButtonDown("PadNorth")),
            Fight(static input => input.PointerDown(5, 0, 0)),
        ], 1);

    /// <summary>
    /// Plays up to the point where the lesson asks for a move to the left, then touches one device,
    /// so that the hint is drawn for it.
    /// </summary>
    static Image Fight(Action<Input> touch)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        game.Load(nameof(NameScene.loadingMenu));
        game.Run(1);
        // Replaces the bindings before any key is tapped, so the hint names known keys: A or
        // PadLeft for left, Escape or PadBack for back.
        game.Application.Input.Bindings = new("Horizontal- A PadLeft\nBack Escape PadBack");
        Controls.Tap(Controls.Confirm);
        Controls.Hold(Controls.Right);
        // Right is held until the lesson moves on to MoveLeft, with 20 as the limit of the wait.
        game.RunUntil(static () => TutorialUiManager.Instance is { isPlaying: true, enableActionName: InputHandler.MoveLeft }, 20);
        Controls.Release(Controls.Right);
        // Comes after the held key is released, so this device is the last one used when the
        // picture is taken.
        touch(game.Application.Input);
        game.Run(0.5);
        return game.Application.Told().Capture(960, 540);
    }

    [Look("lessons-shapes")]
    static Image Shapes()
    {
        (int Width, int Height)[] shapes = [(800, 620), (1580, 500), (1280, 720)];
        // Each shape gets a game of its own, from a narrow 800 by 620 to a wide 1580 by 500.
        return Sheet.Of([.. shapes.Select(static shape => InShape(shape.Width, shape.Height))], 1);
    }

    static Image InShape(int width, int height)
    {
        var game = MainMenuLooks.Start(2);
        TutorialUiManager.Instance.isTurnOffTutorial = false;
        // The screen is measured in the viewport's units, while the capture below takes the plain
        // width and height.
        Screen.Size = Viewport.In(width, height).Units;
        game.Run(2.5);
        return game.CaptureAndEnd(width, height);
    }

    /// <summary>Those that come in a window, and what the satchel may hold.</summary>
    [Look("lessons-windows")]
    static Image Windows() => Sheet.Of(
        [
            .. Steps(0, static menu => menu.controlRequestMap!.RequestSelectMap(TypeLevelMap.Normal, 0, 0)),
            .. Steps(2, static menu =>
            {
                var ledger = Ledger;
                // Adds the same accessory twice, one at a time, before the combine tab is opened.
                for (var i = 0; i < 2; i++) ledger.AddResource(TypeResources.Accessory, 0, 1, "look", "", isBuy: false);
                Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Accessories);
                menu.controlAccessory!.OnClickTabCombine();
            }),
            .. Steps(0, static _ => Hub.isNeedWatchAds = true),
            .. Steps(0, static menu => Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Shop)),
        ], 2);

    /// <summary>
    /// Opens something in a fresh menu and returns a picture of each step read until no lesson is
    /// left. The number of jewels only matters as zero or more: above zero, the first accessory
    /// place is filled.
    /// </summary>
    static List<Image> Steps(int jewels, Action<ControlUIMainMenu> open)
    {
        using var game = MainMenuLooks.Start(11, level: 12, more: new AllWindows());
        // Marks these lessons as already known before lessons are let on, so they do not mix with
        // the ones to be shown.
        foreach (var known in (string[])["gear", "quests", "fame", "skills", "jewels", "survival"]) Preferences.Set("lesson_" + known, 1);
        if (jewels > 0) Hub.GetCurrDataPlayerCreated().IdAccessory[0] = 99;
        TutorialUiManager.Instance.isTurnOffTutorial = false;
        var (newcomer, taken) = (new Newcomer(game), new List<Image>());
        // Registered before anything is opened; a later call would miss the first step.
        newcomer.Reads.Add(null, _ => taken.Add(game.Application.Told().Capture(960, 540)));
        open(SceneMainMenu.Instance.controlsUI);
        newcomer.UntilAlone();
        return taken;
    }

    /// <summary>Those that only a command starts: a round light, a finger to draw, a potion in the fight.</summary>
    [Look("lessons-testers")]
    static Image Testers() => Sheet.Of([.. InMenu(), .. InFight()], 2);

    /// <summary>
    /// Runs two lessons one after the other in the same menu. UntilAlone ends the first before the
    /// second is started, and both add to one list.
    /// </summary>
    static List<Image> InMenu()
    {
        using var game = MainMenuLooks.Start(11, level: 12, more: new AllWindows());
        var (newcomer, taken) = (new Newcomer(game), new List<Image>());
        newcomer.Reads.Add(null, _ => taken.Add(game.Application.Told().Capture(960, 540)));
        Commands.Run("ActiveTutorial collection");
        newcomer.UntilAlone();
        Navigator.OpenPopupOnly(TypeWindowInMainMenu.Survival);
        game.Run(1);
        Commands.Run("ActiveTutorial potions");
        newcomer.UntilAlone();
        return taken;
    }

    /// <summary>
    /// Being an iterator, it keeps its game alive between pictures and disposes it once the caller
    /// has read to the end, as the spread in Testers does.
    /// </summary>
    static IEnumerable<Image> InFight()
    {
        using var game = CampaignStage.Enter(0, 0);
        game.RunUntil(static () => ManagerModeBase.Instance.mController!.isControl, 10);
        Commands.Run("ActiveTutorial bonus");
        // Waits until the step is fully shown, at most 5, so that a touch does not meet a
        // half-shown one.
        game.RunUntil(static () => TutorialUiManager.Instance is { isPlaying: true, isShowComplete: true }, 5);
        Action<Input>[] touches = [static input => input.PointerDown(Input.Mouse, 0, 330), static input => input.ButtonDown("PadNorth"), static input => input.PointerDown(5, 0, 330)];
        // Mouse, pad and finger follow each other in one fight, giving three pictures of the same
        // step.
        foreach (var touch in touches)
        {
            touch(game.Application.Input);
            game.Run(0.3);
            yield return game.Application.Told().Capture(960, 540);
        }
    }

    /// <summary>
    /// Without a width the pictures are 960 by 540. A number as second argument selects the
    /// overload below instead, as Next does with 1280.
    /// </summary>
    static Image Follow(int stages, params string[] lessons) => Follow(stages, 960, lessons);

    static Image Follow(int stages, int width, params string[] lessons)
    {
        using var game = Headless.Start(1, [.. GameContent.Sources]);
        var (newcomer, taken) = (new Newcomer(game), new List<Image>());
        newcomer.Reads.Add(null, step =>
        {
            // A step counts if its name contains one of the words. The height follows from the
            // width: 1280 * 9 / 16 is 720.
            if (Array.Exists(lessons, step.Contains)) taken.Add(game.Application.Told().Capture(width, width * 9 / 16));
        });
        newcomer.Begin();
        newcomer.Fight();
        // The first fight is already done above, so starting at 1 makes the total equal to stages:
        // 20 gives 19 more rounds here.
        for (var stage = 1; stage < stages; stage++)
        {
            newcomer.LookIn();
            newcomer.SetOut();
            newcomer.Fight();
        }
        // A lone picture gets 1 instead of 2, so no empty place is left beside it.
        return Sheet.Of(taken, Math.Min(taken.Count, 2));
    }
}
