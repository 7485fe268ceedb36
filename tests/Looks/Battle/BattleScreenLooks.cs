/// <summary>The screen of a battle and its windows, on narrow, usual and wide screens.</summary>
static class BattleScreenLooks
{
    static readonly (int Width, int Height)[] Shapes = [(1280, 960), (1280, 720), (1680, 720)];

    /// <summary>
    /// The services come up before the scene is loaded, and 1.5 seconds pass for the battle to set
    /// up the screen that Over reads. The caller owns the game.
    /// </summary>
    static Headless Fight()
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        SceneLoadData.BringUpServices();
        game.Load(PracticeGround.Name);
        game.Run(1.5);
        return game;
    }

    /// <summary>
    /// Read anew at each use, since looks start games of their own; it is only of use once a battle
    /// of this mode is loaded.
    /// </summary>
    static ControlUIPVE Over => (ControlUIPVE)ControlUIModeBase.controls!;

    /// <summary>The same moment in all shapes, one below the other.</summary>
    static Image InAllShapes(Action show, double after = 0.8)
    {
        using var game = Fight();
        show();
        game.Run(after);
        // The action has run only once; each shape is set and gets two frames to lay itself out
        // before its picture, so neighbours are two frames apart. All pictures are taken before
        // the game is disposed.
        return Sheet.Of([.. Shapes.Select(shape =>
        {
            Screen.Size = new(shape.Width, shape.Height);
            game.Frames(2);
            return game.Application.Told().Capture(shape.Width, shape.Height);
        })], 1);
    }

    [Look("hud")]
    static Image Hud() => InAllShapes(() =>
    {
        var screen = Over;
        screen.txtTime.Object.Parent!.On = true;
        screen.SetTimeOverState(1, 17);
        screen.starsLeft!.Show(3, 85);
        // Comes 1.2 s in, and this look waits 1.6 s, so the picture is taken about 0.4 s after the
        // change from three stars to two.
        screen.After(1.2f, () => screen.starsLeft.Show(2, 45));
        ManagerModeBase.Instance.lengthSpawnPoint = 3;
        screen.controlCheckPoint.Init(2);
        screen.controlCheckPoint.SetPoint(1);
        screen.SetTextLevel(24, false);
        screen.SliderHpPlayer.Value = 0.7f;
        screen.SetValueEXPProcess(0.45f, false);
        screen.OnComboHited(27);
        screen.goNext.On = true;
        screen.ChangeWind(isLeft: true);
        screen.ShowWind(true);
    }, 1.6);

    [Look("hud-boss")]
    static Image Boss() => InAllShapes(() =>
    {
        // Takes the first enemy of the practice ground and marks it as a boss before ShowProcessHp
        // gets it; the list must not be empty.
        var boss = (EnemyController)ManagerModeBase.Instance.listEnemies[0];
        boss.isBoss = true;
        boss.healthsToCome = 3;
        Over.ShowProcessHp(boss);
        Over.processBossHp.sldBossHp.Value = 0.6f;
        Over.controlUIBonusIcon.SetExp(2);
        Over.controlUIBonusIcon.SetGold(3);
        Over.controlUIBonusIcon.SetPower([0, 3]);
        Over.OnOffBonusUI(TypeBonusInMap.Speed, true, false);
        Over.SetEventCoin(12);
        Over.autoIcons!.ActiveAuto();
        Hub.isActivedAutoSkill = true;
        foreach (var more in (SceneObject?[])[Over.autoIcons.btnAutoNextMap, Over.autoIcons.btnAutoRepeat, Over.timeAutoRemaining!.Object.Parent]) more!.On = true;
        Over.timeAutoRemaining.Text = "14m5s";
    });

    /// <summary>
    /// The pointer goes down and is not lifted, so it is still held when the pictures are taken.
    /// </summary>
    [Look("hud-touch")]
    static Image Touch() => InAllShapes(() => Application.Current.Input.PointerDown(5, 0, 100));

    [Look("hud-warnings")]
    static Image Warnings() => InAllShapes(() =>
    {
        Over.ShowWarning(new() { isBoss = true });
        Over.bloodHurt!.On = true;
    });

    [Look("pause")]
    static Image Pause() => InAllShapes(() => ManagerModeBase.Instance.PauseGame());

    [Look("revive")]
    static Image Revive() => InAllShapes(() =>
    {
        ManagerModeBase.Instance.TotalTimePlay = 150;
        Over.controlUIContinue.Open();
        Over.controlUIContinue.Init("", true, true, 200, 2, 3, isTimeOut: true);
    });

    [Look("trial-end")]
    static Image TrialEnd() => InAllShapes(() => Over.OpenFinishTutorialTryHero());

    [Look("ready-fight")]
    static Image ReadyFight()
    {
        // Needs several moments of one game, so it goes without InAllShapes, which shows only one.
        var game = Fight();
        Assets.Make("UI/GamePlay/ReadyFight", Over.Object)!.Get<ControlUIReadyFight>()!.PlayReadyFight();
        return game.Strip(8, 0.25, 4, 640, 360);
    }

    [Look("victory")]
    static Image Victory() => InAllShapes(() =>
    {
        // Player comes before End, because End fills and opens the dialog, and the hero has to be
        // in place by then.
        Player(level: 2);
        End(new(true, 2, 72, 61) { TooSlow = 12, Prize = (600, 120) }, materials: 3);
    }, 2);

    [Look("victory-rich")]
    static Image Rich() => InAllShapes(() =>
    {
        Player(level: 20);
        // The named argument stands in its own position, so the 67 and 7 after it fall into
        // recipes.
        End(new(true, 3, 61, 61), materials: 7, 67, 7);
        ((ControlUIPVEWinLose)Over.controlUIWinLose).StartCountAutoNext("wait_time_auto");
    }, 2);

    /// <summary>The bag of materials became full in this fight, or was before.</summary>
    [Look("result-bag-full")]
    static Image BagFull() => InAllShapes(() =>
    {
        Player(level: 20);
        // The free slots are gone before End hands out the materials.
        Hub.dataCreatePlayer!.slotInventoryUnlockFree = 0;
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 4, 3, 60, 60, 0, 0);
        End(new(true, 3, 61, 61), materials: 3);
    }, 2);

    /// <summary>He wants to fight on.</summary>
    [Look("again-bag-full")]
    static Headless AskedForRoom()
    {
        var game = CampaignStage.Enter(0, 0);
        Hub.dataCreatePlayer!.slotInventoryUnlockFree = 0;
        End(new(true, 3, 61, 61), materials: 3);
        // The result gets 90 frames before ReplayGame is called over it, and what follows gets 40
        // more.
        game.Frames(90);
        ManagerModeBase.Instance.ReplayGame();
        game.Frames(40);
        return game;
    }

    [Look("defeat-bag-full")]
    static Image NoRoom() => InAllShapes(() =>
    {
        Player(level: 20);
        Hub.dataCreatePlayer!.slotInventoryUnlockFree = 0;
        // Lost, with no materials and no recipes, so End adds no rewards.
        End(new(false, 0, 150, 72));
    }, 2);

    [Look("victory-poor")]
    static Image Poor() => InAllShapes(() =>
    {
        Player(level: 0);
        End(new(true, 1, 149, 61) { TooSlow = 44, Prize = (900, 180) });
    }, 2);

    [Look("defeat")]
    static Image Defeat() => InAllShapes(() =>
    {
        Player(level: 20);
        const int tusk = 6;
        MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, 4, 3, 60, 60, 0, 0);
        // The cause is noted before End opens the dialog; with no Harm in the scene this step is
        // skipped.
        Scenes.Find<Harm>()?.Blame(tusk, 1);
        End(new(false, 0, 150, 72));
    }, 2);

    [Look("result-on-one-panel")]
    static Headless OnePanel()
    {
        // Starts from the main menu and not from a battle, so the values are handed over one by
        // one before Open.
        var game = MainMenuLooks.Start(11);
        var result = Assets.Make("UI/GamePlay/DialogWinLose", SceneMainMenu.Instance.controlsUI.Object)!.Get<ControlUIDialogWinLose>()!;
        result.SetValueDialog(125, 371, 12_500, 900, 3, 1, 940, 7, 0.5f, 4, round: 12, bestRound: 14);
        result.SetValueIsWin(2);
        result.SetValueIsTimeOver(10);
        result.SetCanRevive(canReviveGem: true, canReviveVideo: true);
        result.Open();
        game.Frames(60);
        return game;
    }

    /// <summary>Whose gear and skills the result speaks of.</summary>
    static void Player(int level)
    {
        var hub = Hub;
        hub.isTryingHero = false;
        hub.CreateHero(0, "Alden");
        hub.SelectPlayerStartGame(0);
        hub.HeroLv.SetLevel(level);
        // Level 0 goes on to empty the purse: taking away as much as there is leaves no gold and
        // no souls. Higher levels keep what they have.
        if (level > 0) return;
        var ledger = Ledger;
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Gold, ledger.GetResourceGold, "look", "");
        ledger.SubResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, ledger.GetResourceSoul, "look", "");
    }

    /// <summary>
    /// Puts the outcome and the rewards into the battle first, then hands over the result and opens
    /// the dialog. Without recipes the array is empty, not null.
    /// </summary>
    static void End(DataWinLosePVE result, int materials = 0, params int[] recipes)
    {
        // The kind of game over is HealthOver even for a win; isWinGame tells the two apart.
        var battle = ManagerModeBase.Instance;
        (battle.isWinGame, battle.typeGameOver) = (result.isWin, TypeGameOver.HealthOver);
        if (result.isWin) battle.AddValueResourcesCommon(TypeResourcesValue.Gold, 513);
        if (result.isWin) (battle.bonusGold, battle.bonusEXP) = (300, 60);
        if (materials > 0) battle.AddValueResourcesCommon(TypeResourcesValue.Soul, 2);
        foreach (var recipe in recipes) battle.AddAccessory(TypeResources.Recipes, recipe, 1);
        // Material i is added with the amount i + 1: three materials give 1, 2 and 3 of the
        // numbers 0, 1 and 2.
        for (var i = 0; i < materials; i++) battle.AddAccessory(TypeResources.Materials, i, i + 1);
        // The chest comes only along with recipes, which Rich alone passes.
        if (recipes.Length > 0) battle.AddAccessory(TypeResources.ChestItem, 0, 1);
        Over.SetValueWinLose(result);
        Over.OpenWinLoseDialog();
    }
}
