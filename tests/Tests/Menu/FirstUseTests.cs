/// <summary>The menu fills up as the road goes on.</summary>
public class FirstUseTests
{
    [Theory]
    [InlineData(0, false, "Profile")]
    [InlineData(5, false, "Profile Videos")]
    [InlineData(10, false, "Profile Best Days Videos")]
    [InlineData(15, false, "Profile Best Days Videos Premium Savings")]
    [InlineData(0, true, "Profile Premium Savings")]
    public void Ways_come_with_their_first_use(int stages, bool hasBought, string shown)
    {
        using var player = new Player();
        player.Win(stages);
        player.EnterMenu();
        if (hasBought) GameCounter.Instance.AddSpendLocalMoney(1);
        var (left, right) = (SceneMainMenu.Instance.controlsUI.controlPanelLeft, SceneMainMenu.Instance.controlsUI.controlPanelRight);
        (string Name, ButtonWithNotification? Way)[] ways =
        [
            ("Profile", left.buttonSaveGame), ("Best Days", left.buttonLeaderBoardGoogle),
            ("Videos", right.buttons[TypeWindowInMainMenu.AdsRewardMain]),
            ("Premium", left.buttonPremiumUser), ("Savings", right.buttons[TypeWindowInMainMenu.InvestmentDaily]),
        ];
        Assert.Equal(shown, string.Join(' ', ways.Where(way => way.Way!.Object.On).Select(way => way.Name)));
    }

    /// <summary>
    /// After three stages, or as soon as there is something to take. In the fourteenth week a guest gives each day, from the second on.
    /// On the first day the Long Night waits until survival is open, or until he has sold something: it pays with the feast's coins.
    /// </summary>
    [Theory]
    [InlineData(0, 10, 0, "")]
    [InlineData(2, 10, 0, "")]
    [InlineData(3, 10, 0, "Patience Lanterns")]
    [InlineData(0, 10, 300, "Patience")]
    [InlineData(0, 14, 0, "Lanterns")]
    [InlineData(3, 14, 0, "Patience", true)]
    [InlineData(3, 51, 0, "Patience", true)]
    [InlineData(10, 51, 0, "Patience Winter", true)]
    [InlineData(5, 51, 0, "Patience Winter", true, 1)]
    public void A_newcomer_sees_first_what_he_can_take(int stages, int week, int seconds, string shown, bool isFirstDay = false, int coins = 0)
    {
        using var player = new Player();
        foreach (var way in Player.WaysThatWait) Preferences.Delete($"MenuWayCame{way}");
        player.Win(stages);
        player.GoTo(week, 2);
        player.Put(TypeResourcesValue.EventCoin, coins);
        if (isFirstDay)
        {
            GameCounter.Instance.allTimeCounterData.createTime = new(Clock.Local);
            foreach (var way in (TypeWindowInMainMenu[])[TypeWindowInMainMenu.LimitedEvent, TypeWindowInMainMenu.NoelEvent])
                Preferences.Delete($"MenuWayCame{way}");
            player.EnterMenu();
        }
        player.Hub.dataAccount!.dataOnlineGift.timeInGameFromLastReceive = seconds;
        player.Game.Run(1.5);
        var right = SceneMainMenu.Instance.controlsUI.controlPanelRight;
        (string Name, ButtonWithNotification? Way)[] ways =
            [("Patience", right.buttonOnlineGift), ("Lanterns", right.buttonLimitedEvent), ("Winter", right.buttonNoel)];
        Assert.Equal(shown, string.Join(' ', ways.Where(way => way.Way!.Object.On).Select(way => way.Name)));
    }
}
