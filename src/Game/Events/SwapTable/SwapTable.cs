using static Game.TypeResourcesValue;

namespace Game;

/// <summary>Swaps things that the player has too many of.</summary>
public static class SwapTable
{
    /// <summary>The pack of visits that fall into a feast. Only these begin with empty pockets.</summary>
    const int FeastPack = 3;

    [LiveEvent]
    public static LiveEvent Row => new(LimitedEventType.EventExchange,
        static account => account.dataEventExchange,
        Reset)
    {
        Title = "event_exchange_title",
        Money = static () => IsFeast ? Money : null,
        Rows = static () => Packs.Max(static pack => pack.Count),
        Fault = static () => Packs.SelectMany(static pack => pack).Any(static offer => !offer.IsSound)
            ? "something is swapped for nothing, or never"
            : Packs.Select(EventSteps.FaultOf).FirstOrDefault(static fault => fault != "", ""),
    };

    static List<List<EventExchangeData>> Packs => DynamicDataLoader.Instance.EventData.allDataEventExchange;

    static int Pack => ServerManager.Instance.ModuleEvent.GetIdEvent(LimitedEventType.EventExchange, Packs.Count);

    public static List<EventExchangeData> Offers => Packs[Pack];

    /// <summary>The currency of the feast, in which all prices are. Nothing at other times.</summary>
    public static Item? Money => Pack == FeastPack && Offers[0].prices[0] is { type: TypeResources.Resources } price
        && (TypeResourcesValue)price.id is EventCoin or Lantern or Pumpkin or HappyTree or KelvoCoin or SeashellCoin ? price : null;

    /// <summary>It goes with its feast. The coins of the Long Night are taken away by that alone.</summary>
    static bool IsFeast => Money is { id: not (int)EventCoin };

    /// <summary>What is left of the last feast's currency is taken away.</summary>
    static void Reset(DataAccount account)
    {
        var (ledger, money) = (Ledger, Offers[0].prices[0]);
        if (IsFeast)
            ledger.SubResource(money.type, money.id, ledger.GetCountItemByIdItem(money.type, money.id),
                ItemSources.ResetEvent, $"{(TypeResourcesValue)money.id}".ToLowerInvariant());
        account.dataEventExchange.rewardedEvent = [];
        PickedThings.Now.Clear();
    }
}
