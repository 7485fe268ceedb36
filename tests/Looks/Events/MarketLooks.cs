/*
 * Brings the menu to the week in which a given market is held and shows its page, its own window
 * or the shop. Open does the common part: it moves the clock, loads the menu and opens a window.
 * Visit goes one step further and clicks the tab of the market. Looks that need a history change
 * the account or the cards afterwards, on the page that already stands, and run on a little before
 * they hand the game back.
 */
using System.Globalization;
using static Game.LimitedEventType;
using Menu = Game.TypeWindowInMainMenu;

/// <summary>The markets of the year.</summary>
static class MarketLooks
{
    [Look("market-lost")]
    static Headless Lost() => Visit(EventSale);

    /// <summary>In another week, when one thing is sold out.</summary>
    [Look("market-lost-later")]
    static Headless LostLater()
    {
        // Another pack leads WeekOf to another week of the same market, so the clock differs from
        // the plain look.
        var game = Visit(EventSale, pack: 1);
        Hub.dataAccount!.dataEventSale.boughtEvent = [new() { id = 4, times = 2 }, new() { id = 7, times = 1 }];
        game.Run(1.1);
        return game;
    }

    [Look("market-one-each")]
    static Headless OneEach() => Visit(EventLimitedSale);

    /// <summary>Another server may sell for any currency.</summary>
    [Look("market-currencies")]
    static Headless Currencies()
    {
        var game = OneEach();
        string[] prices = ["Resources:Gold:3000", "Resources:CoinNormal:3", "Resources:Stamina:40", "Resources:LadderPoint:60"];
        // The first four cards are filled anew, past the market's own goods. The old price is the
        // new one with a nought behind it, thus ten times as much: "Resources:CoinNormal:3" was
        // "Resources:CoinNormal:30".
        foreach (var (place, price) in prices.Index())
            Scenes.FindAll<OfferCard>()[place].Show(new EventLimitedSaleItemData(new TableRow("offers", 1)
            {
                ["id"] = $"{place}", ["maxBuy"] = "1", ["totalQuantity"] = "1", ["cost"] = price, ["originalCost"] = $"{price}0",
                ["price"] = "0", ["idStoreAndroid"] = "", ["reward_0"] = "KeyItem:4:1",
            }), 0);
        game.Run(0.2);
        return game;
    }

    [Look("market-half-moon")]
    static Headless HalfMoon() => Visit(EventSaleGem);

    [Look("market-full-moon")]
    static Headless FullMoon() => Visit(EventBonusGem);

    [Look("market-toads")]
    static Headless Toads() => Visit(EventBuyTogether);

    [Look("market-sack")]
    static Headless Sack()
    {
        var game = Visit(EventSpend);
        LimitedEvents.Now.Buy(24);
        game.Run(1.1);
        return game;
    }

    /// <summary>Two days have their present, today's is taken.</summary>
    [Look("market-days")]
    static Headless Days()
    {
        var game = Visit(EventContinuousSpend);
        var days = Hub.dataAccount!.dataEventContinuousSpend;
        (days.numberDaycomplete, days.indexLastDayComplete, days.allRewardHasReceived) = (2, 5, [0, 1]);
        // The days were written straight into the account while the page was open, so it is told
        // to draw them again.
        Scenes.Find<ControlTabLimitedEventSteps>()!.ShowItem();
        game.Run(1);
        return game;
    }

    [Look("market-half-moon-rises")]
    static Headless HalfMoonRises() => Open(EventSaleGem, Menu.EventSaleGem);

    [Look("market-full-moon-rises")]
    static Headless FullMoonRises() => Open(EventBonusGem, Menu.EventBonusGem);

    [Look("market-notice")]
    static Headless Notice() => Open(EventSale, Menu.EventSuggest);

    [Look("shop-half-moon")]
    static Headless HalfMoonShop() => Open(EventSaleGem, Menu.Shop);

    [Look("shop-full-moon")]
    static Headless FullMoonShop() => Open(EventBonusGem, Menu.Shop);

    /// <summary>Any guest with a page of his own, as he comes.</summary>
    public static Headless Visit(LimitedEventType kind, int pack = 0)
    {
        var game = Open(kind, window: null, pack);
        // First throws if no such window is open, so a market that fails to appear ends the look
        // instead of giving a wrong picture.
        Scenes.FindAll<ControlUILimitedEvent>().First(static window => window.IsOpened).OnClickTab(kind);
        game.Run(1);
        return game;
    }

    /// <summary>On the Saturday of his week. Without a window of its own he shows his page.</summary>
    static Headless Open(LimitedEventType kind, Menu? window, int pack = 0)
    {
        var game = MainMenuLooks.Start(stages: 6);
        // The clock must be right before the list of present guests is read below; a kind that is
        // missing there makes First throw.
        game.Later(ISOWeek.ToDateTime(2026, Visitors.WeekOf(kind, pack), DayOfWeek.Saturday).AddHours(9) - Clock.Utc);
        game.Load("mainMenu");
        game.Run(0.9);
        Hub.dataAccount!.boughtData.listUserDataBuy[1].isFirstBuyGem = false;
        // Only without a given window is the guest looked up. HalfMoonShop passes the shop and
        // skips the search, while Visit passes null and gets the window named in the guest's row.
        Navigator.OpenPopupAndCloseParent(window ?? LimitedEvents.Now.All.First(guest => guest.Kind == kind).Window);
        game.Run(1.5);
        return game;
    }
}
