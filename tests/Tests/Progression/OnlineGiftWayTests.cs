/// <summary>The way to the gifts for staying: it tells how long the next one takes.</summary>
public class OnlineGiftWayTests
{
    /// <summary>
    /// With none taken the first gift is ready at 300 seconds, not at 125. After six there is
    /// nothing left to wait for, so even 9000 seconds bring no mark.
    /// </summary>
    [Theory]
    [InlineData(0, 125, false)]
    [InlineData(0, 300, true)]
    [InlineData(1, 599, false)]
    [InlineData(6, 9000, false)]
    public void It_is_marked_when_the_next_one_is_ready(int taken, int seconds, bool isReady)
    {
        using var player = Player.InMenu();
        var way = SceneMainMenu.Instance.controlsUI.controlPanelRight.buttonOnlineGift!;
        var progress = player.Hub.dataAccount!.dataOnlineGift;
        progress.idOnlineGiftCurent = taken;
        progress.timeInGameFromLastReceive = seconds;
        player.Game.Run(1.1);
        Assert.Equal((true, isReady), (way.Object.On, way.notification.On));
        // Left is read after the run, so the expected text follows the count as it stands then.
        Assert.Equal(isReady ? "Take it" : taken == 6 ? "Done" : UtilityGame.TimeSpanToString(TimeSpan.FromSeconds(progress.Left)), way.timeRemainingText.Text);
    }
}
