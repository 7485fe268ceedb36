using static Game.TypeResources;

namespace Game;

/// <summary>The spending rewards: what the player gets for the sum of all money spent. Each step is a tier of members, too.</summary>
[Table("Data/AccumulateSpendData")]
public sealed class DataAccumulateSpend : ITable
{
    /// <summary>The lowest first.</summary>
    public List<AccumulateSpendData> listAccumulateSpendData = [];

    void ITable.Load(TableTexts texts) =>
        listAccumulateSpendData = [.. CSVReader.Read(texts.Main).Select(row => new AccumulateSpendData(row))];
}

/// <summary>A step: the sum to spend, and its reward.</summary>
public sealed class AccumulateSpendData : ItemGroup
{
    /// <summary>Followed by a product's id. Keeps the price that the store named last.</summary>
    public const string KeyPrice = "StorePrice/", KeyPriceText = "StorePriceText/";

    /// <summary>Marks the step as taken in the save.</summary>
    public readonly int id;

    /// <summary>The sum in US dollars, for players who have never seen a store.</summary>
    public readonly float require;

    /// <summary>The product in `Products.Steps` whose price is the sum in the player's money.</summary>
    public readonly string keyIap;

    /// <summary>Replaces a companion, hero or costume that the player has already.</summary>
    readonly Item? overrideItem;

    public AccumulateSpendData(TableRow row)
    {
        id = row.Int("keyRewarded");
        require = row.Float("slot");
        keyIap = row.Text("idStoreAndroid");
        pu = row.Int("pu");
        if (row.Text("override", missing: "") != "") overrideItem = row.Read("override", AccessoriesHelper.Reward);
        allItem = AccessoriesHelper.GetListItemFromDictionary("Accumulate Spend Data", row, "reward_");
    }

    /// <summary>The sum in the player's currency.</summary>
    public float GetRequireLocaltion() => KnownPrice is > 0 and var price ? price : require;

    /// <summary>The price that the store names for the sum, or named last. 0 for players who have never seen a store.</summary>
    public float KnownPrice
    {
        get
        {
            var price = (float)IAPManager.Instance.GetPriceById(keyIap);
            if (price <= 0) return Preferences.Real(KeyPrice + keyIap);
            var text = IAPManager.Instance.GetPriceStringById(keyIap);
            if (Preferences.Real(KeyPrice + keyIap) != price || Preferences.Text(KeyPriceText + keyIap) != text)
            {
                Preferences.Set(KeyPrice + keyIap, price);
                Preferences.Set(KeyPriceText + keyIap, text);
            }
            return price;
        }
    }

    /// <summary>The sum with the sign of its currency, even while the store is closed. "" for players who have never seen a store.</summary>
    string Written => KnownPrice > 0 ? Preferences.Text(KeyPriceText + keyIap) : "";

    public string RequireStringLocal => Written is { Length: > 0 } price ? price : IAPManager.InDollars(require);

    /// <summary>Writes money spent in the currency of this step.</summary>
    public string InItsMoney(float money) =>
        Written is { Length: > 0 } price ? IAPManager.InMoneyOf(price, (decimal)KnownPrice, (decimal)money) : IAPManager.InDollars(money);

    /// <summary>The player has something in it already.</summary>
    public bool IsOverride => overrideItem != null && allItem.Exists(Hub.IsOwned);

    /// <summary>The reward as it would be handed out now.</summary>
    public ItemGroup GetAllReward() => With(Hub.IsOwned);

    /// <summary>The reward as it was handed out.</summary>
    public ItemGroup GetAllReward(bool isOverride) =>
        isOverride ? With(static item => item.type is TypeResources.Skin or TypeResources.Hero or PetSupport) : this;

    ItemGroup With(Predicate<Item> isReplaced) => new()
    {
        pu = pu,
        allItem = allItem.ConvertAll(item => overrideItem != null && isReplaced(item) ? overrideItem : item),
    };
}
