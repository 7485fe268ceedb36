/*
 * Plays the survival mode from its request window to its result, and checks the tables that decide
 * monsters and prizes. The tests of whole runs open the menu, press Fight and call Arrive, which
 * waits for the battle and lets the hero play himself; only then may Battle be used. Purse is read
 * before and after, so that a payment that is missing or made twice shows as a difference. The
 * tests of tables work on objects of their own, without a battle. The rest set the hero's counters
 * and open the request window anew, so that it shows them.
 */
using static Game.TypeLevelMap;
using static Game.TypeResourcesValue;

/// <summary>How long can you stand?</summary>
public class SurvivalTests
{
    const string Scene = nameof(NameScene.gameplayServivalMode);

    /// <summary>
    /// The cast holds only while the survival scene runs, so Arrive has to come before any use of
    /// it.
    /// </summary>
    static ManagerSurvivalMode Battle => (ManagerSurvivalMode)ManagerModeBase.Instance;
    static ControlRequestServival Request => Menu.controlRequestServival!;

    /// <summary>
    /// Reads the ledger at each call. A result kept in a variable holds the old amounts, which the
    /// comparisons of before and after rely on.
    /// </summary>
    static (long Gold, long Soul) Purse => (Ledger.GetResourceGold, Ledger.GetResourceSoul);

    static void Arrive(Player player)
    {
        // The scene alone is not enough: the hero must exist and be under control before the
        // autopilot can be switched on.
        player.Game.RunUntil(() => Scenes.Current == Scene && ManagerModeBase.Instance is { mController.isControl: true }, 10);
        Battle.mController!.autoController.SetAutoPlayer(true);
    }

    /// <summary>
    /// Returns once the battle may be left for the menu, which comes after the end of the run and
    /// its payment.
    /// </summary>
    static void End(Player player) => player.Game.RunUntil(() => Battle.canBackToMenu, 900);

    /// <summary>
    /// Takes away both ends of a run, the hero's death and the crowd of monsters, so that a test
    /// can wait for a certain second. Callers fill his health afterwards, to bring it up to the new
    /// base.
    /// </summary>
    static void MakeImmortal() => (Battle.mController!.stat.health.BaseValue, Battle.enemyOverNumber) = (1e9f, int.MaxValue);

    static ControlUISurvivalWinLose Result => (ControlUISurvivalWinLose)Battle.controlUI!.controlUIWinLose;

    [Fact]
    public void A_run_that_plays_itself_ends_and_pays_once()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        player.Game.Press("Fight");
        Arrive(player);
        var before = Purse;
        End(player);
        var (time, hero) = (Battle.TotalTimePlay, player.Hero);
        Assert.InRange(time, 20, 600);
        // Gold and souls must each grow by what the run collected plus the bonus for its time, no
        // more and no less.
        var after = (before.Gold + Battle.goldEndGame + Battle.bonusGold, before.Soul + Battle.gemEndGame + Battle.bonusSoul);
        Assert.Equal((after, true), (Purse, Battle.bonusGold >= 200));
        // The best time is kept in two parts and put together by ConvertSecond. A finished run
        // also sets the time a ticket may skip, and leaves no record of an interrupted run: that
        // one is 0.
        Assert.Equal((time, time, 0), (UtilityGame.ConvertSecond(hero.timeBestSurvival.X, hero.timeBestSurvival.Y), hero.skipTime, hero.exitSurTrickTimeOrRound));
        Assert.Equal(("A glorious end", "New best", WingWinLose.State.Win), (Result.lbTitle.Text, Result.best.Text, Result.wing.state));
        // The next run ends in the same second.
        DataSceneManager.Instance.bestTimeSurvival = time;
        // A time equal to the best is no new best, so the same window now shows the losing wing.
        Result.UpdateUI(new DataWinLoseSurvival(time, time));
        Assert.Equal(("Best", WingWinLose.State.Lose), (Result.best.Text, Result.wing.state));
        // A new level brings souls, too.
        Battle.GameOver(false);
        // Ending a run that is already over must change neither the gold nor the clock, even five
        // seconds later.
        player.Game.Run(5);
        Assert.Equal((after.Item1, time), (Purse.Gold, Battle.TotalTimePlay));
        // Replaying does not start a battle at once: it leads to the main menu with the survival
        // window open, and pays nothing more.
        Battle.ReplayGame();
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        player.Game.Run(1);
        Assert.Equal((after.Item1, TypeWindowInMainMenu.Survival), (Purse.Gold, Navigator.currentWindow));
    }

    [Fact]
    public void A_killed_run_is_paid_up_to_its_last_second_and_told_about_once()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        player.Game.Press("Fight");
        Arrive(player);
        MakeImmortal();
        Battle.mController!.stat.SetFullHp();
        // Waits for this very second, as the record and the text "2:10" below are both compared
        // with 130.
        player.Game.RunUntil(() => Battle.TotalTimePlay == 130, 140);
        // The gold noted with the hero is not in the purse yet; it is added only when the game
        // comes back after being killed.
        var (before, gold) = (Purse, player.Hero.exitSurTrickGold);
        Assert.Equal((130, true), (player.Hero.exitSurTrickTimeOrRound, gold > 0));
        player.ReturnKilled();
        LanguageManager.Instance.InitLanguage();
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        Assert.Equal((before.Gold + gold, TypeWindowInMainMenu.SurvivalExit, "2:10"), (Purse.Gold, Navigator.currentWindow, Scenes.Find<ControlUISurTrickExit>()!.txtTimeRound.Text));
        // The second return finds the same gold and no window, so the first one must have used up
        // the record.
        player.ReturnKilled();
        player.Game.Load("mainMenu");
        player.Game.Run(1);
        Assert.Equal((before.Gold + gold, TypeWindowInMainMenu.None), (Purse.Gold, Navigator.currentWindow));
    }

    [Fact]
    public void Who_has_enough_is_told_of_no_accident()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        player.Game.Press("Fight");
        Arrive(player);
        MakeImmortal();
        Battle.mController!.stat.SetFullHp();
        Battle.AddValueResourcesCommon(EventCoin, 7);
        player.Game.RunUntil(() => Battle.TotalTimePlay == 70, 80);
        // Paused before the sum is taken, so that no gold comes in between reading it and leaving.
        Battle.PauseGame();
        var whole = Purse.Gold + Battle.goldEndGame;
        Battle.controlUI!.AskToLeave();
        player.Game.Press("Yes");
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        player.Game.Run(1);
        var told = Scenes.Find<ControlUISurTrickExit>()!;
        // Leaving by choice uses the same window as a killed run, but under another title. 70
        // seconds read "1:10", and the 7 event coins arrive as well.
        Assert.Equal(("Enough for today", "1:10", whole, 7), (told.title.Text, told.txtTimeRound.Text, Purse.Gold, Ledger.GetResourceEventCoin));
    }

    [Fact]
    public void Too_many_monsters_end_it()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        player.Game.Press("Fight");
        Arrive(player);
        // Without the autopilot the hero does not thin out the monsters, so the count changes only
        // by what the test does.
        Battle.mController!.autoController.SetAutoPlayer(false);
        while (Battle.CountEnemiesInMap < Battle.enemyOverNumber - 1) Come();
        ((EnemyController)Battle.listEnemies[0]).OnDead();
        // With a limit of N, there were N - 1 and one died, so this one makes N - 1 again and the
        // run goes on. The next makes N and ends it. Were the dead still counted, the run would
        // already be over here.
        Come();
        Assert.False(Battle.isFinishGame);
        Come();
        Assert.Equal((true, TypeGameOver.EnemiesOver, Battle.enemyOverNumber), (Battle.isFinishGame, Battle.typeGameOver, Battle.CountEnemiesInMap));

        static void Come() => ManagerSpawnEnemyBase.controls!.SpawnEnemy(0, 1, false);
    }

    /// <summary>Monsters of a kind that first come after 10 seconds, then two every 5.</summary>
    [Theory]
    [InlineData(0, 9, 0, 1, 0)]
    [InlineData(0, 10, 1, 1, 0)]
    [InlineData(0, 30, 5, 1, 5)]
    [InlineData(0, 60, 11, 2, 10)]
    [InlineData(0, 900, 179, 9, 150)]
    [InlineData(95, 1, 1, 3, 15)]
    [InlineData(3, 6, 0, 1, 0)]
    [InlineData(3, 7, 1, 1, 0)]
    public void Monsters_come_and_grow_by_their_table(int skipped, int seconds, int turns, int level, int attack)
    {
        // The first turn comes at second 10, then one every 5: at 30 there were 10, 15, 20, 25 and
        // 30, which makes 5, and at 900 it is 890 / 5 + 1 = 179. Attack gains 5 for each full 30
        // seconds, so 150 at 900. The level is 1 from the start, still 1 at 30 and 2 at 60.
        var kind = new SurvivalEnemy { firstSpawn = 10, spawnFrequency = 5, timeIncreaseLevel = 30, levelIncrease = 1, timeIncreaseAtk = 30, atkIncrease = 5 };
        var monster = new EnemySurvivalData(0);
        // A ticket starts the run later. Skipping 3 seconds leaves 7 to wait for the first turn;
        // after skipping 95 the very next second brings one, and level and attack are those of
        // second 96.
        if (skipped > 0) monster.GoTo(kind, skipped);
        // Update is called once for each second and says whether a turn is due; the count is the
        // number of turns, not of monsters.
        var came = Enumerable.Range(0, seconds).Count(_ => monster.Update(kind, 1));
        Assert.Equal((turns, level, attack), (came, monster.level, monster.atk));
    }

    [Theory]
    [InlineData(0, 200, 1)]
    [InlineData(60, 200, 1)]
    [InlineData(119, 400, 2)]
    [InlineData(120, 600, 3)]
    [InlineData(600, 3800, 19)]
    [InlineData(601, 5000, 20)]
    public void Time_is_worth_its_prize(int time, int gold, int souls)
    {
        // Below minTime the least prize is paid. From there each full step adds one more: 119 has
        // one step, 200 + 200 = 400, and 120 has two, 600. At 600 there are 18, which gives 3800
        // and 19 souls. Only past maxTime, at 601, does the greatest prize replace the sum.
        var prize = new ServivalPrize { minTime = 60, minPrize = new(200, 1), stepTime = 30, stepPrize = new(200, 1), maxTime = 600, maxPrize = new(5000, 20) };
        Assert.Equal(new(gold, souls), prize.For(time));
    }

    /// <summary>The road of such a hero is a strong stage that players of his level fight, one each 75 seconds.</summary>
    [Theory]
    [InlineData(6, Normal, 3, 1)]
    [InlineData(10, Normal, 3, 9)]
    [InlineData(30, Normal, 5, 9)]
    [InlineData(60, Extreme, 1, 8)]
    [InlineData(100, Hard, 4, 4)]
    [InlineData(150, Extreme, 5, 6)]
    [InlineData(250, Hell, 6, 9)]
    [InlineData(400, Hell, 6, 14)]
    [InlineData(500, Hell, 6, 14)]
    public void It_pays_heroes_of_any_level_about_what_their_road_does(int level, TypeLevelMap difficulty, int land, int stage)
    {
        const double least = 0.35, most = 2.5;
        using var player = new Player();
        // Land and stage are counted from 1 in the rows and from 0 in the tables. The raw pay
        // belongs to one stage, and the factors raise it to the difficulty.
        var (road, factors) = (Journey.Pay(MapLevelManager.Instance.GetDataStageRaw(land - 1, stage - 1)), Journey.Factors(difficulty));
        var (seconds, run) = (Journey.Stands(level, 600), Journey.Survival(level, 600));
        // The time he stands, measured in stages of 75 seconds: 600 seconds are worth 8. The
        // decimal divisor keeps the fraction.
        var stages = seconds / 75.0;
        // What the run brings in the time of one stage, divided by what that stage pays. 1 means
        // that both pay the same.
        var (gold, experience) = (run.Gold / stages / road.Gold / factors.gold, run.Experience / stages / road.Experience / factors.exp);
        Assert.True(gold is > least and < most && experience is > least and < most, $"{gold:0.00} times the gold, {experience:0.00} times the experience");
    }

    [Fact]
    public void Each_run_of_a_day_costs_more_and_premium_players_buy_others()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        Assert.Equal(("3/3", "5", false), (Request.numberTurnRemaining.Text, Request.txtNumStatmina.Text, Request.btnSkipBattle.On));
        player.Hero.turnSurvivalWasPlay = 3;
        // 100 seconds would be enough to offer a ticket, so the button stays off below because no
        // turn is left.
        player.Hero.skipTime = 100;
        // The window has to be closed and opened again to show the changed counters.
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.SurvivalMode);
        Assert.Equal("0/3 turns, 20 stamina", $"{Request.numberTurnRemaining.Text} turns, {Request.txtNumStatmina.Text} stamina");
        Assert.False(Request.buttonPlay.On || Request.btnSkipBattle.On);
        var souls = Purse.Soul;
        Request.ClickBuyTurnSurvival();
        player.Game.Run(0.5);
        PopupManager.Instance.popupBuyTurn!.Buy();
        // A bought turn is one more of the same three, so 0/3 becomes 1/3, and it costs 50 souls.
        Assert.Equal(("1/3", true, souls - 50), (Request.numberTurnRemaining.Text, Request.buttonPlay.On, Purse.Soul));
        Request.ClickBuyTurnSurvival();
        Assert.Contains("members can buy one more turn", PopupManager.Instance.controlNotification.txtDes.Text);
        player.Game.Press("OK");
        // Nobody has more than the highest tier.
        GameCounter.Instance.LastPremiumUser = TypePremiumUser.BigBoss;
        // With 7 turns bought even the highest tier gets no more, so the message speaks of
        // tomorrow instead of membership.
        player.Hero.turnSurvivalBuy = 7;
        Request.ClickBuyTurnSurvival();
        Assert.Contains("Come back tomorrow", PopupManager.Instance.controlNotification.txtDes.Text);
        player.Game.Later(TimeSpan.FromDays(1));
        // The clock alone is not relied on: entering the day is what sets both counters back, the
        // played turns and the bought ones.
        Hub.managerFeatureMain.EnterDay();
        Assert.Equal((0, 0), (player.Hero.turnSurvivalWasPlay, player.Hero.turnSurvivalBuy));
    }

    /// <summary>Once the day's runs are used, their window says so, and sells more. Enter alone leads on to the raids, and after those to the trick rounds.</summary>
    [Theory]
    [InlineData(1, TypeWindowInMainMenu.PopupRaidInfo)]
    [InlineData(0, TypeWindowInMainMenu.TrickGame)]
    public void Behind_the_last_run_waits_another_mode(int raids, TypeWindowInMainMenu next)
    {
        using var player = Player.InMenu(60);
        player.Win(stages: 90);
        player.Hero.turnSurvivalWasPlay = SurvivalTurns.Free;
        // Every raid gets the same number of turns. With 1 left the way leads to the raids, with 0
        // it passes them by.
        for (var raid = 0; raid < 3; raid++) player.Device.TurnRaid[raid] = raids;
        // Tells the main menu which window to open when it loads, as after a run.
        SceneController.Instance.eventChangeScene = TypeEventScene.OpenSurvival;
        player.Game.Load("mainMenu");
        Assert.Equal(TypeWindowInMainMenu.Survival, Navigator.currentWindow);
        player.Game.Keys("! !");
        Assert.Equal(next, Navigator.currentWindow);
    }

    /// <summary>It opened the sale of turns, and counted them up there for good.</summary>
    [Fact]
    public void Enter_leads_back_once_the_runs_of_the_day_are_used()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        player.Hero.turnSurvivalWasPlay = SurvivalTurns.Free;
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.SurvivalMode);
        player.Game.Keys("!");
        player.Game.Run(0.5);
        // The request is closed and no popup stands in its place, so Enter has not opened the
        // sale.
        Assert.Equal((true, false), (PopupManager.Instance.IsAllPopupClose(), Request.IsOpened));
    }

    /// <summary>Within the first minute nothing was won.</summary>
    [Theory]
    [InlineData(60, false)]
    [InlineData(61, true)]
    public void A_ticket_is_sold_only_where_it_skips_something(int fallenAfter, bool sold)
    {
        // The limit lies between the two rows: a run that fell at 60 seconds offers no ticket, one
        // at 61 does.
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        player.Hero.skipTime = fallenAfter;
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.SurvivalMode);
        Assert.Equal(sold, Request.btnSkipBattle.On);
    }

    [Fact]
    public void A_ticket_leads_on_from_the_end_of_the_last_run()
    {
        using var player = BeforeRun.InMenu(TypeMode.SurvivalMode);
        // A day ends behind the open window: what the ticket's window asks is what the run takes.
        player.Hero.turnSurvivalWasPlay = 2;
        Navigator.CloseToNonePopup();
        player.OpenRequest(TypeMode.SurvivalMode);
        // The window below was opened with two runs played, and now none are. The ticket must take
        // the price of a first run, 5 stamina, and leave the counter at 1.
        player.Hero.turnSurvivalWasPlay = 0;
        player.Hero.skipTime = 601;
        player.Hero.skipGold = 900;
        player.Hero.skipExp = 50;
        Navigator.OpenPopupAndCloseParent(TypeWindowInMainMenu.SkipSurvival);
        player.Game.Run(0.5);
        var (tickets, stamina) = (player.Ledger.GetResourceSkip, player.Ledger.GetResourceStamina);
        Scenes.Find<ControlUISkipSurvival>()!.OnClickSkip();
        Assert.Equal((tickets - 2, stamina - 5, 1), (player.Ledger.GetResourceSkip, player.Ledger.GetResourceStamina, player.Hero.turnSurvivalWasPlay));
        Arrive(player);
        // The skipped part counts as played: its gold is already in the run, and the clock begins
        // at 601. The few seconds allowed below pass while the battle starts.
        Assert.Equal(900, Battle.goldEndGame);
        Assert.InRange(Battle.TotalTimePlay, 601, 605);
        // The monsters must have been moved on with the clock, or the hero would meet those of the
        // first second.
        Assert.All(Battle.listEnemiesData, monster => Assert.True(monster.level > 5 && monster.atk > 50));

        // Who gives up at once has earned nothing.
        var before = (Purse, player.Hub.HeroLv.ExpCurrent);
        Battle.GameOver(false);
        End(player);
        // The 900 gold of the skipped part is not paid out, no bonus is added, and the amounts for
        // the next ticket stay as they were.
        Assert.Equal((before, 900, 50, 0), ((Purse, player.Hub.HeroLv.ExpCurrent), player.Hero.skipGold, player.Hero.skipExp, Battle.bonusGold));
    }
}
