/*
 * Gives testers console commands that raise purchase counts. Two of them go through Sell to the
 * server's count, while cheatBuyData writes to the player's own record, and outside test mode none
 * does anything.
 */
namespace Game;

/// <summary>For the developer console, in test mode: other players, and a greedy one.</summary>
static class MarketCommands
{
    [Command("lets others have bought so many things, for the toads")]
    static void cheatTogether(int purchases) => Sell(LimitedEventType.EventBuyTogether, 0, purchases);

    [Command("lets others have taken so many of an offer that is there once")]
    static void subCountServer(int offer, int taken) => Sell(OneEach.Kind, offer, taken);

    [Command("lets the player have taken so many of such an offer")]
    static void cheatBuyData(int offer, int taken)
    {
        if (!GameManager.Instance.isTest) return;
        // Purchases are added one at a time, so zero or a negative number adds none.
        for (var purchase = 0; purchase < taken; purchase++) GameManager.Instance.dataAccount!.dataEventLimitedSale.AddBuyComplete(offer);
    }

    static void Sell(LimitedEventType market, int what, int number)
    {
        // The market must be running as well, or the command ends silently.
        if (GameManager.Instance.isTest && LimitedEvents.Now.IsHere(market))
            ServerManager.Instance.ModuleEvent.AddEventCount(market, what, number, static _ => { });
    }
}
