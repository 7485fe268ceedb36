/*
 * Plays through a year of limited-time events with a simulated player and checks account progress,
 * page texts and the contents of the ledger. Each test case has its own Player, which Dispose
 * releases. A test usually moves the calendar with GoTo, opens an event's page with Visit and
 * collects with TakeAll, or with the page's own Choose and Claim. Window, Page and Account look
 * their object up at each read, so they follow the game after a killed return; a value from before
 * such a step has to be copied into a local first.
 */
using static Game.LimitedEventType;
using static Game.TypeResourcesValue;

/// <summary>The guests of the year, as players meet them: the server plans their weeks, and each gift comes once.</summary>
public sealed class GuestTests : IDisposable
{
    readonly Player player = new();

    public void Dispose() => player.Dispose();

    static ControlUILimitedEvent Window => Scenes.Find<ControlUILimitedEvent>()!;
    static ControlTabLimitedEventSteps Page => Scenes.Find<ControlTabLimitedEventSteps>()!;
    static DataAccount Account => Hub.dataAccount!;

    /// <summary>
    /// Adds up the counts of keys of every id, so tests compare it with an earlier reading and need
    /// not know which key was paid.
    /// </summary>
    int Keys => player.Ledger.GetItems(TypeResources.KeyItem).Sum(item => item.count);

    /// <summary>By the year's table: who comes, and which of his gifts he has this time.</summary>
    [Theory]
    [InlineData(9, 7, 23.9, "EventStage 0, EventViral 1, EventSaleGem 0")]
    [InlineData(10, 1, 0.1, "EventStage 0, EventRaidBot 0, EventSpecial 0")]
    [InlineData(11, 4, 12, "EventStage 0, EventLevelChallenges 0")]
    [InlineData(11, 5, 12, "EventStage 0, EventLevelChallenges 0, EventLimitedSale 0")]
    [InlineData(44, 3, 12, "EventStage 0, EventExchange 3, Halloween 0")]
    [InlineData(53, 7, 23, "EventStage 0, EventViral 1, Noel 0")]
    [InlineData(54, 1, 1, "EventStage 0, EventViral 0")]
    public void The_server_knows_the_weeks(int week, int day, double hour, string running)
    {
        // The first two rows lie on both sides of one change of week: 23.9 on day 7 of week 9, and
        // 0.1 on day 1 of week 10.
        player.GoTo(week, day, hour);
        List<EventData> told = [];
        // The answer comes through a callback, so the frames after it must run before the list is
        // read. The joined text also fixes the order of the events.
        ServerManager.Instance.ModuleEvent.schedule.Ask((_, events) => told = events);
        player.Game.Frames(3);
        Assert.Equal(running, string.Join(", ", told.Select(plan => $"{(LimitedEventType)plan.eid} {plan.dt[0].did}")));
    }

    /// <summary>He comes on five of seven days, is killed now and then, and takes it all at the end; half a year later all begins anew.</summary>
    [Fact]
    public void Lamps_count_the_days_on_which_the_player_comes()
    {
        // Days 3 and 6 are left out, and the returns on days 2 and 4 follow a kill, so the count
        // of 5 must come from visits and must survive a reload.
        foreach (var day in (int[])[1, 2, 4, 5, 7]) player.GoTo(14, day, killed: day % 2 == 0);
        Assert.Equal(5, Account.dataEventLogin.numberDayLogin);
        var (keys, tickets) = (Keys, player.Has(Skip));
        player.Visit(EventLogin);
        player.TakeAll();
        // Indices start at 0: five visits light lamps 0 to 4, and lamps 5 and 6 stay dark although
        // it is already day 7.
        Assert.Equal([0, 1, 2, 3, 4], Account.dataEventLogin.allRewardLoginReceived);
        Assert.Equal((keys + 1, tickets + 3, 1), (Keys, player.Has(Skip), player.Has(CoinRed)));
        // After a reload TakeAll's result must be unchanged: the key is neither lost nor paid
        // again.
        player.Enter(killed: true);
        Assert.Equal((keys + 1, 5), (Keys, Account.dataEventLogin.allRewardLoginReceived.Count));
        // Week 39 is his next visit, 25 weeks on. The arrival itself already counts, hence 1 day
        // and not 0.
        player.GoTo(39);
        Assert.Equal((1, 0), (Account.dataEventLogin.numberDayLogin, Account.dataEventLogin.allRewardLoginReceived.Count));
    }

    [Fact]
    public void A_host_speaks_of_what_the_player_looks_at()
    {
        player.GoTo(14);
        player.Visit(EventLogin);
        // The label is found once and its text read after each tap, so the window must keep this
        // same label throughout.
        var words = Scenes.Find<HostWords>()!.label;
        Assert.StartsWith("I put them out.", words.Text);
        // One visit lights lamp 0 only. Lamp 2 is therefore still cold, while lamp 0 can be taken
        // and, after TakeAll, counts as taken.
        player.Game.Tap(Page.views[2].Get<Widget>()!);
        Assert.StartsWith("Silver Key? That lamp is still cold.", words.Text);
        player.Game.Tap(Page.views[0].Get<Widget>()!);
        Assert.StartsWith("Stamina, from under this lamp.", words.Text);
        player.TakeAll();
        player.Game.Tap(Page.views[0].Get<Widget>()!);
        Assert.StartsWith("Stamina: yours already.", words.Text);
    }

    /// <summary>"Take it, quick" stood beside a lamp that stays dark.</summary>
    [Fact]
    public void A_host_offers_nothing_for_what_is_missed()
    {
        // Coming first on day 2 leaves six days, 2 to 7, for seven lamps. Lamp 0 is lit by this
        // visit, and lamp 6 can't be reached any more.
        player.GoTo(14, 2);
        player.Visit(EventLogin);
        var words = Scenes.Find<HostWords>()!.label;
        player.Game.Tap(Page.views[0].Get<Widget>()!);
        Assert.StartsWith("Stamina, from under this lamp.", words.Text);
        player.Game.Tap(Page.views[6].Get<Widget>()!);
        Assert.Equal("Too late for this one.", Page.task.Text);
        // For a missed lamp the host must return to his opening line; without that the words about
        // Stamina from the tap before would remain.
        Assert.StartsWith("I put them out.", words.Text);
    }

    /// <summary>The second time the last lamp is a box. The choice comes once, also when it is confirmed twice, and stays a choice.</summary>
    [Fact]
    public void One_thing_out_of_the_box_is_the_players_choice()
    {
        for (var day = 1; day <= 7; day++) player.GoTo(26, day, killed: true);
        player.Visit(EventLogin);
        // Claiming this lamp doesn't pay at once but opens the box, which needs the second of
        // running time before it can be found.
        Page.Choose(6);
        Page.Claim();
        player.Game.Run(1);
        var box = Scenes.Find<ChooseItemRandomBox>()!;
        box.listChoose[2].OnClick();
        var keys = Keys;
        // Both confirmations come before another frame runs, so the box itself must refuse the
        // second; closing it a frame later would be too late.
        box.Confirm();
        box.Confirm();
        player.Game.Run(1);
        // Assert.Single fails unless there is exactly one entry and then returns it, so this
        // checks at once that lamp 6 is recorded and recorded only once.
        Assert.Equal((keys + 1, 6), (Keys, Assert.Single(Account.dataEventLogin2.allRewardLoginReceived)));
        // The event table is shared content. Writing the chosen item into it while paying would
        // turn the box into that item for later reads.
        Assert.Equal(TypeResources.Random, DynamicDataLoader.Instance.EventData.allDataEventLogin2[6].rewardItems.allItem[0].type);
    }

    /// <summary>He looks on while midnight ends the visit. The next guest's lamp burns, or the window goes.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_guest_leaves_before_the_players_eyes(bool isNewcomer)
    {
        // First Steps last seven days from the first entry. Eight days later they are over for the
        // returning player, while the newcomer enters only in week 14 and still has them.
        if (!isNewcomer)
        {
            player.Enter();
            player.Game.Later(TimeSpan.FromDays(8));
        }
        // 0.001 of an hour is 3.6 seconds, so the run of 6 seconds passes midnight with the window
        // open.
        player.GoTo(14, 7, 23.999);
        player.Visit(EventLogin);
        player.Game.Run(6);
        var isOpen = Navigator.currentWindow == TypeWindowInMainMenu.LimitedEvent;
        Assert.Equal((isNewcomer, true), (isOpen, Menu.controlPanelRight.buttonLimitedEvent!.Object.On));
        if (isNewcomer) Assert.Equal("First Steps", Window.title.Text);
        // With the last guest his land goes, too.
        Assert.Equal(!isNewcomer, Menu.controlUIBg.bg!.On);
    }

    /// <summary>Won or skipped; for a week from the first day on.</summary>
    [Fact]
    public void First_steps_pay_for_stages_and_for_all_of_them()
    {
        player.Enter();
        var stages = DynamicDataLoader.Instance.EventData.allDataEventStage;
        // One ordinary stage is left out, so the row with id 10, which asks for all of them, must
        // stay incomplete.
        foreach (var stage in stages.Where(stage => !stage.IsForAll).Skip(1))
            player.Hub.managerFeatureMain.CheckEventStage(stage.typeMap, stage.map, stage.stage);
        Assert.DoesNotContain(10, Account.dataEventStage.allIdEventStageComplete);
        // The left-out stage has the same map and number here but another difficulty, and that
        // must not stand in for it.
        player.Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Hard, stages[0].map, stages[0].stage);
        Assert.DoesNotContain(10, Account.dataEventStage.allIdEventStageComplete);
        // Id 10 is looked at again only after the wins and the skip, so these together must supply
        // the stage that was left out.
        player.Win(stages: 3);
        player.Put(Skip, 1);
        Menu.controlUISkipBattle!.SetInfoBasePVE(TypeLevelMap.Normal, 0, 2);
        Menu.controlUISkipBattle.SetValueDialogPVE();
        Menu.controlUISkipBattle.stage.maxSkip = 1;
        Menu.controlUISkipBattle.SkipExecute(1);
        Assert.Contains(10, Account.dataEventStage.allIdEventStageComplete);
        // Collecting after a kill shows that completed stages are in the save. The count then
        // includes the row for all stages.
        player.Enter(killed: true);
        player.Visit(EventStage);
        player.TakeAll();
        Assert.Equal(stages.Count, Account.dataEventStage.allRewardStageReceived.Count);
        player.Game.Later(TimeSpan.FromDays(7));
        player.Enter();
        Assert.False(LimitedEvents.Now.All.Single(row => row.Kind == EventStage).IsHere);
    }

    /// <summary>Whoever comes first on his second or last day.</summary>
    [Theory]
    [InlineData(0, 2, 6)]
    [InlineData(1, 7, 1)]
    public void Lamps_that_no_day_is_left_for_are_told(int pack, int day, int inReach)
    {
        var week = Visitors.WeekOf(EventLogin, pack);
        player.GoTo(week, day);
        // Lamps in reach are the visits so far plus the days left: on day 2 that is 1 + 5 = 6, on
        // day 7 it is 1 + 0 = 1.
        Assert.Equal(inReach, Lamps());
        if (day == 7) return;
        // The second visit falls on the last day, so 2 + 0 = 2 lamps remain, the four between
        // having been missed.
        player.GoTo(week, 7, 23.9);
        Assert.Equal(2, Lamps());

        static int Lamps() => LimitedEvents.Now.All.Single(static row => row.Kind == EventLogin).Steps!.Now.Count(static step => !step.IsMissed);
    }

    /// <summary>Who sits in the menu past midnight has yesterday's gifts, and today's when he comes again: none twice.</summary>
    [Fact]
    public void Minutes_of_play_pay_once_a_day()
    {
        SceneLoadData.StartClock();
        // 23.99 is 36 seconds before midnight: the run of 3 seconds stays within the day, and the
        // run of 60 crosses it.
        player.GoTo(9, 1, 23.99);
        // Set after GoTo, so that the arrival can't replace it. The first gift is then only
        // seconds away, and the button must change during the short run.
        Account.dataEventViralAccumulation.timeCount = 596;
        player.Visit(EventViral);
        Assert.False(Page.buttonClaim.Object.On);
        player.Game.Run(3);
        Assert.True(Page.buttonClaim.Object.On);
        player.Game.Run(60);
        var stamina = player.Has(Stamina);
        player.TakeAll();
        Assert.Equal((stamina + 10, 0), (player.Has(Stamina), Assert.Single(Account.dataEventViralAccumulation.allRewardViralReceived)));
        // Only coming again begins the new day: the list of taken gifts is emptied and the count
        // of seconds starts near zero.
        player.Enter();
        Assert.Empty(Account.dataEventViralAccumulation.allRewardViralReceived);
        Assert.InRange(Account.dataEventViralAccumulation.timeCount, 0, 5);
    }

    /// <summary>Arena and duels stand beside it, and count for nothing here.</summary>
    [Fact]
    public void Who_presses_on_from_the_goose_comes_to_the_ladder()
    {
        player.Win(stages: 45);
        player.SetLevel(40);
        player.GoTo(Visitors.WeekOf(EventLadder));
        player.Visit(EventLadder);
        player.Game.Keys("!");
        player.Game.Run(1);
        Assert.Equal(Menu.controlUIArenaMode!.ladderMode.btnPlay!.Get<TapArea>(), Focus.Leading!.Pressed);
    }

    [Fact]
    public void Ladder_wins_of_all_seasons_of_the_week_add_up()
    {
        player.GoTo(Visitors.WeekOf(EventLadder), 2);
        var ladder = Account.dataEventLadder;
        ladder.BeginSeason(7);
        ladder.winLadder[^1] = 30;
        // Beginning the running season again must leave its 30 wins alone, while season 8 opens an
        // entry of its own. The week's sum is 30 + 12 = 42.
        ladder.BeginSeason(7);
        ladder.BeginSeason(8);
        ladder.winLadder[^1] = 12;
        player.Visit(EventLadder);
        player.TakeAll();
        Assert.Equal([0, 1, 2, 3, 4, 5], Account.dataEventLadder.allRewardLadderReceived);
        // With all goals up to 42 wins taken, the first row on the page is the next open one.
        Assert.Equal("50 wins", Page.views[0].nameEvent.Text);
        player.Enter(killed: true);
        Assert.Equal(42, Account.dataEventLadder.CurrentWinLadderWeek);
        player.GoTo(Visitors.WeekOf(EventLadder, turn: 1));
        Assert.Equal((0, 0), (Account.dataEventLadder.CurrentWinLadderWeek, Account.dataEventLadder.allRewardLadderReceived.Count));
    }

    /// <summary>Wins and taken rewards of an old save count once, and in the first visit only.</summary>
    [Fact]
    public void The_ladders_first_week_goes_on_from_what_older_versions_counted()
    {
        var device = player.Hub.dataCreatePlayer!;
        (device.winLadder, device.currentLadderSeason, device.allRewardLadderReceived) = ([20, 11], 7, [0, 1]);
        // Going there takes the old wins, season and rewards from the device's record into the
        // account.
        player.GoTo(Visitors.WeekOf(EventLadder), 1, killed: true);
        var ladder = Account.dataEventLadder;
        // Season 7 is the one carried over, so the new win joins the last entry, 11 + 1 = 12, and
        // opens no third one.
        ladder.BeginSeason(7);
        ladder.AddWin();
        Assert.Equal([20, 12], ladder.winLadder);
        Assert.Equal([0, 1], ladder.allRewardLadderReceived);
        player.Enter(killed: true);
        // The reload brings a new record, so it is fetched again. Its old fields must be empty, or
        // the 32 wins would be counted a second time.
        device = player.Hub.dataCreatePlayer!;
        Assert.Equal((32, 0, 0, 0), (Account.dataEventLadder.CurrentWinLadderWeek,
            device.winLadder.Count, device.currentLadderSeason, device.allRewardLadderReceived.Count));
        // Wins that turn up in the old field after the first visit must not enter a later one.
        device.winLadder = [9];
        player.GoTo(Visitors.WeekOf(EventLadder, turn: 1));
        Assert.Equal(0, Account.dataEventLadder.CurrentWinLadderWeek);
    }
}
