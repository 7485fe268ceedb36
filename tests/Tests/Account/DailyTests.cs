/// <summary>
/// Covers what depends on the day or the hour: gifts, daily rewards, raid turns and a limited
/// experience ratio. The tests set preferences or the server time flag themselves instead of
/// waiting, and some call Return to see what holds in a new session.
/// </summary>
public class DailyTests
{
    [Fact]
    public void Free_gifts_run_out_and_are_back_another_day()
    {
        using var player = new Player();
        // Five claims leave the gift open, and the sixth starts the wait.
        Assert.Equal([false, false, false, false, false, true], Enumerable.Range(0, 6).Select(_ =>
        {
            player.Hub.ClaimGift();
            return player.Hub.cdGift;
        }));
        player.Return();
        var wait = player.Hub.CheckGift();
        // The wait is about four hours; the range leaves room for the time the test itself takes.
        Assert.InRange(wait.Hours * 60 + wait.Minutes, 238, 240);
        Assert.True(player.Hub.cdGift);
        Preferences.Set(GameManager.keyDayGriftVideo, Clock.Local.Day);
        player.Return();
        player.Hub.CheckGift();
        Assert.False(player.Hub.cdGift);
    }

    [Fact]
    public void A_daily_reward_needs_the_servers_time_and_counts_to_thirty()
    {
        using var player = new Player();
        player.Hub.ClampDailyReward();
        // Without the server's time the reward poses as collected, and a claim only brings a
        // notification.
        Assert.Equal((0, true, PopupType.Notification), (player.Device.dayCollectR, player.Hub.IsCollectedDailyReward(), PopupManager.Instance.currentPopup));
        UtilityGame.haveTimeServer = true;
        Assert.False(player.Hub.IsCollectedDailyReward());
        // One claim more than thirty shows that the count stops there.
        for (var day = 0; day < 31; day++) player.Hub.ClampDailyReward();
        Assert.Equal((30, true, false), (player.Device.dayCollectR, player.Hub.IsCollectedDailyReward(), player.Hub.IsTickedSaleGemDaily()));
    }

    [Fact]
    public void New_raids_bring_their_turns_and_leave_the_best_times()
    {
        using var player = new Player();
        List<RaidTotalLevel> raids = [new() { listMapState = [new()] }];
        MapLevelManager.Instance.listRaidMap = raids;
        player.Device.TurnRaid[0] = 0;
        player.Device.listBestTimeGold[0] = 55;
        raids[0].listMapState.Add(new());
        raids.AddRange([new(), new()]);
        player.Return();
        MapLevelManager.Instance.listRaidMap = raids;
        // The raid whose turns were used up stays at 0, and only the two new ones start with 2.
        Assert.Equal([0, 2, 2], player.Device.TurnRaid);
        Assert.Equal([55, 0], player.Device.GetBestTimeRaid(0));
    }

    [Theory]
    [InlineData(1, 3)]
    [InlineData(-1, 1)]
    public void A_limited_ratio_ends_at_its_time(int hours, int expected)
    {
        using var player = new Player();
        player.Device.LimitedRatioExp = 3;
        // An expiry one hour ago gives the plain ratio 1, and asking for the ratio also removes
        // the preference.
        Preferences.SetRecord(UtilityGame.ExpiryDateLimitedExpRatio, new TimeInGame(Clock.Local.AddHours(hours)));
        Assert.Equal((expected, hours > 0), (player.Device.RatioExp, Preferences.Has(UtilityGame.ExpiryDateLimitedExpRatio)));
    }
}
