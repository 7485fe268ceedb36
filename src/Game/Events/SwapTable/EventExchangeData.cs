namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Exchange", Written = "allDataEventExchange/allDataExchange id maxClaim price_+=prices reward_+=rewards")]
    public List<List<EventExchangeData>> allDataEventExchange = [];
}

/// <summary>A swap: what it gives, and what it takes.</summary>
public sealed class EventExchangeData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int maxClaim = row.Int("maxClaim");

    /// <summary>Each price keeps its place on the table.</summary>
    public readonly List<Item> prices = AccessoriesHelper.GetPricesFromDictionary("Live events", row, "price_");

    public bool IsSound => maxClaim > 0 && prices.Count > 0 && prices.TrueForAll(static price => price.value > 0 && CanBeLaidDown(price));

    /// <summary>Nobody can part with a costume, or with what isn't there.</summary>
    static bool CanBeLaidDown(Item price) =>
        price.type is TypeResources.RarityItem or TypeResources.FragmentAccessory || ResourcesUtil.IsCounted(price.type, price.id);

    static UserDataEventExchange Progress => Hub.dataAccount!.dataEventExchange;

    public int Claimed => Progress.NumberTimesClaim(id);

    /// <summary>The swap was made as often as it may be, or the player has its goods already.</summary>
    public bool IsDone => Claimed >= maxClaim || Hub.IsOwned(rewardItems.allItem[0]);

    /// <summary>No two things of these types are alike, so the player picks which ones he gives.</summary>
    public static bool IsPicked(Item price) => UtilityGame.IsUnixWithSameId(price.type);

    /// <summary>How many things were laid down for this price. For other goods, how many the player has.</summary>
    public long Has(int place) => IsPicked(prices[place])
        ? PickedThings.Now.CurrentChoose(id, place).Count
        : Ledger.GetCountItemByIdItem(prices[place].type, prices[place].id);

    public bool IsPaid => prices.Index().All(price => Has(price.Index) >= price.Item.value);

    /// <summary>The highest level among the things that were laid down.</summary>
    public int HighestLevel => PickedThings.Now.CurrentChoose(id).Select(static thing => thing.level).DefaultIfEmpty().Max();

    /// <summary>The first price for which the player can still lay something down; -1 without one.</summary>
    public int PlaceToFill => prices.FindIndex(price =>
        IsPicked(price) && Has(prices.IndexOf(price)) < price.value && Ledger.CheckResource(price));

    /// <summary>Pays all prices and hands out the goods, or does nothing.</summary>
    public ItemGroup? Swap()
    {
        PickedThings.Now.CheckNotHaveItem();
        var ledger = Ledger;
        var (gift, things) = (AccessoriesHelper.Drawn(rewardItems), PickedThings.Now.CurrentChoose(id));
        if (IsDone || !IsPaid) return null;
        var done = Purchase.TryAll([.. prices.Where(price => !IsPicked(price))], ItemSources.EventExchange, $"{id}", () =>
        {
            if (!ledger.ReceiveItem(gift, ItemSources.EventExchange, $"{id}", isBuy: false)) return false;
            ledger.GiveItem(things, ItemSources.EventExchange, $"{id}");
            Progress.ClaimExchange(id);
            return true;
        });
        PickedThings.Now.CheckNotHaveItem();
        return done ? gift : null;
    }
}
