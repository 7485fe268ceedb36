/*
 * Checks what a fight has cost once the program ends in the middle of it. A test starts a paid
 * fight, lets it run for a while, has ReturnKilled play the end of the program and the next start,
 * and then compares the purse. Purse and Spent put balances and counters into one string each, so
 * that a single comparison covers them together. A price that comes back must also leave quests
 * and achievements as they were.
 */
using static Game.TypeResourcesValue;

/// <summary>Whoever has paid for a fight gets to play it, or has all of it back at the next start, once.</summary>
public sealed class PaidFightTests : IDisposable
{
    /// <summary>
    /// Seconds of play. The first three lie below the ten after which a stage counts as had, and
    /// Played lies above.
    /// </summary>
    const float WhileLoading = 0.5f, JustBegun = 4, Played = 20;

    /// <summary>
    /// The test framework makes a new instance for each case, so each has its own player, ready
    /// before the constructor fills the purse.
    /// </summary>
    readonly Player player = Player.InMenu(level: 40);

    public PaidFightTests()
    {
        for (var stage = 0; stage < 15; stage++) MapLevelManager.Instance.DoneLevelStateGame(TypeLevelMap.Normal, 0, stage, 3, 60, 60, 0, 0);
        // Far more than the fights cost, so that none is refused for lack of money.
        foreach (var currency in (TypeResourcesValue[])[Soul, Skip, Stamina]) player.Put(currency, 10_000);
        player.Ledger.AddAllPowerUp(TypeMode.SurvivalMode, 1);
        player.Ledger.AddAllPowerUp(TypeMode.TrickMode, 1);
        (player.Hero.skipTime, player.Hero.skipRoundTrickMode) = (700, 20);
        PopupManager.Instance.CloseNotificationPopUp(true);
        player.Game.Run(1);
    }

    public void Dispose() => player.Dispose();

    /// <summary>All that fights cost: money, potions and turns.</summary>
    string Purse => string.Join(' ',
    [
        player.Has(Soul), player.Has(Skip), player.Has(Stamina), player.Device.TurnRaid[0], player.Hero.turnSurvivalWasPlay, player.Hero.TrickRunsToday,
        .. player.Hero.listDataPowerUpServival.Concat(player.Hero.listDataPowerUpTrickMode).Select(potion => potion.total),
    ]);

    /// <summary>What quests and achievements know of it.</summary>
    string Spent => string.Join(' ',
    [
        GameCounter.Instance.allTimeCounterData.spenedSoul,
        .. from quest in player.Hub.dataAccount!.questData.allQuestState
           where quest.Quest?.type is QuestType.UseSkip or QuestType.UseStamina
           select quest.value,
    ]);

    /// <summary>
    /// The language comes first, since the message is compared as text. The postscripts are taken,
    /// so a later call tells only of what is new.
    /// </summary>
    static string Told()
    {
        LanguageManager.Instance.InitLanguage();
        return PopupManager.Instance.TakePostscripts();
    }

    /// <summary>
    /// Six kinds of fight with four moments each make 24 cases.
    /// </summary>
    public static TheoryData<string, float> Killed =>
        [.. from fight in (string[])["a stage", "a raid", "survival", "survival from the last minute on", "tricks", "tricks from the last round on"]
            from seconds in (float[])[0, WhileLoading, JustBegun, Played]
            select (fight, seconds)];

    /// <summary>After ten seconds he has had it; a survival run not before it pays, and tricks not before a wheel turns.</summary>
    [Theory, MemberData(nameof(Killed))]
    public void A_price_without_a_fight_comes_back(string fight, float seconds)
    {
        // After 20 seconds a stage, a raid and a survival run in its last minute are had. Plain
        // survival and both trick runs still come back, as they haven't reached their own mark.
        var comesBack = seconds < Played || fight is "survival" or "tricks" or "tricks from the last round on";
        var (before, spent, counted) = (Purse, Spent, 0L);
        using var events = player.Ledger.Counted.Add(null, price => counted += price.Amount);
        var gone = 0L;
        using var purse = player.Ledger.Spent.Add(null, price => gone += price.Amount);
        PaidDeeds.All[fight](player);
        var paid = Purse;
        Assert.NotEqual(before, paid);
        player.Game.Run(seconds);
        // Spent reports a price at once, Counted only when the fight is had. So counted is still 0
        // for a price that will return, and otherwise equals the whole of it.
        Assert.Equal(comesBack ? 0 : gone, counted);
        // The second start must change nothing: no price returns twice, and the message comes only
        // once.
        for (var start = 0; start < 2; start++)
        {
            player.ReturnKilled();
            Assert.Equal(comesBack ? before : paid, Purse);
            if (comesBack) Assert.Equal(spent, Spent);
            else Assert.NotEqual(spent, Spent);
            Assert.Equal(start == 0 && comesBack, Told().Contains("You have this back: :"));
        }
    }

    /// <summary>From the same moment on the menu pays what it has brought. Until then it has taught him nothing, unless he leaves by himself.</summary>
    [Theory]
    [InlineData(59, false, true)]
    [InlineData(60, false, false)]
    [InlineData(59, true, false)]
    public void A_survival_run_comes_back_or_counts(int seconds, bool leaves, bool comesBack)
    {
        var (before, learned) = (Purse, player.Hero.Exp);
        PaidDeeds.All["survival"](player);
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerSurvivalMode { mController.isControl: true }, 10);
        // The autopilot plays, as nobody else steers the hero through the minute.
        ManagerModeBase.Instance.mController!.autoController.SetAutoPlayer(true);
        // Stops on the exact second, since 59 and 60 are the two sides of the bound.
        player.Game.RunUntil(() => ManagerModeBase.Instance.totalTimeInGame == seconds, 70);
        if (leaves) ManagerModeBase.Instance.BackMenu();
        player.ReturnKilled();
        Assert.Equal((comesBack, comesBack), (Purse == before, player.Hero.Exp == learned));
        Assert.Equal(seconds >= 60, player.Hero.exitSurTrickTimeOrRound > 0);
    }

    /// <summary>Else he could end the program until it draws what he likes.</summary>
    [Fact]
    public void A_trick_run_is_had_once_its_first_wheel_turns()
    {
        PaidDeeds.All["tricks"](player);
        player.Game.RunUntil(() => ManagerModeBase.Instance is ManagerTrickMode { mController.isControl: true }, 10);
        var (battle, paid) = ((ManagerTrickMode)ManagerModeBase.Instance, Purse);
        battle.boxSpinMap.setupSpin!();
        // The program ends as soon as the wheel moves, before its result is known. Purse was read
        // after the payment, so equal means that nothing came back.
        player.Game.RunUntil(() => battle.spinMap.spin.spinning, 5);
        player.ReturnKilled();
        Assert.Equal(paid, Purse);
    }

    /// <summary>The log tells of it, as of all that was paid.</summary>
    [Fact]
    public void So_does_the_price_of_the_same_stage_again()
    {
        List<string> log = [];
        player.Game.Application.Log.Output = log.Add;
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        var fight = new StageFight(player);
        // Read after the first start has been paid, so the price is that of the replay alone. It
        // is also all that returns: the first fight stays paid.
        var stamina = player.Has(Stamina);
        fight.Battle.ReplayGame();
        var price = stamina - player.Has(Stamina);
        Assert.Contains(log, line => line.StartsWith($"Info: Paid {price} Stamina for play_pve"));
        player.ReturnKilled();
        Assert.Equal(stamina, player.Has(Stamina));
    }

    /// <summary>He has seen whom he would meet, and gone.</summary>
    [Fact]
    public void Whoever_leaves_by_himself_has_had_his_fight()
    {
        var spent = Spent;
        PaidDeeds.All["a stage"](player);
        // Leaves once the battle has its controller, well before the ten seconds. Going by himself
        // makes it count all the same.
        player.Game.RunUntil(() => ManagerModeBase.Instance is { mController: not null }, 10);
        ManagerModeBase.Instance.BackMenu();
        player.Game.RunUntil(() => Scenes.Current == "mainMenu", 10);
        player.Game.Run(1);
        var paid = Purse;
        player.ReturnKilled();
        Assert.Equal(paid, Purse);
        Assert.NotEqual(spent, Spent);
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(Played, 100)]
    public void Gems_for_standing_up_come_back_if_the_hero_hardly_stood(float seconds, int price)
    {
        MapLevelManager.Instance.StartMapLevel(TypeLevelMap.Normal, 0, 0, []);
        var (fight, gems) = (new StageFight(player), player.Has(Soul));
        fight.Fall();
        player.Game.RunUntil(() => fight.Screen.controlUIContinue.IsOpened, 10);
        fight.Screen.controlUIContinue.OnClickGem();
        // 100 gems are gone at once in both cases. One second later they return and aren't counted
        // as spent, after 20 seconds they stay spent and are counted.
        Assert.Equal(gems - 100, player.Has(Soul));
        player.Game.Run(seconds);
        player.ReturnKilled();
        Assert.Equal((gems - price, price), (player.Has(Soul), GameCounter.Instance.allTimeCounterData.spenedSoul));
    }
}
