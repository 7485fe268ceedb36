/// <summary>What a new day brings, whatever the clocks do.</summary>
public class NewDayTests
{
    /// <summary>
    /// A test sets this count to zero first, so a positive one tells that a reset of the day has
    /// filled it again.
    /// </summary>
    static bool HasTurns(Player player) => player.Device.TurnRaid[0] > 0;

    /// <summary>The player has used up his turns, and the program ends; he is back after so many hours. It was noon.</summary>
    [Theory]
    [InlineData(11, false)]
    [InlineData(12, true)]
    [InlineData(-24, false)]
    public void Only_a_later_date_is_a_new_day(int hours, bool isNew)
    {
        using var player = Player.InMenu();
        player.Device.TurnRaid[0] = 0;
        player.Game.Frames(1);
        // From noon, 11 hours end at 23:00 of the same date and 12 at 0:00 of the next one. Going
        // back 24 hours gives another date too, but an earlier one, so the turns stay used up.
        player.Game.Later(TimeSpan.FromHours(hours));
        player.ReturnKilled();
        player.EnterMenu();
        Assert.Equal(isNew, HasTurns(player));
    }

    /// <summary>Whatever he does in a window ends in the old day. Then the menu comes anew, once.</summary>
    [Fact]
    public void Who_stays_past_midnight_finds_the_new_day_when_he_closes_his_window()
    {
        using var player = Player.InMenu();
        // The difference puts the clock ten seconds before midnight, whatever the hour was.
        player.Game.Later(Clock.Utc.Date.AddDays(1).AddSeconds(-10) - Clock.Utc);
        player.EnterMenu();
        // Emptied only after the menu was entered, and still before midnight, so that nothing but
        // the change of date can fill it.
        player.Device.TurnRaid[0] = 0;
        player.Game.Run(2);
        // Kept to tell by identity, further down, whether the menu was built again.
        var menu = SceneMainMenu.Instance;
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.PremiumUser);
        // With the two seconds above, 22 have passed since ten before midnight: the new date is
        // there, but the open window must hold it off.
        player.Game.Run(20);
        Assert.Equal((false, TypeWindowInMainMenu.PremiumUser), (HasTurns(player), Navigator.currentWindow));
        player.Game.Keys("x");
        player.Game.Run(5);
        Assert.True(HasTurns(player));
        var next = SceneMainMenu.Instance;
        Navigator.CloseToNonePopup();
        player.Game.Run(10);
        // Another object than before means that the menu was rebuilt. That it is still the current
        // one, ten seconds after the windows were closed, means that this happened only once.
        Assert.Equal((false, true), (next == menu, next == SceneMainMenu.Instance));
    }

    /// <summary>
    /// He had left the window open past midnight. Turns that he bought were gone as soon as he closed it, and the new day had free ones,
    /// as it has shelves.
    /// </summary>
    [Theory]
    [InlineData(TypeWindowInMainMenu.PopupRaidInfo)]
    [InlineData(TypeWindowInMainMenu.Survival)]
    [InlineData(TypeWindowInMainMenu.BlackMarket)]
    public void Nothing_of_yesterday_is_sold(TypeWindowInMainMenu window)
    {
        using var player = Player.InMenu(level: 31);
        // The same 1000 must be there at the end, which shows that nothing was charged.
        player.Put(TypeResourcesValue.Soul, 1000);
        (player.Device.TurnRaid[0], player.Hero.turnSurvivalWasPlay) = (0, SurvivalTurns.Free);
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(window);
        // The window is opened before this jump, so it still belongs to yesterday when noon and 12
        // hours make midnight.
        player.Game.Later(TimeSpan.FromHours(12));
        var shop = player.Hub.dataAccount!.dataBlackMarket;
        (shop.timeReset, shop.numberResetOnday) = (UtilityGame.ConvertTimeToString(Today.Now), 2);
        player.Game.Run(1);
        // A control that isn't in the scene is found as null and its call is skipped, so the three
        // lines serve every row of the theory.
        Scenes.Find<ControlUIRaidInfo>()?.ShowPopupBuyTurn();
        Scenes.Find<ControlRequestServival>()?.ClickBuyTurnSurvival();
        Scenes.Find<ControlUIBlackMarket>()?.RequestReset();
        player.Game.Run(5);
        // The request opened no question, and the window wasn't closed over it either.
        Assert.Equal((window, PopupType.None), (Navigator.currentWindow, PopupManager.Instance.currentPopup));
        // All survival turns had been played, so Left equals Free only if the new day gave them
        // back.
        Assert.Equal((true, SurvivalTurns.Free, 1000), (HasTurns(player), SurvivalTurns.Left, player.Has(TypeResourcesValue.Soul)));
    }

    /// <summary>The question how many turns he wants stood there at midnight.</summary>
    [Theory]
    [InlineData(TypeWindowInMainMenu.PopupRaidInfo)]
    [InlineData(TypeWindowInMainMenu.Survival)]
    public void Nor_is_what_he_was_asked_about_yesterday(TypeWindowInMainMenu window)
    {
        using var player = Player.InMenu(level: 31);
        player.Put(TypeResourcesValue.Soul, 1000);
        player.Device.accumulateSpendLocal = 1000;
        player.Hub.TrySetPremiumUser();
        (player.Device.TurnRaid[0], player.Hero.turnSurvivalWasPlay) = (0, SurvivalTurns.Free);
        // Counted after premium is set, so whatever that step does to the purse doesn't disturb
        // the comparison at the end.
        var gems = player.Has(TypeResourcesValue.Soul);
        Navigator.CloseToNonePopup();
        Navigator.OpenPopupAndKeepParent(window);
        // Asked before the clock moves, unlike in the test above: here the question is already
        // open when the date changes.
        Scenes.Find<ControlUIRaidInfo>()?.ShowPopupBuyTurn();
        Scenes.Find<ControlRequestServival>()?.ClickBuyTurnSurvival();
        // Makes sure that the question is really open. Without it the rest could pass with nothing
        // having been asked.
        Assert.Equal(PopupType.BuyTurn, PopupManager.Instance.currentPopup);
        player.Game.Later(TimeSpan.FromHours(12));
        player.Game.Run(1);
        // The answer to yesterday's question comes after midnight. It must close the question,
        // take no gems and add no turns to the free ones of the new day.
        PopupManager.Instance.popupBuyTurn!.Buy();
        player.Game.Run(5);
        Assert.Equal((window, PopupType.None), (Navigator.currentWindow, PopupManager.Instance.currentPopup));
        Assert.Equal((true, SurvivalTurns.Free, gems), (HasTurns(player), SurvivalTurns.Left, player.Has(TypeResourcesValue.Soul)));
    }

    /// <summary>The machine sleeps through midnight, or somebody sets its clock: then the server knows better.</summary>
    [Theory]
    [InlineData(TypeMode.PVEMode, false, true)]
    [InlineData(TypeMode.PVEMode, true, false)]
    [InlineData(TypeMode.PVPMode, false, true)]
    [InlineData(null, false, true)]
    [InlineData(null, true, false)]
    public void Midnight_comes_in_a_fight_too(TypeMode? fight, bool isClockWrong, bool isNew)
    {
        using var player = Player.InMenu();
        SceneLoadData.StartClock();
        player.Game.Run(1);
        // Read before the jump, because a server that contradicts the machine has to go on saying
        // noon.
        var noon = Clock.Utc;
        // The answer is fixed text: the server says noon even when the machine's clock is 14 hours
        // further, so the date must not change.
        if (isClockWrong) Web.Answer(Routes.Time.Path, Reply.Of($$"""{"er":200,"ti":"{{noon:yyyyMMddHHmmss}}"}"""));
        // Null stands for staying in the menu, which is also why the scene is expected to be the
        // main menu only then.
        if (fight is { } mode) AnyFight.Begin(mode);
        player.Device.TurnRaid[0] = 0;
        player.Game.Later(TimeSpan.FromHours(14));
        player.Game.Run(5);
        Assert.Equal((isNew, fight == null), (HasTurns(player), Scenes.Current == "mainMenu"));
        // Noon and 14 hours make 2:00 of the next day. If the server's noon wins, the hour is 12
        // again.
        Assert.Equal(isNew ? 2 : 12, Today.Now.Hour);
        Assert.Equal(isNew ? noon.Day + 1 : noon.Day, Today.OfServer.Day);
    }

    /// <summary>
    /// With the clock request failing, the reset can rest only on the machine's own date. The flag
    /// at the end must stay false, since no time came from outside.
    /// </summary>
    [Fact]
    public void Without_an_answer_the_day_turns_all_the_same()
    {
        using var player = Player.InMenu();
        Web.Answer(Routes.Time.Path, Reply.Failed("silence"));
        player.Device.TurnRaid[0] = 0;
        player.Game.Later(TimeSpan.FromDays(1));
        player.Game.Load("mainMenu");
        player.Game.Frames(5);
        Assert.True(HasTurns(player));
        Assert.False(UtilityGame.haveTimeServer);
    }

    /// <summary>Who wants to see a video asks again.</summary>
    [Fact]
    public void A_server_that_wakes_up_late_tells_the_right_time()
    {
        using var player = Player.InMenu();
        var isAwake = false;
        // A function, not a fixed reply: each request looks at the flag and the clock anew, so the
        // same route fails first and later tells the current time.
        Web.Answer(Routes.Time.Path, _ => isAwake ? Reply.Of($$"""{"er":200,"ti":"{{Clock.Utc:yyyyMMddHHmmss}}"}""") : Reply.Failed("silence"));
        player.Game.Load("mainMenu");
        // The silence lasts for a minute and a half, so the right time has to come from the
        // question that the click on the video button asks.
        player.Game.Run(90);
        isAwake = true;
        SceneMainMenu.Instance.controlsUI.controlPanelRight.VideoOnClick();
        player.Game.Run(1);
        // The answer carries whole seconds only, and the game runs for a second after the click,
        // hence the two seconds of leeway.
        Assert.InRange((Today.Now - Clock.Utc).TotalSeconds, -2, 2);
    }

    /// <summary>The first is silent, too. Of the second only the date is taken.</summary>
    [Fact]
    public void A_web_page_tells_the_date_when_the_server_is_silent()
    {
        using var player = Player.InMenu();
        Web.Answer(Routes.Time.Path, Reply.Failed("silence"));
        Web.Answer("/first", Reply.Failed("silence"));
        Web.Answer("/second", new Reply { Headers = new Dictionary<string, string> { ["date"] = "Sun, 06 Nov 2033 08:49:37 GMT" } });
        // The failing page stands first, so the date can be had only if the game goes on to the
        // next one.
        ServerManager.Instance.ClockPages = ["https://example.com/first", "https://example.com/second"];
        player.Device.TurnRaid[0] = 0;
        player.Game.Load("mainMenu");
        player.Game.Frames(8);
        // Only the date is compared, as the hour in the header isn't used. A page's date counts as
        // server time, and being later than the last login it brings the turns.
        Assert.Equal((new DateTime(2033, 11, 6), true, true), (Today.Now.Date, UtilityGame.haveTimeServer, HasTurns(player)));
    }

    /// <summary>A machine's clock that ran a year ahead: its day is taken back without gifts, and the next one is a day like any other.</summary>
    [Fact]
    public void The_server_corrects_a_day_far_ahead()
    {
        using var player = Player.InMenu();
        // If this day stayed in the record, tomorrow would still lie before it and the second half
        // of the test would find no turns.
        player.Device.lastTimeLogin = new(Clock.Utc.AddYears(1));
        player.Device.TurnRaid[0] = 0;
        player.EnterMenu();
        Assert.False(HasTurns(player));
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        Assert.True(HasTurns(player));
    }

    [Fact]
    public void A_clock_set_back_and_right_again_brings_no_day_twice()
    {
        using var player = Player.InMenu();
        player.Device.TurnRaid[0] = 0;
        // Two days back and two forward end on the day of the start. If the way back had moved the
        // remembered day along, the return would look like a new one.
        foreach (var days in (int[])[-2, 2])
        {
            player.Game.Later(TimeSpan.FromDays(days));
            player.EnterMenu();
        }
        Assert.False(HasTurns(player));
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        Assert.True(HasTurns(player));
    }

    [Fact]
    public void A_reset_that_fails_leaves_the_others_alone_and_nothing_comes_twice()
    {
        using var player = Player.InMenu();
        // Announced before the menu is entered, because the exception comes up inside the game,
        // not in the test.
        player.Game.Expect(nameof(ArgumentOutOfRangeException));
        // Without its elements the list makes the reset of the bought turns fail, while the
        // survival turns below must still be reset.
        player.Device.TurnRaidBuy.Clear();
        player.Hero.turnSurvivalWasPlay = 3;
        player.Game.Later(TimeSpan.FromDays(1));
        player.EnterMenu();
        Assert.Equal(0, player.Hero.turnSurvivalWasPlay);
        // A value that a second reset would wipe out. It survives the next entry, so the day
        // counts as done although one of its resets failed.
        player.Hero.turnSurvivalWasPlay = 1;
        player.EnterMenu();
        Assert.Equal(1, player.Hero.turnSurvivalWasPlay);
    }
}
