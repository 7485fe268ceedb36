/// <summary>What a hero wears, and the windows where he gets it.</summary>
static class GearLooks
{
    [Look("gear")]
    static Headless Usual() => Open(TypeWindowInMainMenu.Update);

    /// <summary>
    /// Level 0 leaves the gear alone: Open fills in its usual levels only above level 0, so here
    /// the list stays empty and no piece is touched. The hero himself starts at level 1.
    /// </summary>
    [Look("gear-new")]
    static Headless New() => Open(TypeWindowInMainMenu.Update, level: 0);

    /// <summary>All of it at its end.</summary>
    [Look("gear-full")]
    static Headless Full() => Open(TypeWindowInMainMenu.Update, level: 499, gear: [499, 499, 499, 498]);

    /// <summary>What the hero shows of his gear.</summary>
    [Look("gear-worn")]
    static Headless Worn() => Open(TypeWindowInMainMenu.Update, level: 60, gear: [59, 39, 50, 30]);

    /// <summary>The moment after the press.</summary>
    /// <summary>While the hero still shines.</summary>
    [Look("gear-bought")]
    static Image Bought()
    {
        // The picture is taken inside the method, so the game can be disposed of here. Looks that
        // return a Headless hand over the running game instead.
        using var game = Open(TypeWindowInMainMenu.Update);
        Controls.Tap(Controls.Confirm);
        // Only a few frames may pass, since the shine right after the press is what the picture is
        // for.
        game.Frames(6);
        return game.Capture();
    }

    /// <summary>The shown level 15 also looks new.</summary>
    [Look("gear-new-piece")]
    static Headless NewPiece() => NewPiece(0);

    /// <summary>
    /// CaptureAndEnd finishes one hero's game before Select starts the next. That matters because
    /// NewPiece reaches the window through the shared Menu and not through the game it has started.
    /// </summary>
    [Look("gear-new-pieces")]
    static Image NewPieces() =>
        Sheet.Of([.. Enumerable.Range(0, UtilityGame.MAX_HERO).Select(hero => NewPiece(hero).CaptureAndEnd(640, 360))], 3);

    /// <summary>
    /// The first piece starts at 13 and the other three at 15, so the press on row 0 upgrades the
    /// one that lags behind. The gold for it comes from Open.
    /// </summary>
    static Headless NewPiece(int hero)
    {
        var game = Open(TypeWindowInMainMenu.Update, 20, hero, 13, 15, 15, 15);
        Menu.controlUpgradeEquipment!.rows[0].ClickButtonGold();
        game.Run(0.6);
        return game;
    }

    [Look("gear-many")]
    static Headless Many()
    {
        var game = Open(TypeWindowInMainMenu.Update);
        var gear = Menu.controlUpgradeEquipment!;
        gear.rows[0].ClickButtonFastUpdate();
        for (var step = 0; step < 2; step++) Controls.Tap(Controls.Right);
        game.Frames(30);
        return game;
    }

    [Look("costumes")]
    static Headless Costumes() => Open(TypeWindowInMainMenu.Costume);

    [Look("costumes-own")]
    static Headless Own() => Page(ControlCostume.Wardrobe);

    [Look("costumes-all")]
    static Headless All() => Page(ControlCostume.Collection);

    [Look("costumes-looks")]
    static Headless Looks() => Page(ControlCostume.Looks);

    /// <summary>On a machine whose player may choose his keys.</summary>
    [Look("settings")]
    static Headless Settings()
    {
        var game = Open(TypeWindowInMainMenu.Setting);
        // A fixed folder gives the same note on whatever machine draws the picture. It is written
        // after Open, because the note can be found only once the window is there.
        var folder = Names.AsWritten("C:\\Users\\Alden Ashby\\AppData\\Local\\Duskroad");
        Menu.controlUISetting!.Object.Below<KeyChoice>()!.note.Text = Localize.Text("keys_choose", folder);
        game.Frames(2);
        return game;
    }

    /// <summary>The server has locked gift codes.</summary>
    [Look("settings-locked")]
    static Headless Locked()
    {
        var game = Open(TypeWindowInMainMenu.Setting);
        // The lock is set while the window is already open, so the window is closed and opened
        // again to be built under the lock. The frames after each step let it finish before the
        // next.
        UtilityGame.lockIos = UtilityGame.TRUE;
        Navigator.CloseToNonePopup();
        game.Frames(40);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.Setting);
        game.Frames(40);
        return game;
    }

    /// <summary>
    /// K already belongs to Dash in the bindings set here, so the picture shows the answer to a key
    /// that is in use. The bindings must be in place before K goes down.
    /// </summary>
    [Look("settings-key")]
    static Headless TakenKey()
    {
        var game = Settings();
        game.Application.Input.Bindings = new("Attack J\nJump Space\nDash K");
        // The tap picks the entry to change; only after it does the key press count as a choice
        // for that entry.
        game.Tap(Menu.controlUISetting!.Object.Below<KeyChoice>()!.keys[2].Get<Widget>()!);
        game.Application.Input.KeyDown("K");
        game.Frames(20);
        return game;
    }

    [Look("credits")]
    static Headless Credits() => Open(TypeWindowInMainMenu.Credit);

    [Look("record")]
    static Headless Record() => Open(TypeWindowInMainMenu.PersonalRecord);

    [Look("record-turns")]
    static Image Turns()
    {
        // No window is opened at first, so that the counters can be written before the record
        // window reads them.
        var game = Open(TypeWindowInMainMenu.None);
        var done = GameCounter.Instance.allTimeCounterData;
        (done.joinedBattesArena, done.winPVPBattleCount, done.highestWinstreak) = (17, 12, 4);
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.PersonalRecord);
        game.Run(1);
        // The page starts to turn here, and the strip follows at once to catch the movement in
        // eight pictures, 0.04 seconds apart.
        Scenes.Find<ControlPersonalRecord>()!.Next();
        return game.Strip(8, 0.04);
    }

    /// <summary>The new hero's light takes the picture.</summary>
    [Look("rebirth-begins")]
    static Image Begins()
    {
        var game = Reborn(0);
        Hub.isTest = true;
        Scenes.Find<ControlUIRebirth>()!.Rebirth();
        game.Run(0.5);
        // The question is answered by keys here, with two frames between the step to the right and
        // the confirmation, so that the step has taken effect. InTheSun calls ClickBtnYes instead.
        game.AwaitKeys();
        Controls.Tap(Controls.Right);
        game.Frames(2);
        Controls.Tap(Controls.Confirm);
        return game.Strip(12, 0.07);
    }

    /// <summary>He stands in the sun.</summary>
    [Look("reborn")]
    static Headless InTheSun()
    {
        var game = Reborn(0);
        Hub.isTest = true;
        Scenes.Find<ControlUIRebirth>()!.Rebirth();
        game.Run(0.5);
        PopupManager.Instance.controlNotification.ClickBtnYes();
        // Three seconds lead well past what Begins shows, whose strip covers about 12 * 0.07 =
        // 0.84 seconds after the answer.
        game.Run(3);
        return game;
    }

    [Look("rebirth")]
    static Headless Rebirth() => Reborn(0);

    /// <summary>
    /// The same window as in Reborn, but with the usual level 11 and usual gear instead of 499
    /// throughout.
    /// </summary>
    [Look("rebirth-early")]
    static Headless RebirthEarly() => Open(TypeWindowInMainMenu.Rebirth);

    [Look("rebirth-again")]
    static Headless RebirthAgain() => Reborn(2);

    [Look("rebirth-last")]
    static Headless RebirthLast() => Reborn(5);

    /// <summary>
    /// Opens the rebirth window for a hero with level and gear at 499 who has been reborn the given
    /// number of times; 0 is his first rebirth.
    /// </summary>
    static Headless Reborn(int times)
    {
        var game = Open(TypeWindowInMainMenu.Rebirth, level: 499, gear: [499, 499, 499, 499]);
        Hub.currentDataPlayer!.rebirthLevel = times;
        // The window was opened before the count was written, so Init must run again for it to
        // take up the new count.
        Navigator.GetPanelControl<ControlUIRebirth>(TypeWindowInMainMenu.Rebirth)!.Init();
        game.Run(0.5);
        return game;
    }

    /// <summary>
    /// Shows one tab of the costume window, named by a constant of ControlCostume. Hero 0 owns
    /// skins 1 and 5 and hero 2 owns skin 3, so owned and missing costumes both appear.
    /// </summary>
    static Headless Page(string name)
    {
        var game = Open(TypeWindowInMainMenu.Costume);
        foreach (var (hero, skin) in ((int, int)[])[(0, 1), (0, 5), (2, 3)]) Hub.SetSkinOwned(hero, skin);
        var window = Menu.controlUICostum!;
        // The skins were given after the window had opened; without this refresh it would still
        // show the old ownership. The tab is changed afterwards.
        window.UpdateInfo();
        window.currentTabSelect.Send(name);
        game.Run(0.5);
        return game;
    }

    [Look("costume")]
    static Headless Preview()
    {
        var game = Open(TypeWindowInMainMenu.Costume);
        Menu.controlUICostum!.store.content.Object.Children[0].Get<CostumeCard>()!.Select();
        game.Run(1);
        return game;
    }

    [Look("gear-tall")]
    static Image Tall() => MainMenuLooks.Shape(Many(), 960);

    [Look("gear-wide")]
    static Image Wide() => MainMenuLooks.Shape(Many(), 1680);

    [Look("costumes-tall")]
    static Image CostumesTall() => MainMenuLooks.Shape(All(), 960);

    [Look("costumes-wide")]
    static Image CostumesWide() => MainMenuLooks.Shape(All(), 1680);

    [Look("rebirth-tall")]
    static Image RebirthTall() => MainMenuLooks.Shape(Rebirth(), 960);

    [Look("settings-wide")]
    static Image SettingsWide() => MainMenuLooks.Shape(Settings(), 1680);

    /// <summary>
    /// Starts the main menu, prepares the hero and opens one window on him. The level counts from 0
    /// while Start gets one more, so the default 11 becomes 12 and 499 becomes 500. Gear and gold
    /// are set before the window opens, so that it finds them when it is filled.
    /// </summary>
    static Headless Open(TypeWindowInMainMenu window, int level = 11, int hero = 0, params int[] gear)
    {
        var game = MainMenuLooks.Start(stages: 11, hero, level: level + 1);
        if (gear.Length == 0 && level > 0) gear = [5, 10, 15, 5];
        // Zip stops at the shorter side: pieces without a number keep the level they started with,
        // and surplus numbers are ignored. The numbers follow the order of the dictionary's
        // values.
        foreach (var (item, reached) in MainMenuController.Instance.EquipmentStatDict.Values.Zip(gear)) item.LevelEquip.SetLevel(reached);
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, 128400);
        Navigator.OpenPopupAndCloseParent(window);
        game.Run(1);
        return game;
    }
}
