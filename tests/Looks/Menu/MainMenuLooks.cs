/*
 * Puts the main menu into many states and draws it, from a first visit to a hero who has won
 * everything. Start makes a fresh game, creates the hero, gives him his past victories and level,
 * and loads the menu; nearly every look begins there. Filled adds the buttons of all features, and
 * Shape changes the screen's proportions. State that is changed after Start shows reliably only
 * once the menu is loaded again, which is why several looks load it twice. Looks that compare
 * states end one game before they start the next and join the pictures on a sheet. Other looks use
 * Start and Shape as well.
 */
using Content;

/// <summary>The main menu as players meet it.</summary>
static class MainMenuLooks
{
    [Look("main-menu-new")]
    static Headless New() => Start();

    [Look("main-menu")]
    static Headless Usual() => Start(stages: 11);

    /// <summary>The sign that the server is asked stands beside the hero's plate.</summary>
    [Look("main-menu-asks")]
    static Headless Asks()
    {
        var game = Usual();
        ControlUIMainMenu.ShowLoadServer();
        game.Frames(20);
        return game;
    }

    /// <summary>At the first visit, after the first victory, the first land, and at level 30.</summary>
    [Look("main-menu-grows")]
    static Image Grows() => Sheet.Of([.. new[] { 0, 1, 15, 29 }.Select(stages => Start(stages).CaptureAndEnd(960, 540))], 2);

    /// <summary>Jewels have come.</summary>
    [Look("main-menu-comes")]
    static Image Comes()
    {
        // The new player has seen his menu once before the five victories are added. Loading it
        // again then shows what has newly come, in six pictures 0.2 seconds apart.
        using var game = Start();
        Past.Win(stages: 5);
        game.Load("mainMenu");
        List<Image> seen = [];
        for (var time = 0; time < 6; time++)
        {
            game.Run(0.2);
            seen.Add(game.Application.Told().Capture(960, 540));
        }
        return Sheet.Of(seen, 2);
    }

    [Look("main-menu-tall")]
    static Image Tall() => Shape(960);

    [Look("main-menu-wide")]
    static Image Wide() => Shape(1680);

    /// <summary>
    /// Differs from the closed menu only in the stages won, 11 against 1; the buttons are the same.
    /// </summary>
    [Look("main-menu-full")]
    static Headless Full() => Filled(11);

    /// <summary>All is there, and hardly anything open.</summary>
    [Look("main-menu-closed")]
    static Headless Closed() => Filled(1);

    /// <summary>A famous hero: long names and large numbers.</summary>
    [Look("main-menu-rich")]
    static Headless Rich()
    {
        // Stages, hero and name are given by position; the additional asset source supplies
        // further windows.
        var game = Start(60, 1, "Wolfgang Amadeu", more: new AllWindows());
        var (hub, ledger) = (Hub, Ledger);
        hub.currentDataPlayer!.rebirthLevel = 3;
        hub.HeroLv.UnlockAll = true;
        // Levels are set from zero, so 499 is read as level 500.
        hub.HeroLv.SetLevel(499);
        foreach (var currency in (TypeResourcesValue[])[TypeResourcesValue.Gold, TypeResourcesValue.Soul, TypeResourcesValue.Skip, TypeResourcesValue.Stamina])
            ledger.AddResource(TypeResources.Resources, (int)currency, 87_654_321, "look", "", isBuy: false);
        // Subtracts all but 88, so stamina stays a small number beside the huge ones.
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Stamina, ledger.GetResourceStamina - 88, "look", "");
        game.Frames(150);
        Controls.Tap(Controls.Confirm);
        game.Frames(40);
        // The pointer goes down and is not lifted, so the picture shows the press still held.
        game.Application.Input.PointerDown(Input.Mouse, 120, -230);
        game.Frames(8);
        return game;
    }

    /// <summary>No star is missing: a jewel waits for its materials, then a best time.</summary>
    [Look("main-menu-late")]
    static Image Late() => Sheet.Of([.. new[] { true, false }.Select(hasRecipe =>
    {
        var game = Start(90, 2, more: new AllWindows());
        Hub.HeroLv.UnlockAll = true;
        Hub.HeroLv.SetLevel(499);
        // The level last shown is counted from one, unlike the level set above. Were it lower than
        // the hero's, the menu would have a rise to report.
        Hub.currentDataPlayer!.lastLevelShow = 500;
        // Every stage is won on every difficulty with three stars. Fifteen stages make a land:
        // stage 47 is land 3, stage 2, and its time is 40 + 47 % 7 = 45. The times thus run from
        // 40 to 46 and are not all alike.
        foreach (var difficulty in UtilityGame.listTypeMap)
            for (var stage = 0; stage < 90; stage++)
                MapLevelManager.Instance.DoneLevelStateGame(difficulty, stage / 15, stage % 15, 3, 40 + stage % 7, 40 + stage % 7, 300, 60);
        // With the recipe the jewel is what is left to work for; without it a best time is.
        if (hasRecipe) Ledger.AddResource(TypeResources.Recipes, 21, 1, "look", "", isBuy: false);
        game.Load("mainMenu");
        game.Frames(90);
        return game.CaptureAndEnd(960, 540);
    })], 2);

    /// <summary>Why the signpost leads off the road: its thief has fallen, the next lamp is too hard, a lamp is shut, stars are missing.</summary>
    [Look("main-menu-road")]
    static Image Road() => Sheet.Of([.. new[] { (100, 30, 3), (80, 65, 3), (80, 5, 2), (50, 75, 2) }.Select(hero =>
    {
        // The hero's level, the number of hard stages won, and the stars he got. In the case (80,
        // 5, 2) only five hard stages are won, with two stars each.
        var (level, hard, stars) = hero;
        var game = Start(90, more: new AllWindows());
        Hub.HeroLv.SetLevel(level - 1);
        Hub.currentDataPlayer!.lastLevelShow = level;
        // One normal stage, the sixth of the first land, is given the same stars, so with 2 there
        // is a star to fetch on the normal road as well.
        MapLevelManager.Instance.GetDataStage(TypeLevelMap.Normal, 0, 5)!.star = stars;
        Past.Win(hard, TypeLevelMap.Hard, stars);
        // The signpost must be worked out from the changed stars and level, so the menu is loaded
        // again.
        game.Load("mainMenu");
        game.Frames(90);
        return game.CaptureAndEnd(960, 540);
    })], 2);

    [Look("satchel")]
    static Headless Satchel()
    {
        var game = Filled(40);
        Developer.Open("UI/Satchel");
        game.Frames(40);
        return game;
    }

    /// <summary>The line at its foot: keys for chests, then parcels, too.</summary>
    [Look("satchel-waits")]
    static Image SatchelWaits() => Sheet.Of([.. new[] { (TypeResources.KeyItem, 0), (TypeResources.ChestItem, 1) }.Select(static thing =>
    {
        using var game = Filled(40);
        // Twelve keys or twelve parcels are added before the satchel opens, so that it counts
        // them.
        Ledger.AddResource(thing.Item1, thing.Item2, 12);
        SceneMainMenu.Instance.controlsUI.controlPanelRight.OpenSatchel();
        game.Frames(40);
        // The game is made to await keys before the focus is moved, so that the tile is marked as
        // it is for somebody who plays with keys.
        game.AwaitKeys();
        Focus.GoTo(Scenes.Find<ControlUISatchel>()!.Object.AllBelow<SatchelTile>().Find(static tile => tile.window == TypeWindowInMainMenu.Accessories)!.Get<Button>()!);
        game.Frames(2);
        return game.Application.Told().Capture(1280, 720);
    })], 1);

    /// <summary>What the keys have opened from it, and the way back.</summary>
    [Look("satchel-and-back")]
    static Image SatchelAndBack()
    {
        using var game = Filled(40);
        SceneMainMenu.Instance.controlsUI.controlPanelRight.OpenSatchel();
        game.Frames(40);
        game.AwaitKeys();
        // The tile is found by the window it opens, not by its place, so the order of the tiles
        // may change.
        Focus.GoTo(Scenes.Find<ControlUISatchel>()!.Object.AllBelow<SatchelTile>().Find(tile => tile.window == TypeWindowInMainMenu.Costume)!.Get<Button>()!);
        Controls.Tap(Controls.Confirm);
        game.Frames(40);
        // The opened window is captured before Back is tapped, as it is gone afterwards. The
        // second picture should show the satchel again.
        var opened = game.Application.Told().Capture(1280, 720);
        Controls.Tap(Controls.Back);
        game.Frames(60);
        return Sheet.Of([opened, game.Application.Told().Capture(1280, 720)], 1);
    }

    /// <summary>Who presses a purse, or lacks what is in it.</summary>
    [Look("purse")]
    static Headless Purse()
    {
        var game = Start(11);
        SceneMainMenu.Instance.controlsUI.OpenNotificationLackResource(TypeTabShop.Stamina);
        game.Frames(40);
        return game;
    }

    [Look("purse-gold")]
    static Headless Gold()
    {
        var game = Start(11);
        // No action is passed along, as nobody presses anything in this look.
        SceneMainMenu.Instance.controlsUI.OpenPopupNotiNotEnoughGold(null);
        game.Frames(40);
        return game;
    }

    [Look("chances")]
    static Headless Chances()
    {
        var game = Start(11);
        Developer.Open("UI/PopupPercent");
        // The sample has long and short names and a half percent, to try the width of the rows.
        // The chances add up to 112.5, so they test the layout and not the arithmetic.
        SceneMainMenu.Instance.controlsUI.controlUIPopupPercent!.Init([new("Gold", 40), new("Skip Ticket", 25), new("Gems", 20), new("Potion of Attack", 10), new("A very rare and very shiny jewel", 4), new("The sun itself", 1), new("Nothing at all", 0.5f), new("Another try", 12)]);
        game.Frames(40);
        return game;
    }

    [Look("main-menu-keys")]
    static Headless Keys()
    {
        var game = Start(11);
        Controls.Tap(Controls.Down);
        game.Frames(30);
        return game;
    }

    /// <summary>How each hero greets whoever comes to the menu.</summary>
    [Look("main-menu-greeting")]
    static Image Greeting() => Sheet.Of([.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero => Start(11, hero, frames: 1).Strip(12, 0.05, 12, 240, 135))], 1);

    static Image Shape(int width) => Shape(Start(stages: 11), width);

    /// <summary>On a screen 720 high and so wide.</summary>
    public static Image Shape(Headless game, int width)
    {
        // The screen is never smaller than 1280 by 720; it only grows in one direction. A width of
        // 960 gives 1280 by 960, and 1680 gives 1680 by 720. The picture is then taken 720 high,
        // in the same proportions.
        Screen.Size = new(Math.Max(width, 1280), Math.Max(720, 1280 * 720 / width));
        game.Frames(2);
        return game.CaptureAndEnd(width, 720);
    }

    /// <summary>With every feature that may ever come.</summary>
    static Headless Filled(int stages)
    {
        var game = Start(stages, more: new AllWindows());
        var bar = SceneMainMenu.Instance.controlsUI.controlPanelRight;
        var hours = 1;
        foreach (var button in bar.buttons.Values)
        {
            button.Object.On = true;
            // Each timed button shows seven hours more than the last, 8, 15, 22 and so on, so that
            // their labels differ.
            if (button is ButtonWithNotificationAndTime timed) timed.ShowRemaining(TimeSpan.FromHours(hours += 7));
        }
        // The shelf is laid out after all buttons are switched on, since their number decides
        // their places.
        bar.shelf.LayOut();
        game.Frames(70);
        return game;
    }

    /// <summary>With so many stages behind him. His level, as players read it, follows them unless it is told.</summary>
    public static Headless Start(int stages = 0, int hero = 0, string name = "Alden Ashby", int frames = 90, int level = 0,
        params IAssetSource[] more)
    {
        // Additional sources come after the game's own content.
        var game = Headless.Start(1, [.. GameContent.Sources, .. more]);
        SceneLoadData.BringUpServices();
        // Videos, windows that open by themselves and the tutorial are all kept away, so that
        // nothing covers the menu.
        AdvertisementManager.Instance.Videos = new StandIns.QuietVideos();
        ControlUIMainMenu.HasOpenedByItself();
        TutorialUiManager.Instance.isTurnOffTutorial = true;
        var hub = Hub;
        // The hero is created and selected before anything is written to his data; the lines below
        // rely on a current player.
        hub.CreateHero(hero, name);
        hub.SelectPlayerStartGame(0);
        hub.dataAccount!.dataEventNewJourney.isAutoShow = false;
        Past.Win(stages);
        // Zero means that no level was told: 11 stages give level 12, which is stored as 11. The
        // level last shown is set to 12 too, so the menu has no rise to announce.
        if (level == 0) level = stages + 1;
        hub.HeroLv.SetLevel(level - 1);
        hub.currentDataPlayer!.lastLevelShow = level;
        game.Load("mainMenu");
        // The default of 90 frames lets the menu come to rest; the greeting asks for one frame, to
        // catch it from the beginning.
        game.Frames(frames);
        return game;
    }
}
