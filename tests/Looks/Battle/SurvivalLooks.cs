/*
 * Shows the survival mode in three stages: the windows that open before a run, the fight itself,
 * and what is left when it is over. The windows start from the main menu with the saved hero's
 * fields filled in first, because a window shows what it finds on opening. The fights go through
 * RunLook.Enter, which puts the hero in a running battle where he plays by himself. From there the
 * battle is left alone, ended by hand with fixed gains, or filled with monsters. One look only
 * measures, and writes its numbers to the console.
 */
using static Game.TypeWindowInMainMenu;

/// <summary>A survival run, from its request to its end.</summary>
static class SurvivalLooks
{
    [Look("survival-request")]
    static Headless Request() => Window(Survival);

    [Look("survival-request-new")]
    static Headless FirstRequest() => Window(Survival, hasRun: false);

    [Look("survival-skip")]
    static Headless Skip() => Window(SkipSurvival);

    /// <summary>The game was closed in the middle of a run.</summary>
    [Look("survival-interrupted")]
    static Headless Interrupted() => Interrupted([]);

    [Look("survival-interrupted-things")]
    static Headless InterruptedWithThings() => Interrupted([new(TypeResources.Recipes, 3, 2), new(TypeResources.Materials, 4, 12), new(TypeResources.Materials, 9, 5)]);

    /// <summary>
    /// Writes time, gold, souls, experience and things of a broken-off run into the saved hero,
    /// then loads the main menu. The load has to come last, since it is the arriving menu that
    /// finds the run.
    /// </summary>
    static Headless Interrupted(List<Item> things)
    {
        var game = MainMenuLooks.Start(14);
        var run = Hub.currentDataPlayer!;
        (run.exitSurTrickTimeOrRound, run.exitSurTrickGold, run.exitSurTrickSoul, run.exitSurTrickExp) = (425, 12480, 7, 8230);
        run.exitSurTrickItems = things;
        game.Load("mainMenu");
        game.Frames(90);
        return game;
    }

    /// <summary>Each minute of a run that the hero fights by himself, and its result.</summary>
    [Look("survival")]
    static Image Run()
    {
        var game = RunLook.Enter(TypeMode.SurvivalMode, 14);
        List<Image> taken = [];
        // Ends when the battle lets the hero go back to the menu, or after 1200 seconds at the
        // latest.
        for (var second = 0; !ManagerModeBase.Instance.canBackToMenu && second < 1200; second++)
        {
            // Takes a picture at seconds 8, 38, 68 and so on, two in each minute.
            if (second % 30 == 8) taken.Add(game.Application.Told().Capture(640, 360));
            game.Run(1);
        }
        game.Run(1);
        taken.Add(game.Application.Told().Capture(640, 360));
        game.Dispose();
        return Sheet.Of(taken, 4);
    }

    [Look("survival-result")]
    static Headless Result() => Result(isCarried: false);

    /// <summary>The run went on where an earlier one had ended.</summary>
    [Look("survival-result-skip")]
    static Headless AfterSkip() => Result(isCarried: true);

    static Headless Result(bool isCarried)
    {
        var game = RunLook.Enter(TypeMode.SurvivalMode, 14);
        var battle = (ManagerSurvivalMode)ManagerModeBase.Instance;
        battle.TotalTimePlay = 371;
        // What an earlier run had earned is carried in before this run's own gains are added, and
        // all of it before GameOver, so that the result can tell the two apart.
        if (isCarried) battle.spoils.Carry(12_000, 3_400);
        battle.AddValueResourcesCommon(TypeResourcesValue.Gold, 8421);
        battle.AddValueResourcesCommon(TypeResourcesValue.Soul, 3);
        battle.AddExpToPlayer(2310, true);
        battle.GameOver(false);
        game.RunUntil(() => battle.canBackToMenu, 10);
        game.Frames(60);
        return game;
    }

    /// <summary>So many that one more would end it.</summary>
    [Look("survival-full")]
    static Headless Full()
    {
        var game = RunLook.Enter(TypeMode.SurvivalMode, 14);
        var (battle, kinds) = ((ManagerSurvivalMode)ManagerModeBase.Instance, ObjectDataManager.Instance.listSurvivalEnemies);
        // Fills the field to one below the limit, going round through the kinds; with a limit of
        // 100 it stops at 99. Numbers 0, 30, 60 and so on are spawned with the flag set. The loop
        // ends only because each spawn raises the count.
        for (var i = 0; ManagerModeBase.Instance.CountEnemiesInMap < battle.enemyOverNumber - 1; i++) ManagerSpawnEnemyBase.controls!.SpawnEnemy(kinds[i % kinds.Count].id, 1, i % 30 == 0);
        // Raises the base and then fills him up to it, so that he outlives the crowd for the
        // seconds that follow.
        battle.mController!.stat.health.BaseValue = 1e9f;
        battle.mController.stat.SetFullHp();
        // Only now, because the loop above reads the true limit. With 1000 in its place, further
        // monsters cannot end the run before the picture.
        battle.enemyOverNumber = 1000;
        game.Run(5);
        return game;
    }

    /// <summary>How long heroes stand, and how many monsters they have around them, minute by minute.</summary>
    [Look("survival-measure")]
    static Image Measure()
    {
        // These count from zero; the printed line adds one, so 9 is reported as stage 10.
        foreach (var stage in (int[])[9, 14, 29, 44, 59, 89])
        {
            using var game = RunLook.Enter(TypeMode.SurvivalMode, stage);
            var battle = ManagerModeBase.Instance;
            List<string> minutes = [];
            var (alone, around, killed, most) = (0, 0, 0, 0);
            battle.When(EventID.KillEnemy, () => killed++);
            // Counts from 1, so that the first line is written after 60 full seconds. A run is cut
            // off before second 2400.
            for (var second = 1; !battle.canBackToMenu && second < 2400; second++)
            {
                game.Run(1);
                // Adds up one sample a second. Divided by 60 it gives the minute's average: a sum
                // of 900 is printed as 15.0.
                around += battle.CountEnemiesInMap;
                most = Math.Max(most, battle.CountEnemiesInMap);
                if (battle.CountEnemiesInMap == 0) alone++;
                // Only full minutes are written down; what happens in the last, broken one is left
                // out. The highest count is not reset with the others, as it stands for the whole
                // run.
                if (second % 60 != 0) continue;
                minutes.Add($"{killed}/{around / 60.0:0.0}/{alone}");
                (alone, around, killed) = (0, 0, 0);
            }
            Console.WriteLine($"stage {stage + 1}: level {battle.mController!.Level.Lv + 1}, {battle.TotalTimePlay} s, {battle.goldEndGame} gold, {battle.gemEndGame} souls, {most} monsters at most; a minute's kills/monsters around/seconds alone: {string.Join(" ", minutes)}");
        }
        // The findings are in the console; the picture is there only because a look has to return
        // something.
        return Image.White;
    }

    static Headless Window(TypeWindowInMainMenu window, bool hasRun = true)
    {
        var game = MainMenuLooks.Start(14);
        ModeManager.Instance.CurrentModePlay = TypeMode.SurvivalMode;
        var hero = Hub.currentDataPlayer!;
        // Without a run these fields stay as the menu's start left them, which is what the first
        // request shows. Both lines run before the window opens.
        if (hasRun) (hero.skipTime, hero.skipGold, hero.skipExp, hero.turnSurvivalWasPlay, hero.timeBestSurvival) = (371, 8421, 2310, 1, new(8, 4));
        if (hasRun) Ledger.AddResource(TypeResources.PowerUp, 0, 1, "look", "", isBuy: false);
        Navigator.OpenPopupAndKeepParent(window);
        game.Frames(60);
        return game;
    }
}
