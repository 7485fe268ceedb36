/*
 * Registers the limited sale as a live event and picks the pack of offers for the present visit.
 * Row gives the event system the player's record, its reset and checks that run over all packs,
 * while Offers takes the one pack whose index ModuleEvent returns for the number of packs. The two
 * tester commands raise the shared count and the player's own count, from which an offer works out
 * how many are left.
 */
namespace Game;

/// <summary>The market with a small stock that all players share.</summary>
public static class OneEach
{
    public const LimitedEventType Kind = LimitedEventType.EventLimitedSale;

    [LiveEvent]
    public static LiveEvent Row => new(Kind,
        static account => account.dataEventLimitedSale,
        static account => account.dataEventLimitedSale.ClearData())
    {
        Title = "limited_sale_title",
        Window = TypeWindowInMainMenu.LimitedShop,
        Rows = static () => Packs.Max(static pack => pack.Count),
        Fault = static () => MarketOffer.FaultOf(Packs),
        Sells = static () => Packs.SelectMany(static pack => pack).Select(static offer => offer.Product),
        AtStart = static account => account.dataEventLimitedSale.isAutoShow = true,
    };

    static List<List<EventLimitedSaleItemData>> Packs => DynamicDataLoader.Instance.EventData.listEventLimitedSalePackData;

    public static List<EventLimitedSaleItemData> Offers => Packs[ServerManager.Instance.ModuleEvent.GetIdEvent(Kind, Packs.Count)];

    [TesterCommand("lets others have taken so many of an offer that is there once")]
    static void subCountServer(int offer, int taken)
    {
        if (Row.IsHere) ServerManager.Instance.ModuleEvent.AddEventCount(Kind, offer, taken, static _ => { });
    }

    [TesterCommand("lets the player have taken so many of such an offer")]
    static void cheatBuyData(int offer, int taken)
    {
        // AddBuyComplete raises the count by one, so a taken of 3 needs three calls; zero or less
        // changes nothing.
        for (var purchase = 0; purchase < taken; purchase++) Hub.dataAccount!.dataEventLimitedSale.AddBuyComplete(offer);
    }
}
