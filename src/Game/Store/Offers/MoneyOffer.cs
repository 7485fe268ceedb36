namespace Game;

/// <summary>A bundle for money. Most are offered only for a while, or once, for less than their goods cost one by one.</summary>
public abstract class MoneyOffer(TableRow row)
{
    public readonly int id = row.Int("id");

    /// <summary>Nothing in a table without such columns: there the player chooses.</summary>
    public readonly ItemGroup rewardData = new()
    {
        allItem = row.ContainsKey("reward_0") ? AccessoriesHelper.GetListItemFromDictionary("offers", row, "reward_") : [],
    };

    /// <summary>In US dollars: what is paid, and what the goods cost one by one.</summary>
    public readonly float price = row.Float("price"), originPrice = row.Float("originPrice", missing: row.Float("price"));

    readonly string StoreID = row.Text("idStoreAndroid");

    protected static DataAccount Account => Hub.dataAccount!;

    /// <summary>In percent.</summary>
    public virtual int SavePercent => (int)MathF.Round((1 - price / originPrice) * 100);

    public string SavingText => NumberText.Percent(SavePercent / 100.0);
    public string PriceString => Product is { Price: > 0 } product ? product.PriceText : WithoutStore(price);
    public virtual string OriginPriceString =>
        Product is { Price: > 0 } product ? product.PriceTextFor(originPrice) : WithoutStore(originPrice);

    /// <summary>What a closed store would take.</summary>
    protected virtual string WithoutStore(float dollars) => IAPManager.InDollars(dollars);

    public virtual string Name => UtilityGame.GetLocalizeFromType(rewardData.allItem[0]);

    /// <summary>What else there is to say about it.</summary>
    public virtual string Description => "";

    /// <summary>Somebody or something in it is the player's already, and can't be his twice.</summary>
    public virtual bool IsOwned => rewardData.allItem.Exists(Hub.IsOwned);

    /// <summary>Bought as often as it may be.</summary>
    public virtual bool IsBought => false;

    /// <summary>For what was there only for a while. Who has paid before gets it all the same.</summary>
    protected virtual bool IsOver => false;

    /// <summary>For what gems buy.</summary>
    public virtual int Gems => 0;

    public virtual void Buy() => Product?.Buy();

    /// <summary>Tells analytics what kind of offer it was.</summary>
    protected abstract string Source { get; }

    /// <summary>What a buyer gets now. Whoever has got a part of it since he paid gets the rest.</summary>
    protected virtual ItemGroup Goods => AccessoriesHelper.Drawn(new() { allItem = rewardData.allItem.FindAll(item => !Hub.IsOwned(item)) });

    /// <summary>Nothing for what gems buy.</summary>
    public Product? Product => StoreID == "" ? null : new(StoreID, () => Name, price, () => Goods, Source, $"{id}")
    {
        IsGone = () => IsOwned || IsBought || IsOver,
        Granting = static isOn => Account.userDataLegendarySquad.isPurchase = isOn,
        Bought = Deliver,
    };

    /// <summary>For goods that are the player's now.</summary>
    protected void Deliver(ItemGroup goods)
    {
        Bought();
        PopupManager.Instance.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            goods, Name, UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true));
    }

    /// <summary>Marks it, and tells its window. Saved together with the goods.</summary>
    protected abstract void Bought();
}
