/*
 * Follows the trick mode from the windows in the main menu, through wheels and fight, to the
 * result and the lucky wheel. Looks at a running battle begin with RunLook.Enter and then either
 * wait for signs on the battle, such as a text that is no longer empty, or set up a scene by hand.
 * Looks at the end share one path: gather loot, call GameOver, wait until the way back is open,
 * and close the popup. The wheel's outcomes build on that state. The measuring look plays whole
 * runs side by side and prints only numbers.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>A run through the trick rounds, from its request to what the lucky wheel leaves of it.</summary>
static class TrickLooks
{
    /// <summary>
    /// Used in two ways: it picks the loadout at index 29 for a run, and is the progress with which
    /// the main menu starts for the windows.
    /// </summary>
    const int Usual = 29;

    [Look("trick-request")]
    static Headless Request() => Window(TrickGame);

    [Look("trick-skip")]
    static Headless Skip() => Window(SkipTrickMode);

    /// <summary>The lever, both wheels, and the fight that they bring.</summary>
    [Look("trick-round")]
    static Image Round()
    {
        var game = RunLook.Enter(TypeMode.TrickMode, Usual);
        var battle = (ManagerTrickMode)ManagerModeBase.Instance;
        List<Image> taken = [];
        Take();
        // The wheels have no fixed length here, so each step waits for a sign: the lever's box is
        // gone, then the map's text is filled, then the reward's text, and last the fight's clock
        // is above zero. A short run after each lets the movement settle before the picture.
        game.RunUntil(() => !battle.boxSpinMap.IsActive, 20);
        game.Run(1.2);
        Take();
        game.Run(2.5);
        Take();
        game.RunUntil(() => battle.textMap.Text != "", 20);
        game.Run(0.3);
        Take();
        game.RunUntil(() => battle.textReward.Text != "", 20);
        game.Run(0.5);
        Take();
        game.RunUntil(() => battle.timeToFinish > 0, 20);
        // Six seconds into the fight, so that the last of the six pictures shows it in full swing.
        game.Run(6);
        Take();
        game.Dispose();
        return Sheet.Of(taken, 2);

        void Take() => taken.Add(game.Application.Told().Capture(960, 540));
    }

    /// <summary>The fox hits like a Puffling.</summary>
    [Look("trick-fierce")]
    static Headless Fierce()
    {
        const int fox = 9, puffling = 12;
        var game = RunLook.Enter(TypeMode.TrickMode, Usual);
        var battle = (ManagerTrickMode)ManagerModeBase.Instance;
        // The hero must not fight by himself here, or he might strike the two down before the
        // picture.
        battle.mController!.autoController.SetAutoPlayer(false);
        var spawner = battle.managerMapBase.SpawnPoint;
        // Exchanges the two ids in both directions, so the puffling takes on the fox's part as
        // well. It is set before the spawning, which looks it up.
        spawner.randomIdEnemy = new() { [fox] = puffling, [puffling] = fox };
        foreach (var kind in (int[])[puffling, fox]) spawner.SpawnEnemy(kind, 1, false);
        game.Run(2.2);
        return game;
    }

    /// <summary>All five drinks: as they lie, and as the hero takes one after the other.</summary>
    [Look("trick-drinks")]
    static Image Drinks()
    {
        using var game = RunLook.Enter(TypeMode.TrickMode, Usual);
        var (battle, loot) = (ManagerModeBase.Instance, (TrickLoot)ManagerModeBase.Instance.fieldLoot!);
        var hero = battle.mController!;
        hero.autoController.SetAutoPlayer(false);
        List<BonusInGame> drinks = [];
        // Drops come by luck, so it goes on until there are as many different drinks as the loot
        // knows. The limit of 1000 keeps a kind that does not turn up from holding it forever.
        for (var tries = 0; drinks.Count < loot.bonusInGames.Length && tries < 1000; tries++)
        {
            // The place depends on the drinks kept so far: 2, 2.9, 3.8 and so on to the right of
            // the hero. A repeated one is taken away and the next try uses the same place, so no
            // gaps appear.
            var drink = loot.DropBonus(hero.Object.ScenePlace + new Vector3(2 + 0.9f * drinks.Count, 1, -8), isSure: true)!;
            if (drinks.Exists(other => (other.typeBonus, other.isTrap) == (drink.typeBonus, drink.isTrap))) drink.Despawn();
            else drinks.Add(drink);
        }
        game.Run(0.7);
        // The first picture has all drinks on the ground; one more follows for each drink taken.
        // Five drinks give six pictures, two rows of three.
        List<Image> taken = [game.Application.Told().Capture(960, 540)];
        foreach (var drink in drinks)
        {
            // Brings the drink to the hero instead of moving him, so that he stays in the same
            // spot from picture to picture.
            drink.Object.ScenePlace = hero.transformPosAnim.ScenePlace + new Vector3(0.4f, 0.4f, 0);
            game.Run(0.3);
            taken.Add(game.Application.Told().Capture(960, 540));
        }
        return Sheet.Of(taken, 3);
    }

    /// <summary>He has chased somebody to the end of the field.</summary>
    [Look("trick-way-back")]
    static Headless WayBack()
    {
        var game = RunLook.Enter(TypeMode.TrickMode, Usual);
        var hero = ManagerModeBase.Instance.mController!;
        hero.autoController.SetAutoPlayer(false);
        // One unit short of the right gate, so he stands inside the field and at its very end.
        hero.SetPosition(hero.Object.ScenePlace with { X = ManagerStateCamera.Instance.posRightGate - 1 });
        game.Run(2);
        return game;
    }

    [Look("trick-wheels")]
    static Headless Wheels()
    {
        var game = RunLook.Enter(TypeMode.TrickMode, Usual);
        var battle = (ManagerTrickMode)ManagerModeBase.Instance;
        // A filled text means that the first wheel has come to rest, so the picture shows its
        // outcome.
        game.RunUntil(() => battle.textMap.Text != "", 30);
        game.Run(0.3);
        return game;
    }

    [Look("trick-result")]
    static Headless Result() => Ended(WithLoot);

    /// <summary>
    /// Gathers nothing, so the result is that of a run which ended without gains.
    /// </summary>
    [Look("trick-result-empty")]
    static Headless Empty() => Ended(_ => { });

    [Look("trick-luck")]
    static Headless Luck()
    {
        var game = Ended(WithLoot);
        ((ManagerTrickMode)ManagerModeBase.Instance).OpenSpin();
        game.Frames(60);
        return game;
    }

    /// <summary>
    /// The prize is granted first and the panel opened after it, since the panel shows what the
    /// wheel has left of the loot.
    /// </summary>
    [Look("trick-won")]
    static Headless Won() => AfterWheel(battle => battle.RewardSpin(3));

    [Look("trick-lost")]
    static Headless Lost() => AfterWheel(battle => battle.UnLuckySpin());

    /// <summary>How far heroes come, and what they bring home. Luck has much to say: each plays twelve runs.</summary>
    [Look("trick-measure")]
    static Image Measure()
    {
        foreach (var stage in (int[])[39, 59, 89])
        {
            // The twelve runs go on at the same time. Play reaches its battle through
            // ManagerModeBase.Instance, so this holds only while each run gets its own there. The
            // results may come back in any order, which does no harm: the rounds are sorted and
            // the rest is averaged.
            var runs = ParallelEnumerable.Range(0, 12).Select(luck => Play(stage, luck)).ToList();
            Console.WriteLine($"stage {stage + 1}: rounds {string.Join(' ', runs.Select(run => run.Round).Order())}, {runs.Average(run => run.Time):0} s, {runs.Average(run => run.Gold):0} gold");
        }
        return Image.White;
    }

    static (int Round, int Time, long Gold) Play(int stage, int luck)
    {
        using var game = RunLook.Enter(TypeMode.TrickMode, stage);
        // Draws and throws away as many random numbers as the run's own number. Runs that start
        // alike thus go on from different places in the sequence; run 0 takes it from the
        // beginning.
        for (var i = 0; i < luck; i++) RandNumber.Random01();
        var battle = (ManagerTrickMode)ManagerModeBase.Instance;
        // One step is one second, and a run is stopped after 2400 of them even if the hero still
        // stands. His round so far then counts as his result.
        for (var second = 0; !battle.canBackToMenu && second < 2400; second++) game.Run(1);
        return (battle.Round, battle.timeTrickMode, battle.goldEndGame);
    }

    static Headless AfterWheel(Action<ManagerTrickMode> says)
    {
        var game = Ended(WithLoot);
        says((ManagerTrickMode)ManagerModeBase.Instance);
        ((ControlUITrickMode)ControlUIModeBase.controls!).OpenPanelSpinReward();
        game.Frames(60);
        return game;
    }

    /// <summary>
    /// The same haul for result and wheel, so that their pictures can be compared. It must be added
    /// while the battle runs, because GameOver settles the account.
    /// </summary>
    static void WithLoot(ManagerTrickMode battle)
    {
        battle.AddValueResourcesCommon(TypeResourcesValue.Gold, 18421);
        battle.AddValueResourcesCommon(TypeResourcesValue.Soul, 6);
        battle.AddExpToPlayer(12310, true);
        battle.AddAccessory(TypeResources.Recipes, 3, 2);
        battle.AddAccessory(TypeResources.Materials, 4, 12);
        battle.AddAccessory(TypeResources.Materials, 9, 5);
    }

    /// <summary>
    /// The given action runs between entering and GameOver, the only time at which gains still
    /// count. Callers get the game back at the result, with the battle still in place for the
    /// wheel.
    /// </summary>
    static Headless Ended(Action<ManagerTrickMode> gathers)
    {
        var game = RunLook.Enter(TypeMode.TrickMode, Usual);
        var battle = (ManagerTrickMode)ManagerModeBase.Instance;
        gathers(battle);
        battle.GameOver(false);
        game.RunUntil(() => battle.canBackToMenu, 10);
        game.Frames(200);
        // After 200 frames a popup covers the result. It is closed, and 60 more frames let it
        // disappear.
        PopupManager.Instance.CloseCurrentPopup();
        game.Frames(60);
        return game;
    }

    static Headless Window(TypeWindowInMainMenu window)
    {
        var game = MainMenuLooks.Start(Usual);
        ModeManager.Instance.CurrentModePlay = TypeMode.TrickMode;
        var hero = Hub.currentDataPlayer!;
        (hero.skipRoundTrickMode, hero.skipGoldTrickMode, hero.skipExpTrickMode, hero.roundBestTrickMode, hero.countPlayTrickMode, hero.timePlayTrickMode) = (12, 18421, 12310, 14, 3, new(Clock.Local));
        // Opened only after the hero's records are filled in, as the window reads them when it
        // opens.
        Navigator.OpenPopupAndKeepParent(window);
        game.Frames(60);
        return game;
    }
}
