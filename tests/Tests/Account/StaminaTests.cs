/// <summary>
/// Checks how stamina returns with time, by setting the stored start of the wait, calling
/// CheckStamina and comparing the new amount and the time left. Points come back up to a limit of
/// 100, and a begun wait carries over from one check to the next.
/// </summary>
public class StaminaTests
{
    /// <summary>
    /// Seconds until one point is back: after 3.5 periods, 1050 seconds, 90 becomes 93 and 150
    /// seconds are left.
    /// </summary>
    const int Period = 300;

    /// <summary>Stamina and seconds since the last wait began; then the new stamina and the seconds that are left.</summary>
    [Theory]
    [InlineData(90, 3.5 * Period, 93, Period / 2)]
    [InlineData(90, Period - 1, 90, 1)]
    [InlineData(99, 5 * Period, 100, Period)]
    [InlineData(100, 2 * Period, 100, Period)]
    [InlineData(130, 2 * Period, 130, Period)]
    [InlineData(0, 1e8, 100, 200)]
    [InlineData(50, -5000, 50, Period)]
    [InlineData(50, double.NaN, 50, Period)]
    public void Stamina_comes_back_by_the_clock(long stamina, double elapsed, long expected, int left)
    {
        using var player = new Player();
        player.Ledger.GetResource<UserResourceItem>(TypeResources.Resources)!.AddOrOverrideValue((int)TypeResourcesValue.Stamina, stamina);
        // A negative elapsed time puts the start in the future, and NaN stands for no start at
        // all. Both give no points and a full wait.
        player.Device.timeSaveStamina = double.IsNaN(elapsed) ? TimeInGame.Never : new(Clock.Local.AddSeconds(-elapsed));
        var wait = player.Hub.CheckStamina();
        Assert.Equal((expected, left), (player.Ledger.GetResourceStamina, wait.Minutes * 60 + wait.Second));
    }

    /// <summary>Whoever comes back every half period gets every point.</summary>
    [Fact]
    public void A_begun_point_is_not_lost()
    {
        using var player = new Player();
        player.Put(TypeResourcesValue.Stamina, 50);
        player.Device.timeSaveStamina = new(Clock.Local.AddSeconds(-1.5 * Period));
        player.Hub.CheckStamina();
        // The first check paid one point of the 1.5 periods. The half that was left and this half
        // make the second; a restarted wait would end at 51.
        player.Game.Run(Period / 2 + 1);
        player.Hub.CheckStamina();
        Assert.Equal(52, player.Ledger.GetResourceStamina);
    }

    [Fact]
    public void The_wait_begins_when_stamina_falls_below_its_limit()
    {
        using var player = new Player();
        player.Device.timeSaveStamina = new(Clock.Local.AddHours(-9));
        player.Hub.SubStatmina(5, "test", "");
        Assert.Equal((95, true), (player.Ledger.GetResourceStamina, player.Device.timeSaveStamina.DateTime > Clock.Local.AddSeconds(-2)));
        player.Game.Run(200);
        player.Hub.SubStatmina(5, "test", "");
        // 200 and 101 seconds make one period only if the second loss did not restart the wait: 95
        // - 5 + 1 = 91.
        player.Game.Run(101);
        player.Hub.CheckStamina();
        Assert.Equal(91, player.Ledger.GetResourceStamina);
    }
}
