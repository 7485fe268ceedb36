namespace Game;

/// <summary>Somebody who has few things, for all players together.</summary>
public static class OneEach
{
    public const LimitedEventType Kind = LimitedEventType.EventLimitedSale;

    [LiveEvent]
    public static LiveEvent Row => new(Kind,
        static account => ref account.dataEventLimitedSale.timeEvent,
        static account => account.dataEventLimitedSale.ClearData())
    {
        Title = "limited_sale_title",
        Window = TypeWindowInMainMenu.LimitedShop,
        Rows = static () => Packs.Max(static pack => pack.Count),
        Fault = static () => MarketOffer.FaultOf(Packs),
        Sells = static () => Packs.SelectMany(static pack => pack).Select(static offer => offer.Product),
        Greet = static account => account.dataEventLimitedSale.isAutoShow = true,
    };

    static List<List<EventLimitedSaleItemData>> Packs => DynamicDataLoader.Instance.EventData.listEventLimitedSalePackData;

    public static List<EventLimitedSaleItemData> Offers => Packs[ServerManager.Instance.ModuleEvent.GetIdEvent(Kind, Packs.Count)];
}
