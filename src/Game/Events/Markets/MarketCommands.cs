namespace Game;

/// <summary>For the developer console, in test mode: other players, and a greedy one.</summary>
static class MarketCommands
{
    /// <summary>Others have bought so many things, for the toads.</summary>
    [Command]
    static void cheatTogether(int purchases) => Sell(LimitedEventType.EventBuyTogether, 0, purchases);

    /// <summary>Others have taken so many of an offer that is there once.</summary>
    [Command]
    static void subCountServer(int offer, int taken) => Sell(OneEach.Kind, offer, taken);

    /// <summary>The player has.</summary>
    [Command]
    static void cheatBuyData(int offer, int taken)
    {
        if (!GameManager.Instance.isTest) return;
        for (var purchase = 0; purchase < taken; purchase++) GameManager.Instance.dataAccount!.dataEventLimitedSale.AddBuyComplete(offer);
    }

    static void Sell(LimitedEventType market, int what, int number)
    {
        if (GameManager.Instance.isTest && LimitedEvents.Now.IsHere(market))
            ServerManager.Instance.ModuleEvent.AddEventCount(market, what, number, static _ => { });
    }
}
