/*
 * Chooses which pack of offers is on sale, by an index kept in the player's record. A reset takes
 * the planned index and Restock moves it on by one, while Offers turns it into rows.
 */
namespace Game;

/// <summary>The market of lost things.</summary>
public static class LostProperty
{
    [LiveEvent]
    public static LiveEvent Row => new(LimitedEventType.EventSale,
        static account => account.dataEventSale,
        static account => account.dataEventSale.ClearData(Planned))
    {
        Title = "event_sale_title",
        Rows = static () => Packs.Max(static pack => pack.Count),
        Fault = static () => MarketOffer.FaultOf(Packs),
        Sells = static () => Packs.SelectMany(static pack => pack).Select(static offer => offer.Product),
    };

    static List<List<EventSaleItemData>> Packs => DynamicDataLoader.Instance.EventData.listEventSalePack;
    static UserDataEventSale Progress => Hub.dataAccount!.dataEventSale;
    static int Planned => ServerManager.Instance.ModuleEvent.GetIdEvent(LimitedEventType.EventSale, Packs.Count);

    public static IEnumerable<EventSaleItemData> Offers
    {
        get
        {
            // A save from the cloud may lack the pack.
            if (Progress.idpack < 0) Progress.idpack = Planned;
            // The table may have become shorter than the saved index expects: index 5 with three
            // packs shows the last one, at 2. The saved index itself stays 5.
            return Packs[Math.Min(Progress.idpack, Packs.Count - 1)];
        }
    }

    /// <summary>Puts the next pack on sale.</summary>
    public static void Restock() => Progress.TurnTo(Progress.idpack + 1, Packs.Count);
}
