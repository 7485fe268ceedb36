/*
 * Brings the prize boards of three limited events into a chosen state and hands back the running
 * game. Visit has GuestLooks open the page of the event and adds coins; the others build on it,
 * directly or through Eggs, Turned or List. From there a look either presses a button and runs for
 * a set time, to catch a movement, or changes the board or the account behind the page's back.
 * After such a change Again has to redraw the page.
 */
using static Game.LimitedEventType;

/// <summary>Boards of prizes, before their draws, in the middle of them and after.</summary>
static class BoardLooks
{
    [Look("board-eggs")]
    static Headless Eggs() => Visit(EventGrayGacha);

    [Look("board-eggs-light")]
    static Headless EggsLight() => Crack(1.6);

    /// <summary>
    /// The same click as in EggsLight, seen 2.6 seconds later.
    /// </summary>
    [Look("board-eggs-crack")]
    static Headless EggsCrack() => Crack(4.2);

    [Look("board-eggs-later")]
    static Headless EggsLater()
    {
        var game = Eggs();
        // The turns are taken on the board itself, past the button, so there is no movement to
        // wait for and the page learns of them only through Again.
        for (var turn = 0; turn < 5; turn++) FourteenEggs.Board.Turn();
        return Again(game);
    }

    [Look("board-eggs-gone")]
    static Headless EggsGone()
    {
        var game = Eggs();
        // Together with the 12 from Visit this is meant to pay for every draw, so that the loop
        // goes on until the board is empty. Turn answers null when it can give nothing more, and
        // that ends it.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.CoinRed, 100);
        while (FourteenEggs.Board.Turn() != null) { }
        return Again(game);
    }

    [Look("board-coins")]
    static Headless Coins()
    {
        var game = Eggs();
        Scenes.Find<BoardButtons>()!.OnOpenShop();
        game.Run(1);
        return game;
    }

    [Look("board-crosses-rule")]
    static Headless Rule() => Visit(EventSpecial);

    [Look("board-crosses-pen")]
    static Headless Pen()
    {
        var (game, page) = List();
        page.listRewardsItem[3].OnClick();
        game.Run(1);
        // The first mark has had a second to be finished; the second is caught after 0.22 seconds,
        // with the pen still moving.
        page.listRewardsItem[6].OnClick();
        game.Run(0.22);
        return game;
    }

    [Look("board-crosses")]
    static Headless Crosses()
    {
        var (game, page) = List();
        foreach (var thing in (int[])[3, 6]) page.listRewardsItem[thing].OnClick();
        // The two things have to be chosen before they are confirmed, and the draws come only
        // after that.
        page.OnConfirmRemove();
        for (var turn = 0; turn < 2; turn++) NotThoseTwo.Board.Turn();
        return Again(game);
    }

    [Look("board-umbrella")]
    static Headless Turned() => Visit(EventWeekendOffer, days: 4);

    /// <summary>As testers see it.</summary>
    [Look("board-umbrella-price")]
    static Headless Price()
    {
        var game = Turned();
        // The page is already drawn when the flag is set, so it must be shown again for the price
        // to appear.
        Hub.isTest = true;
        return Again(game);
    }

    [Look("board-umbrella-turns")]
    static Headless Turns()
    {
        var game = Turned();
        Scenes.Find<ControlUITabLimitedEventWeekendOffer>()!.OnClickSpin();
        game.Run(1.6);
        return game;
    }

    [Look("board-umbrella-offer")]
    static Headless Offer()
    {
        var game = Turned();
        Scenes.Find<ControlUITabLimitedEventWeekendOffer>()!.OnClickSpin();
        // Long enough for the spin to end and the offer to come up; Turns stops the same spin
        // after 1.6 seconds.
        game.Run(7);
        return game;
    }

    [Look("board-umbrella-bought")]
    static Headless Bought()
    {
        var game = Turned();
        // The purchase is written straight into the account, without a shop: the offer that was
        // spun and the one that was bought are the same.
        Account.dataEventWeekendOffer.idBundleSpin = Account.dataEventWeekendOffer.idBundle = 7;
        Account.dataEventWeekendOffer.isBuyOrigin = true;
        return Again(game);
    }

    static DataAccount Account => Hub.dataAccount!;

    static (Headless Game, ControlUITabLimitedEventSpecial Page) List()
    {
        var game = Visit(EventSpecial);
        var page = Scenes.Find<ControlUITabLimitedEventSpecial>()!;
        // The page opens with its rule, as Rule shows it. This call takes it on to the list, whose
        // items can then be clicked.
        page.UpdateFristTime();
        game.Run(0.5);
        return (game, page);
    }

    static Headless Crack(double time)
    {
        var game = Eggs();
        Scenes.Find<BoardButtons>()!.OnClickRotate();
        game.Run(time);
        return game;
    }

    static Headless Again(Headless game)
    {
        // One of the two finds nothing, depending on the board that is open: the loop then has no
        // pass, and the question mark below skips the call. This way one method serves every
        // board.
        foreach (var page in Scenes.FindAll<DrawPage>()) page.ShowItem();
        Scenes.Find<ControlUITabLimitedEventSpecial>()?.ShowItem();
        game.Run(1);
        return game;
    }

    static Headless Visit(LimitedEventType kind, int days = 0)
    {
        var game = GuestLooks.Visit(kind, days);
        // The coins come after the page has opened. A look that needs more adds them on top.
        Ledger.AddResource(TypeResources.Resources, (int)TypeResourcesValue.CoinRed, 12);
        return game;
    }
}
