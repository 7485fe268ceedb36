namespace Game;

/// <summary>Goods for ladder points.</summary>
[Table("Data/LadderShopData")]
public sealed class DataLadderShop : ITable
{
    public List<ItemShopLadder> listDataLadderShop = [];

    void ITable.Load(TableTexts texts) => listDataLadderShop = [.. CSVReader.Read(texts.Main).Select(row => new ItemShopLadder(row))];
}

public sealed class ItemShopLadder(TableRow row)
{
    public readonly int id = row.Int("id");
    public readonly Item reward = row.Read("reward", cell => new Item(cell)), price = row.Read("price", cell => new Item(cell));

    /// <summary>How many can be bought in a season, and the lowest rank that can buy it.</summary>
    public readonly int quantity = row.Int("quantity"), rankRequired = row.Int("rankRequired");

    /// <summary>How often the hero has bought each row this season.</summary>
    static List<int> Counts => Hub.currentDataPlayer!.countDataBuyShopLadder;

    int Place => ObjectDataManager.Instance.laddershopData.listDataLadderShop.IndexOf(this);

    public int Left => quantity - Counts.ElementAtOrDefault(Place);

    public bool IsOwned => Hub.IsOwned(reward);

    /// <summary>False when it isn't for sale for this hero now, or he lacks the points.</summary>
    public bool CanBuy(int rank)
    {
        if (rank < rankRequired || Left < 1 || IsOwned) return false;
        if (Ledger.CheckResource(price)) return true;
        Menu.OpenNotificationBuyResource((TypeResourcesValue)price.id);
        return false;
    }

    public bool Buy(int rank) => CanBuy(rank) && Purchase.Try(price, new() { allItem = [reward] }, ItemSources.ShopLadder, $"{id}", () =>
    {
        while (Counts.Count <= Place) Counts.Add(0);
        Counts[Place]++;
    });
}
