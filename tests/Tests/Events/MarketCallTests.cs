/*
 * Checks on which visits a market's window opens by itself. Visit moves the clock to a day and
 * hour, restarts the game, enters the menu and returns the names of the windows that opened, in
 * their order. The tests chain such visits, since each result depends on what earlier ones have
 * already shown. Between them they change one stored thing, such as a purchase or the time of the
 * last call, and expect the next visit to differ.
 */
using System.Globalization;
using Window = Game.TypeWindowInMainMenu;

/// <summary>Markets open by themselves, but nothing shouts.</summary>
public sealed class MarketCallTests : IDisposable
{
    readonly Player player = new();

    public MarketCallTests() => LanguageManager.Instance.InitLanguage();

    public void Dispose() => player.Dispose();

    /// <summary>Comes by, looks at all that opens by itself, and closes it.</summary>
    string Visit(int week, int day, double hour = 9)
    {
        // Day 1 is Monday, so week 9 and day 6 mean the Saturday of that week.
        player.Game.Later(ISOWeek.ToDateTime(2026, week, DayOfWeek.Monday).AddDays(day - 1).AddHours(hour) - Clock.Utc);
        player.ReturnKilled();
        player.EnterMenu();
        var opened = new List<Window>();
        for (var second = 0; second < 12; second++)
        {
            player.Game.Run(1);
            if (Navigator.currentWindow == Window.None) continue;
            opened.Add(Navigator.currentWindow);
            // Closing makes room for the next window and keeps this one from being noted again a
            // second later. If none opens, the result is an empty string.
            Navigator.BackGlobalWindow();
        }
        return string.Join(", ", opened);
    }

    /// <summary>On each of its days once, beside the daily gift.</summary>
    [Theory]
    [InlineData(9, "EventSaleGem")]
    [InlineData(21, "EventBonusGem")]
    [InlineData(11, "LimitedShop")]
    public void A_market_calls_once_a_day(int week, string window)
    {
        // This visit gets the player's first hour over with, in which no market calls.
        Visit(week, 4);
        Player.GiftsOpen(true);
        Assert.Equal($"Event, {window}", Visit(week, 6));
        Assert.Equal("", Visit(week, 6, 10));
        Player.GiftsOpen(false);
        Assert.Equal(window, Visit(week, 7));
        Assert.Equal("", Visit(week + 1, 1));
    }

    /// <summary>Lost things are told of once.</summary>
    [Fact]
    public void A_notice_comes_once_a_market()
    {
        Visit(23, 4);
        player.Win(stages: 5);
        player.Game.Frames(1);
        Assert.Equal("EventSuggest", Visit(23, 6));
        Assert.Equal("", Visit(23, 7));
        // The notice was used up for week 23, but the market of week 49 is a new one and may tell
        // of itself again.
        Visit(49, 4);
        Assert.Equal("EventSuggest", Visit(49, 5));
    }

    /// <summary>Who has looked in today isn't told of empty shelves.</summary>
    [Theory]
    [InlineData(2, "")]
    [InlineData(1, "EventSuggest")]
    public void Nobody_is_called_to_empty_shelves(int bought, string opened)
    {
        Visit(23, 4);
        Visit(23, 6);
        player.Hub.managerFeatureMain.See(static today => ref today.wasNotiLimitedEventSale);
        // Two of each offer are for sale. Bought twice, all shelves are empty and nothing opens;
        // bought once, there is something left to call for.
        foreach (var offer in LostProperty.Offers)
            for (var purchase = 0; purchase < bought; purchase++) player.Hub.dataAccount!.dataEventSale.AddBuyComplete(offer.id);
        player.Win(stages: 5);
        player.Game.Frames(1);
        Assert.Equal(opened, Visit(23, 6, 10));
    }

    [Fact]
    public void It_comes_again_for_who_wants_that()
    {
        Visit(9, 1);
        Visit(9, 6);
        // The visit at nine has used up Saturday's call. Without a time of the last one, the visit
        // at ten gets it again.
        player.Device.timeTickSaleGem = TimeInGame.Never;
        player.Game.Frames(1);
        Assert.Equal("EventSaleGem", Visit(9, 6, 10));
    }

    /// <summary>And not in a player's first hour.</summary>
    [Fact]
    public void It_never_comes_beside_an_offer()
    {
        Assert.Equal("", Visit(9, 6));
        // The offer takes the day's only window, so the market stays silent at noon and calls on
        // Sunday.
        WindowOfTheDay.Take(Window.LimitedOffer);
        player.Game.Frames(1);
        Assert.Equal("", Visit(9, 6, 12));
        Assert.Equal("EventSaleGem", Visit(9, 7));
    }

    /// <summary>On a newcomer's first day its sign waits for survival.</summary>
    [Fact]
    public void A_feast_calls_nobody_before_its_sign_has_come()
    {
        Visit(43, 1);
        // The account is now as young as a newcomer's, and the line below forgets that the sign
        // ever came. The feast has to wait until the next day.
        GameCounter.Instance.allTimeCounterData.createTime = new(Clock.Local);
        Preferences.Delete($"MenuWayCame{Window.HalloweenPopup}");
        player.Game.Frames(1);
        Assert.Equal("", Visit(43, 1, 12));
        Assert.Equal("HalloweenPopup", Visit(43, 2));
    }
}
