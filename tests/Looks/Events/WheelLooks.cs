/*
 * Leads to the prize wheels, either through their own window or as a guest's page among the
 * limited events. Enter sets the week, hands out coins and opens the window; Turn goes on to one
 * wheel, and Press draws on it. A look is thus a chain of these steps, stopped after a chosen
 * number of seconds. The guest pages take their way through GuestLooks.
 */
using static Game.LimitedEventType;

/// <summary>The wheels of the menu, and the weeks of their keepers.</summary>
static class WheelLooks
{
    [Look("wheel-choice")]
    static Headless Choice() => Enter(TypeWindowInMainMenu.LuckyPrize);

    [Look("wheel-lucky")]
    static Headless Lucky() => Turn(TypeLuckyPrize.Peasant, week: 4);

    [Look("wheel-royal")]
    static Headless Royal() => Turn(TypeLuckyPrize.Royal, week: 8);

    /// <summary>
    /// This look, Won and Prize are the same single draw on the royal wheel, left after 1.5, 4.4
    /// and 8 seconds. Change the length of the turn and the three numbers have to follow.
    /// </summary>
    [Look("wheel-turning")]
    static Headless Turning() => Press(Royal(), 1.5);

    [Look("wheel-ten")]
    static Headless Ten() => Press(Lucky(), 3, isMulti: true);

    /// <summary>Gems have just changed the prizes.</summary>
    [Look("wheel-others")]
    static Headless Others()
    {
        var game = Lucky();
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.Soul, 500);
        var window = Scenes.Find<ControlUILuckyPrizeWheel>()!;
        // The free refreshes are used up first, from freeRefreshMax down to one, so that the click
        // below has none left and must be paid from the 500 just given.
        for (var free = ObjectDataManager.Instance.luckyprizeData.freeRefreshMax; free > 0; free--) new FreeRefreshes(TypeLuckyPrize.Peasant).Use();
        window.OnClickReset();
        // Only a fifth of a second, to catch the prizes while the change is fresh.
        game.Run(0.2);
        return game;
    }

    [Look("wheel-won")]
    static Headless Won() => Press(Royal(), 4.4);

    [Look("wheel-prize")]
    static Headless Prize() => Press(Royal(), 8);

    [Look("wheel-chances")]
    static Headless Chances()
    {
        var game = Lucky();
        Scenes.Find<ControlUILuckyPrizeWheel>()!.OnClickPercent();
        game.Run(1);
        return game;
    }

    [Look("wheel-rules")]
    static Headless Rules()
    {
        var game = Lucky();
        Scenes.Find<ControlUILuckyPrizeWheel>()!.OnClickDescriotion();
        game.Run(1);
        return game;
    }

    [Look("guest-wheel")]
    static Headless LuckyWeek() => GuestLooks.Visit(EventWheel, 1);

    /// <summary>Today's coins are taken.</summary>
    [Look("guest-wheel-tomorrow")]
    static Headless Tomorrow()
    {
        var game = LuckyWeek();
        Hub.dataAccount!.dataEventWheel.claimedFreeTurn = true;
        var page = Scenes.Find<ControlTabLimitedEventWheel>()!;
        // The claim was written behind the page's back, so it is drawn again before its first view
        // is clicked.
        page.ShowItem();
        page.views[0].OnClick();
        game.Run(1);
        return game;
    }

    [Look("guest-royal-wheel")]
    static Headless RoyalWeek() => GuestLooks.Visit(EventSuperWheel, 1);

    [Look("guest-keys")]
    static Headless Keys() => GuestLooks.Visit(EventAlmightyKey, 1);

    static Headless Press(Headless game, double seconds, bool isMulti = false)
    {
        // Needs a wheel that is already open, as Turn leaves it; after Enter alone only the choice
        // of wheels has been asked for.
        var window = Scenes.Find<ControlUILuckyPrizeWheel>()!;
        if (isMulti) window.DrawTen();
        else window.DrawOne();
        game.Run(seconds);
        return game;
    }

    static Headless Turn(TypeLuckyPrize wheel, int week)
    {
        var game = Enter(TypeWindowInMainMenu.LuckyPrize, week);
        // Set before the wheel opens, so that it is there when the window first reads the account.
        Hub.dataAccount!.dataEventSuperWheel.roll = 6;
        ControlUILuckyPrizeWheel.Open(wheel);
        game.Run(1);
        return game;
    }

    static Headless Enter(TypeWindowInMainMenu window, int week = 4)
    {
        var game = MainMenuLooks.Start(stages: 11);
        game.Later(System.Globalization.ISOWeek.ToDateTime(2026, week, DayOfWeek.Monday).AddHours(9) - Clock.Utc);
        game.Load("mainMenu");
        game.Run(2);
        // Twelve coins of the one kind and three of the other are enough for a draw of ten on the
        // lucky wheel and a single one on the royal.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.CoinNormal, 12);
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.CoinVip, 3);
        Navigator.OpenPopupAndCloseParent(window);
        game.Run(1);
        return game;
    }
}
