using static Game.TypeResourcesValue;

/// <summary>One start with a wrong date, and all is as if there had been none: nothing is lost, and nothing comes twice.</summary>
public sealed class WrongClockTests : IDisposable
{
    readonly Player player = Player.InMenu();

    public void Dispose() => player.Dispose();

    static DataAccount Account => Hub.dataAccount!;

    void Start(TimeSpan later)
    {
        player.Game.Frames(1);
        player.Game.Later(later);
        player.Enter(killed: true);
    }

    /// <summary>He looks around, and sets his clock right.</summary>
    void StartWrong(TimeSpan by)
    {
        Start(by);
        Start(TimeSpan.FromMinutes(30) - by);
    }

    /// <summary>Every evening he takes the gift and fights all raids. On the second one the clock is wrong for a moment.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(5)]
    [InlineData(365)]
    [InlineData(-3)]
    [InlineData(-9000)]
    public void Each_day_comes_once(int wrong)
    {
        List<(bool, int)> days = [];
        for (var day = 0; day < 8; day++)
        {
            if (day > 0) Start(TimeSpan.FromDays(1) - (day == 2 ? TimeSpan.FromMinutes(30) : default));
            Live();
            if (day != 1) continue;
            StartWrong(TimeSpan.FromDays(wrong));
            Assert.Equal((true, 0), (player.Hub.IsCollectedDailyReward(), player.Device.TurnRaid[0]));
        }
        Assert.All(days, static day => Assert.Equal((true, UtilityGame.FreeTurnRaid), day));

        void Live()
        {
            days.Add((!player.Hub.IsCollectedDailyReward(), player.Device.TurnRaid[0]));
            player.Hub.ClampDailyReward();
            player.Device.TurnRaid[0] = 0;
        }
    }

    /// <summary>What he takes on a day to come is taken when that day comes.</summary>
    [Fact]
    public void A_day_that_began_too_early_goes_on()
    {
        player.Hub.ClampDailyReward();
        Start(TimeSpan.FromDays(2));
        player.Hub.ClampDailyReward();
        player.Device.TurnRaid[0] = 1;
        Start(TimeSpan.FromDays(-1));
        Assert.Equal((false, UtilityGame.FreeTurnRaid), (player.Hub.IsCollectedDailyReward(), player.Device.TurnRaid[0]));
        Start(TimeSpan.FromDays(1));
        Assert.Equal((true, 1), (player.Hub.IsCollectedDailyReward(), player.Device.TurnRaid[0]));
    }

    /// <summary>The first is free, and each further one costs more gems.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(-1)]
    public void Trick_runs_of_a_day_stay_counted(int wrong)
    {
        for (var day = 0; day < 4; day++) Start(TimeSpan.FromDays(1));
        player.Hub.UpdatePlayTrickMode(2);
        StartWrong(TimeSpan.FromDays(wrong));
        Assert.Equal(2, player.Hero.TrickRunsToday);
        Start(TimeSpan.FromDays(1));
        Assert.Equal(0, player.Hero.TrickRunsToday);
    }

    public static TheoryData<LimitedEventType> Guests => [.. new LimitedEvents().All.Select(static row => row.Kind)];

    /// <summary>Many deeds, and all prizes taken. Then the clock shows the next visit, next year, next month, or half a year ago.</summary>
    [Theory]
    [MemberData(nameof(Guests))]
    public void A_guest_remembers_everything(LimitedEventType guest)
    {
        var week = Visitors.WeekOf(guest);
        for (var day = 1; day <= 7 && !Row().IsOn; day++) player.GoTo(week, day);
        Assert.True(Row().IsOn);
        // By then all pots have cooked.
        if (guest == LimitedEventType.EventDynamic) player.GoTo(week, 7, 21);
        Hub.managerFeatureMain.AddSpendMoney(30);
        Hub.managerFeatureMain.AddSpendMoneyEventNoRestore(30);
        foreach (var mode in Enum.GetValues<TypeMode>()) Hub.managerFeatureMain.PlayGame(mode, 40);
        foreach (var deed in Enum.GetValues<QuestType>()) QuestManager.AddValueToQuest(deed, 40, 0);
        if (Row().Money() is { } money) player.Put((TypeResourcesValue)money.id, 40);
        player.Game.Run(0.5);
        _ = Row().TakeRest().Count();
        player.Hub.questManager!.EndDay();
        var before = Now();
        foreach (var wrong in (int[])[7 * (Visitors.WeekOf(guest, turn: 1) - week), 365, 31, -200])
        {
            StartWrong(TimeSpan.FromDays(wrong));
            Assert.Equal((wrong, before), (wrong, Now()));
        }

        LiveEvent Row() => LimitedEvents.Now.All.Single(row => row.Kind == guest);

        string Now() =>
            $"{Row().TakeRest().Count()} {(Row().Money() is { } money ? player.Has((TypeResourcesValue)money.id) : 0)} {Records.Write(Row().Record(Account))}";
    }

    /// <summary>Also when it shows the wrong date at each start.</summary>
    [Theory]
    [InlineData(-7)]
    [InlineData(-9000)]
    [InlineData(31)]
    [InlineData(365)]
    public void Pocket_money_comes_on_Mondays(int wrong)
    {
        Start(TimeSpan.FromDays(14));
        var cents = Account.pocketMoney.cents;
        for (var week = 0; week < 6; week++)
        {
            for (var start = 0; start < 5; start++)
            {
                StartWrong(TimeSpan.FromDays(wrong));
                Assert.Equal(cents + week * PocketMoney.EachMonday, Account.pocketMoney.cents);
            }
            Start(TimeSpan.FromDays(7) - 5 * TimeSpan.FromMinutes(30));
        }
    }

    /// <summary>What he buys with the money of Mondays to come, he has bought with it.</summary>
    [Fact]
    public void Money_that_came_too_early_is_spent_once()
    {
        Start(TimeSpan.FromDays(28));
        Account.pocketMoney.Pay(1300);
        Start(TimeSpan.FromDays(-28));
        Assert.Equal(0, Account.pocketMoney.cents);
        for (var week = 0; week < 5; week++) Start(TimeSpan.FromDays(7));
        Assert.Equal(200, Account.pocketMoney.cents);
    }

    /// <summary>The window greets who was away, not whose clock was.</summary>
    [Theory]
    [InlineData(-100)]
    [InlineData(-9000)]
    [InlineData(40)]
    public void Nobody_is_welcomed_back_who_was_here(int wrong)
    {
        Player.GiftsOpen(true);
        var welcomes = 0;
        for (var start = 0; start < 3; start++)
        {
            Start(TimeSpan.FromDays(wrong));
            player.Game.Run(4);
            if (Navigator.currentWindow == TypeWindowInMainMenu.GiftRetention) welcomes++;
            player.Game.Keys("!");
            Start(TimeSpan.FromMinutes(30) - TimeSpan.FromDays(wrong));
            player.Game.Run(4);
            Assert.NotEqual(TypeWindowInMainMenu.GiftRetention, Navigator.currentWindow);
        }
        // Who turns his clock to the same date again was there before.
        Assert.Equal(wrong > 0 ? 1 : 0, welcomes);
    }

    /// <summary>He has come with a clock that ran ahead, and pays for the next stage from the result of the last one.</summary>
    [Fact]
    public void A_clock_set_right_in_a_fight_takes_no_stamina()
    {
        player.Hub.SubStatmina((int)player.Has(Stamina) - 20, "test", "");
        Start(TimeSpan.FromHours(15));
        AnyFight.Begin(TypeMode.PVEMode);
        player.Put(Stamina, 122);
        player.Game.Later(TimeSpan.FromHours(-5));
        player.Hub.SubStatmina(8, "test", "");
        Assert.Equal(92, player.Has(Stamina));
    }

    /// <summary>They buy nothing on the false date, and are earned all the same.</summary>
    [Theory]
    [InlineData(31)]
    [InlineData(-365)]
    public void Winter_lights_come_on_the_next_right_day(int wrong)
    {
        player.GoTo(52, 3);
        QuestManager.AddValueToQuest(QuestType.WatchAds, 40, 0);
        Start(TimeSpan.FromDays(wrong));
        Start(TimeSpan.FromDays(1 - wrong));
        Assert.Equal(10, player.Has(EventCoin));
    }

    /// <summary>Begun while the clock was far ahead or stood at its beginning, or looked at then: each page opens in its night, and what was done is paid at the end.</summary>
    [Theory]
    [InlineData(400, 0)]
    [InlineData(-9500, 0)]
    [InlineData(0, 30)]
    public void The_journey_takes_its_time(int begun, int visit)
    {
        var journey = Account.dataEventNewJourney;
        journey.Start(Today.Now.AddDays(begun));
        if (visit > 0) StartWrong(TimeSpan.FromDays(visit));
        for (var day = 0; day < 6; day++) Start(TimeSpan.FromDays(1));
        journey = Account.dataEventNewJourney;
        Assert.Equal((true, true), (journey.isValidEvent, journey.timeEvent.isInTime(Today.Now)));
        Assert.All(journey.activePages, Assert.True);
        Start(TimeSpan.FromDays(4));
        Assert.False(Account.dataEventNewJourney.isValidEvent);
        Assert.Contains(Account.dataEventNewJourney.questData.allQuestState, static quest => quest.wasClaim);
    }

    /// <summary>Stamina, then hours that passed, how wrong the clock was meanwhile, and the time zones before and after.</summary>
    [Theory]
    [InlineData(0, 10, 0, 1, -8, 100)]
    [InlineData(0, 10, 0, -8, 1, 100)]
    [InlineData(0, 1, 0, 2, 1, 12)]
    [InlineData(0, 1, 0, 1, 2, 12)]
    [InlineData(20, 1, 24 * 400, 0, 0, 32)]
    [InlineData(20, 1, -24 * 400, 0, 0, 32)]
    [InlineData(100, 1, 24 * 400, 0, 0, 100)]
    public void Stamina_comes_back_in_hours_that_have_passed(int had, double hours, double wrong, double from, double to, int has)
    {
        player.Game.Fly(from);
        player.Hub.SubStatmina((int)player.Has(Stamina) - had, "test", "");
        Start(TimeSpan.FromMinutes(1));
        for (var start = 0; wrong != 0 && start < 3; start++)
        {
            Start(TimeSpan.FromHours(wrong));
            Start(TimeSpan.FromHours(-wrong));
        }
        player.Game.Fly(to);
        Start(TimeSpan.FromHours(hours));
        Assert.Equal(has, player.Has(Stamina));
    }

    /// <summary>Another computer's server tells the right time, and the own clock is ahead of it at each visit.</summary>
    [Fact]
    public void Who_is_ahead_of_his_server_has_no_stamina_for_nothing()
    {
        player.Hub.SubStatmina((int)player.Has(Stamina) - 20, "test", "");
        Today.Set(Clock.Utc.AddDays(-2));
        Moments.Correct(Today.Now);
        player.Hub.CheckStamina();
        Assert.Equal(20, player.Has(Stamina));
    }
}
