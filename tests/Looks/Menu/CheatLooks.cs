/// <summary>What testers see.</summary>
static class CheatLooks
{
    [Look("cheats-menu")]
    static Headless Menu()
    {
        var game = MainMenuLooks.Start(stages: 11);
        Scenes.Find<CheatController>()!.SetCheat();
        game.Frames(40);
        return game;
    }

    [Look("cheats-things")]
    static Headless Things()
    {
        var game = Menu();
        // The window must be open before its cheat tab can be selected, and the sliders are sought
        // only after that. The frames between the steps give each one time to appear.
        Developer.Open("UI/Accessories");
        game.Frames(40);
        Scenes.Find<ControlUIAccessories>()!.tabCheat!.OnSelectTab();
        game.Frames(10);
        foreach (var slider in Scenes.FindAll<ItemCheatAccessory>()) slider.slider.Value = 0.4f;
        game.Frames(10);
        return game;
    }

    [Look("cheats-jewel")]
    static Headless Jewel()
    {
        var game = Menu();
        // One jewel is given first, since the next line takes the first of those owned and would
        // fail on an empty list.
        Ledger.AddResource(TypeResources.Accessory, 0, 1);
        SceneMainMenu.Instance.controlsUI.popupInventoryController!.Open(Ledger.GetItems(TypeResources.Accessory)[0]);
        game.Run(0.5);
        return game;
    }

    [Look("cheats-trick")]
    static Headless Trick()
    {
        var game = MainMenuLooks.Start(stages: 30);
        Scenes.Find<CheatController>()!.SetCheat();
        game.Load("gameplayTrickGameMode");
        game.Run(2);
        return game;
    }

    /// <summary>An eye whose beam is drawn, and others who come.</summary>
    [Look("cheats-reaches")]
    static Headless Reaches()
    {
        const int eye = 29;
        var game = CampaignStage.Enter(3, 6);
        // Reaches are switched on before the eye is there, so its beam is drawn from its first
        // attack on. Five seconds give it time to strike and others time to arrive.
        Commands.Run("ShowReaches");
        CampaignStage.Go(9);
        game.Run(1);
        ManagerSpawnEnemyBase.controls!.SpawnEnemy(eye, 1, false);
        game.Run(5);
        return game;
    }

    [Look("cheats-sheet")]
    static Headless PlainSheet()
    {
        var game = CampaignStage.Enter(0, 3);
        Commands.Run("ShowSheet");
        Commands.Run("PreviewAnimation attack_2");
        // A quarter of a second stops the animation on its way, not at its first pose.
        game.Run(0.25);
        return game;
    }

    [Look("cheats-power-up")]
    static Headless PowerUp()
    {
        var game = Menu();
        Commands.Run("LoadPowerUpVideo");
        game.Run(0.5);
        return game;
    }

    [Look("cheats-battle")]
    static Headless Battle()
    {
        var game = Headless.Start(1, PracticeGround.Sources);
        SceneLoadData.BringUpServices();
        // The test flag is set before the scene is loaded, so that the scene already finds it when
        // it starts. The cheat panel is looked up only after loading.
        Hub.isTest = true;
        game.Load(PracticeGround.Name);
        game.Run(1.5);
        Scenes.Find<CheatGamePlay>()!.OnClickCheatHealthPlayer();
        game.Run(0.3);
        return game;
    }

    /// <summary>Whoever fights, before a plain wall.</summary>
    [Look("cheats-clean")]
    static Image Clean()
    {
        // The look returns an image and not the game, so it must end the game itself.
        using var game = CampaignStage.Enter(0, 3);
        Hub.isTest = true;
        // The battle is loaded a second time, now with the test flag set.
        game.Load(nameof(NameScene.gameplayPVEMode));
        game.Run(3);
        CampaignStage.Go(8);
        // Waits until at least two enemies are there, for 30 seconds at most. The pattern also
        // holds out while there is no battle manager yet.
        game.RunUntil(static () => ManagerModeBase.Instance is { listEnemies.Count: > 1 }, 30);
        game.Run(1.5);
        // The same moment is taken with the display and without it, side by side. Only three
        // frames lie between, so the fighters have hardly moved.
        var before = game.Application.Told().Capture(960, 540);
        Scenes.Find<CheatGamePlay>()!.OnClickHideHUD();
        game.Frames(3);
        return Sheet.Of([before, game.Application.Told().Capture(960, 540)], 2);
    }
}
