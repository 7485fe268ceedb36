using static Game.TypeResources;

namespace Game;

/// <summary>What money spent brings, in all. Its steps are the premium tiers, too.</summary>
[Asset]
public sealed class DataAccumulateSpend : ITable
{
    /// <summary>The lowest first.</summary>
    public List<AccumulateSpendData> listAccumulateSpendData = [];

    void ITable.Load(TableTexts texts) =>
        listAccumulateSpendData = [.. CSVReader.Read(texts.Main).Select(row => new AccumulateSpendData(row))];
}

/// <summary>A step: so much spent brings this.</summary>
public sealed class AccumulateSpendData : ItemGroup
{
    /// <summary>A product's id follows: what it cost when the store last said so.</summary>
    public const string KeyPrice = "StorePrice/", KeyPriceText = "StorePriceText/";

    /// <summary>Stands in the list of those taken.</summary>
    public readonly int id;

    /// <summary>In US dollars, for who has never seen a store.</summary>
    public readonly float require;

    /// <summary>Whoever has spent this sum is there: one of `Products.Steps`.</summary>
    public readonly string keyIap;

    /// <summary>For who has the companion, hero or costume already.</summary>
    readonly Item? overrideItem;

    public AccumulateSpendData(TableRow row)
    {
        id = row.Int("keyRewarded");
        require = row.Float("slot");
        keyIap = row.Text("idStoreAndroid");
        pu = row.Int("pu");
        if (row.Text("override", missing: "") != "") overrideItem = row.Read("override", cell => new Item(cell));
        allItem = AccessoriesHelper.GetListItemFromDictionary("Accumulate Spend Data", row, "reward_");
    }

    /// <summary>In the player's currency.</summary>
    public float GetRequireLocaltion() => KnownPrice is > 0 and var price ? price : require;

    /// <summary>What its sum is in the player's money, or was when the store last said so. 0 for who has never seen a store.</summary>
    public float KnownPrice
    {
        get
        {
            var price = (float)IAPManager.Instance.GetPriceById(keyIap);
            if (price <= 0) return Preferences.Real(KeyPrice + keyIap);
            if (Preferences.Real(KeyPrice + keyIap) != price || !Preferences.Has(KeyPriceText + keyIap))
            {
                Preferences.Set(KeyPrice + keyIap, price);
                Preferences.Set(KeyPriceText + keyIap, IAPManager.Instance.GetPriceStringById(keyIap));
            }
            return price;
        }
    }

    /// <summary>With the sign of its currency, also while the store is closed. "" for who has never seen a store.</summary>
    string Written => KnownPrice > 0 ? Preferences.Text(KeyPriceText + keyIap) : "";

    public string RequireStringLocal => Written is { Length: > 0 } price ? price : IAPManager.InDollars(require);

    /// <summary>Money spent, in the currency of this step.</summary>
    public string InItsMoney(float money) =>
        Written is { Length: > 0 } price ? IAPManager.Times(price, (decimal)KnownPrice, money / KnownPrice) : IAPManager.InDollars(money);

    /// <summary>Something in it is the player's already.</summary>
    public bool IsOverride => overrideItem != null && allItem.Exists(GameManager.Instance.IsOwned);

    /// <summary>As it would be handed out now.</summary>
    public ItemGroup GetAllReward() => With(GameManager.Instance.IsOwned);

    /// <summary>As it was handed out.</summary>
    public ItemGroup GetAllReward(bool isOverride) =>
        isOverride ? With(static item => item.type is TypeResources.Skin or TypeResources.Hero or PetSupport) : this;

    ItemGroup With(Predicate<Item> isReplaced) => new()
    {
        pu = pu,
        allItem = allItem.ConvertAll(item => overrideItem != null && isReplaced(item) ? overrideItem : item),
    };
}
