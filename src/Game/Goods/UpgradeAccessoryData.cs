namespace Game;

/// <summary>What combining two accessories of a rarity costs, and how often it works, by their level.</summary>
public sealed class UpgradeAccessoryData
{
    public RarityType rarity;
    public List<Item> goldPrices = [], soulPrices = [];
    public List<RateItem> combineRate = [];

    /// <summary>The next level.</summary>
    public void Add(TableRow row)
    {
        goldPrices.Add(row.Read("price_1", price => new Item(price)));
        soulPrices.Add(row.Read("price_2", price => new Item(price)));
        combineRate.Add(new(combineRate.Count, row.Float("combineRate")));
    }
}
