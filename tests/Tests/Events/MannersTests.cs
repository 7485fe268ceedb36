/*
 * Lives through seven days with three visits each, for a player who has won 60 stages and holds an
 * investment, and notes which windows open by themselves. Visit enters the menu afresh, then looks
 * once a second for seven seconds, noting and closing what it finds. The test leaves out the gift
 * windows and allows one other window a day at most. The market, the investment and a starter
 * package must still turn up within the week, so showing nothing doesn't pass.
 */
using System.Globalization;
using Window = Game.TypeWindowInMainMenu;

/// <summary>Whoever has savings, is offered heroes and comes on a market day is called only once all the same.</summary>
public sealed class MannersTests : IDisposable
{
    const int Days = 7, Visits = 3;

    static readonly Window[] Gifts = [Window.Event, Window.ShowItems, Window.GiftRetention];

    readonly Player player = new();

    public void Dispose() => player.Dispose();

    /// <summary>From the Thursday before each kind of market on.</summary>
    [Theory]
    [InlineData(9, "EventSaleGem")]
    [InlineData(21, "EventBonusGem")]
    [InlineData(23, "EventSuggest")]
    [InlineData(35, "LimitedShop")]
    public void One_window_a_day_opens_beside_the_gifts(int week, string market)
    {
        LanguageManager.Instance.InitLanguage();
        Player.GiftsOpen(true);
        player.Win(stages: 60);
        player.EnterMenu();
        player.Hub.ReceiveInvestment(0, 1);
        // Later takes a span, so the present time is subtracted to arrive at nine on Thursday.
        player.Game.Later(ISOWeek.ToDateTime(2026, week, DayOfWeek.Thursday).AddHours(9) - Clock.Utc);
        var days = new List<string>[Days];
        for (var day = 0; day < Days; day++)
        {
            // Except also removes repeats, so a day's count is of different windows.
            days[day] = [.. Enumerable.Range(0, Visits).SelectMany(_ => Visit()).Except(Gifts).Select(window => $"{window}")];
            player.Game.Later(TimeSpan.FromDays(1));
        }
        Assert.All(days, day => Assert.InRange(day.Count, 0, 1));
        var all = days.SelectMany(day => day).ToList();
        Assert.Contains(market, all);
        Assert.Contains("InvestmentDailyMultiPackage", all);
        Assert.Contains(all, window => window.StartsWith("StarterPackage", StringComparison.Ordinal));
    }

    List<Window> Visit()
    {
        player.Return();
        player.Hub.SelectPlayerStartGame(0);
        player.EnterMenu();
        var opened = new List<Window>();
        for (var second = 0; second < 7; second++)
        {
            player.Game.Run(1);
            // An open popup is confirmed first, so that it doesn't hold up the windows behind it.
            if (!PopupManager.Instance.IsAllPopupClose()) Controls.Tap(Controls.Confirm);
            if (Navigator.currentWindow == Window.None) continue;
            opened.Add(Navigator.currentWindow);
            Navigator.BackGlobalWindow();
        }
        return opened;
    }
}
