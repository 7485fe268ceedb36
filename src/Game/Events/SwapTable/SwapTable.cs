namespace Game;

/// <summary>Somebody who swaps what the player has too much of.</summary>
public static class SwapTable
{
    [LiveEvent]
    public static LiveEvent Row => new(LimitedEventType.EventExchange,
        static account => ref account.dataEventExchange.timeEvent,
        Reset)
    {
        Title = "event_exchange_title",
        Rows = static () => Packs.Max(static pack => pack.Count),
        Fault = static () => Packs.SelectMany(static pack => pack).Any(static offer => !offer.IsSound)
            ? "something is swapped for nothing, or never"
            : Packs.Select(EventSteps.FaultOf).FirstOrDefault(static fault => fault != "", ""),
        // Who finds no pumpkins has nothing to swap.
        Ends = static () => IsFeast && !LimitedEvents.Now.IsHere(LimitedEventType.Halloween)
            ? default
            : Hub.dataAccount!.dataEventExchange.timeEvent!.EndTime,
    };

    static List<List<EventExchangeData>> Packs => DynamicDataLoader.Instance.EventData.allDataEventExchange;

    public static List<EventExchangeData> Offers => Packs[ServerManager.Instance.ModuleEvent.GetIdEvent(LimitedEventType.EventExchange, Packs.Count)];

    /// <summary>A feast has money of its own.</summary>
    static bool IsFeast => Offers[0].prices[0] is { type: TypeResources.Resources, id: >= (int)TypeResourcesValue.Lantern };

    /// <summary>All prices of a feast are in this.</summary>
    public static Item? Money => IsFeast ? Offers[0].prices[0] : null;

    /// <summary>What is left of the last feast's money is worth nothing at this one.</summary>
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
