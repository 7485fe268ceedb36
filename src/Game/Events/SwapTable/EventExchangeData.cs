namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Exchange", Written = "allDataEventExchange/allDataExchange id maxClaim price_+=prices reward_+=rewards")]
    public List<List<EventExchangeData>> allDataEventExchange = [];
}

/// <summary>What the swap table gives, and what it takes for that.</summary>
public sealed class EventExchangeData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int maxClaim = row.Int("maxClaim");

    /// <summary>Each has a place of its own, by position.</summary>
    public readonly List<Item> prices = Items(row, "price_").allItem;

    public bool IsSound => maxClaim > 0 && prices.Count > 0 && prices.TrueForAll(static price => price.value > 0);

    static UserDataEventExchange Progress => Hub.dataAccount!.dataEventExchange;

    public int Claimed => Progress.NumberTimesClaim(id);

    /// <summary>There is no more of it, or no use for it.</summary>
    public bool IsDone => Claimed >= maxClaim || Hub.IsOwned(rewardItems.allItem[0]);

    /// <summary>These are no two alike: the player says which he gives.</summary>
    public static bool IsPicked(Item price) => UtilityGame.IsUnixWithSameId(price.type);

    /// <summary>What lies there for it, or what he has.</summary>
    public long Has(int place) => IsPicked(prices[place])
        ? PickedThings.Now.Of(id, place).Count
        : Ledger.GetCountItemByIdItem(prices[place].type, prices[place].id);

    public bool IsPaid => prices.Index().All(price => Has(price.Index) >= price.Item.value);

    /// <summary>Among what lies there.</summary>
    public int HighestLevel => PickedThings.Now.Of(id).Select(static thing => thing.level).DefaultIfEmpty().Max();

    /// <summary>The first place where he has to lay something down, and can; below 0 there is none.</summary>
    public int PlaceToFill => prices.FindIndex(price =>
        IsPicked(price) && Has(prices.IndexOf(price)) < price.value && Ledger.CheckResource(price));

    /// <summary>All of it in one step, or nothing.</summary>
    public ItemGroup? Swap()
    {
        PickedThings.Now.Prune();
        var ledger = Ledger;
        var (gift, things) = (AccessoriesHelper.Drawn(rewardItems), PickedThings.Now.Of(id));
        if (IsDone || !IsPaid || !ledger.CanAddResource(gift.allItem)) return null;
        var done = Purchase.TryAll([.. prices.Where(price => !IsPicked(price))], ItemSources.EventExchange, $"{id}", () =>
        {
            ledger.GiveItem(things, ItemSources.EventExchange, $"{id}");
            Progress.ClaimExchange(id);
            ledger.ReceiveItem(gift, ItemSources.EventExchange, $"{id}", isBuy: false);
        });
        PickedThings.Now.Prune();
        return done ? gift : null;
    }
}
