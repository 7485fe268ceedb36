/// <summary>
/// A visit with a wrong clock, on which he uses everything. From the next day on all comes as if there had been no such visit, and what
/// comes so often in all comes no more often.
/// </summary>
public sealed class ClockTableTests : IDisposable
{
    /// <summary>He comes again after so many days, but not on the one that the clock showed: what he took then has come too early.</summary>
    static readonly int[] Days = [1, 2, 3, 4, 7, 8, 14, 15, 16];

    /// <summary>It is Sunday. Five hours later day, week and season are over.</summary>
    const int Evening = 20;

    /// <summary>
    /// These are compared by their sum over all visits of a run, since a wrong clock may move them
    /// from one visit to another. The other things are compared visit by visit.
    /// </summary>
    static readonly string[] SoOftenInAll = ["newcomer's gifts", "savings", "arena", "ladder"];

    /// <summary>
    /// For each thing one number per visit, in the order of the visits: place 0 is the first, place
    /// 1 the one with the wrong clock, place 2 the next after it.
    /// </summary>
    readonly Dictionary<string, List<long>> had = [];
    Player player = null!;

    public void Dispose() => player.Dispose();

    static DataAccount Account => Hub.dataAccount!;

    [Theory]
    [InlineData(5, true)]
    [InlineData(3 * 24, true)]
    [InlineData(365 * 24, true)]
    [InlineData(-25 * 365 * 24, true)]
    [InlineData(365 * 24, false)]
    public void Nothing_is_lost_and_nothing_comes_twice(int hoursAhead, bool isRightSoon)
    {
        // The division gives the day that the wrong clock showed, counted from the start: 5 hours
        // ahead give 25 / 24 = 1, three days give 92 / 24 = 3. A year ahead gives 365, which isn't
        // in the list, so nothing falls out.
        var days = Days.Except([(hoursAhead + Evening) / 24]).ToArray();
        var right = Live(0, days, isRightSoon);
        // Read before the lists are cleared. With isRightSoon the text from Live leaves this visit
        // out, so it has its own check at the end: less may come on it, but not more.
        var sameDay = had.ToDictionary(static thing => thing.Key, static thing => thing.Value[2]);
        Dispose();
        // The second run would otherwise add its numbers behind those of the first, and place 2
        // would still be that of the first.
        had.Clear();
        var wrong = Live(hoursAhead, days, isRightSoon);
        Assert.Equal(right, wrong);
        Assert.DoesNotContain(had, thing => thing.Value[2] > sameDay[thing.Key]);
    }

    string Live(int hoursAhead, int[] days, bool isRightSoon)
    {
        player = Player.InMenu(level: 40);
        player.Win(stages: 45);
        player.SetLevel(40);
        (player.Device.isLoggedGoogle, player.Device.idGoogle, player.Hero.namePVP) = (true, "4711", "Tester");
        player.Device.listInvestmentPlayerPrefData.Add(new(0, 0, -1, new(Today.Now)));
        player.Device.accumulateSpendLocal = ObjectDataManager.Instance.listAccumulateSpendData[2].GetRequireLocaltion();
        player.Game.Later(new DateTime(2026, 1, 11, Evening, 0, 0) - Clock.Utc);
        Visit(0);
        Visit(hoursAhead + 0.5);
        // The way there and back, (h + 0.5) + (0.5 - h), makes one hour, so both runs go on from
        // the same time whatever hoursAhead is.
        player.Game.Later(TimeSpan.FromHours(0.5 - hoursAhead));
        if (isRightSoon) Visit(0);
        // At i = 0 there is no day before, and ElementAtOrDefault(-1) gives 0. Days 2, 3 and 4 so
        // become steps of 48.5, 24 and 24 hours.
        for (var i = 0; i < days.Length; i++) Visit(24 * (days[i] - days.ElementAtOrDefault(i - 1)) + (i == 0 ? 0.5 : 0));
        return string.Join('\n', had.Select(thing =>
            $"{thing.Key}: {(SoOftenInAll.Contains(thing.Key) ? thing.Value.Sum() : string.Join(' ', thing.Value.Skip(isRightSoon ? 3 : 2)))}"));
    }

    void Visit(double hoursLater)
    {
        player.Game.Frames(1);
        player.Game.Later(TimeSpan.FromHours(hoursLater));
        player.ReturnKilled();
        Dictionary<string, long> earned = [];
        // Listens before the player enters, so that what is paid on entering counts too. The
        // dictionary is new for each visit, and its sums are read at the end.
        Ledger.Tracked.Add(change => earned[change.Source] = earned.GetValueOrDefault(change.Source) + change.Amount);
        player.Enter();
        player.Game.Run(1);
        Once("daily gift", !Hub.IsCollectedDailyReward(), Hub.ClampDailyReward);
        Had("raids", player.Device.TurnRaid[0]);
        // Emptied after it was noted, so that what the next visit finds has been given since.
        player.Device.TurnRaid[0] = 0;
        Once("postcard", Account.rewardAdsMain.SecondsLeft(Today.Now) <= 0, static () => Account.rewardAdsMain.lastTimeWatchVideo = new(Today.Now));
        var wheel = new FreeRefreshes(TypeLuckyPrize.Peasant);
        Had("wheel", wheel.turnFreeReset);
        while (wheel.turnFreeReset > 0) wheel.Use();
        Once("night shop", Shelf.IsFreeByTime, static () => Shelf.Change());
        Once("trick round", player.Hero.TrickRunsToday == 0, static () => Hub.UpdatePlayTrickMode(1));
        if (player.Device.listInvestmentPlayerPrefData is [var plan, ..]) Once("savings", plan.IsCanClaim, plan.Claim);
        Navigator.OpenPopupAndKeepParent(TypeWindowInMainMenu.NewPlayerGift);
        Once("newcomer's gifts", Menu.isActiveClaimNewPlayerGift, Navigator.GetPanelControl<ControlUINewPlayerGift>(TypeWindowInMainMenu.NewPlayerGift)!.Claim);
        Leave();
        OpenChests();
        Leave();
        Menu.controlUIPvpMainMenu!.CalculatorPanelPvpMainMenu();
        player.Game.RunUntil(() => Menu.controlUIPvpMainMenu!.IsOpened, 10);
        Leave();
        WinOnLadder();
        Had("members' gift", earned.GetValueOrDefault($"{ItemSources.DailyVip}"));
        Had("arena", earned.GetValueOrDefault($"{ItemSources.PVPSeasonReward}"));
        Had("ladder", earned.GetValueOrDefault($"{ItemSources.LadderSeasonReward}"));
    }

    void Had(string thing, long count)
    {
        if (!had.TryGetValue(thing, out var visits)) had[thing] = visits = [];
        visits.Add(count);
    }

    /// <summary>
    /// Notes a 0 also when nothing was there. Without it the later numbers would move up, and
    /// places would no longer stand for visits.
    /// </summary>
    void Once(string thing, bool isThere, Action take)
    {
        if (isThere) take();
        Had(thing, isThere ? 1 : 0);
    }

    void Leave()
    {
        Navigator.CloseToNonePopup();
        player.Game.Run(0.3);
    }

    void OpenChests()
    {
        AdvertisementManager.Instance.Videos = new Videos();
        player.Jewels(static () => Menu.controlAccessory!.OnClickTabChest());
        foreach (var (chest, card) in Scenes.FindAll<UIItemChest>().Take(2).Index())
        {
            Once($"chest {chest}", card.isFree, card.WatchAdsOpenChest);
            player.Game.Frames(Videos.Frames);
        }
    }

    void WinOnLadder()
    {
        var (ladder, told) = (Menu.controlUiLadder!, 0);
        ladder.Calculator();
        player.Game.RunUntil(() => ladder.IsOpened, 5);
        var group = ladder.AllGroupDataLadder;
        var win = new WinLoseUpdate { id = group.pdt.id, did = group.ldtu[0].dtl.id, ss = Account.dataEventLadder.currentLadderSeason };
        ServerManager.Instance.ModuleLadder.UpdateWinLose(Records.Write(win), code => told = code);
        // The answer comes by the callback some frames later. Until then told stays 0, and after
        // five seconds without an answer the check below sees that 0.
        player.Game.RunUntil(() => told != 0, 5);
        Assert.Equal(Answer.Good, told);
    }
}
