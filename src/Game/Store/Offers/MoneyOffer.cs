namespace Game;

/// <summary>A bundle for money. Most are offered only for a while or once, and cost less than their goods one by one.</summary>
public abstract class MoneyOffer(TableRow row)
{
    public readonly int id = row.Int("id");

    /// <summary>Empty in tables without such columns, where the player chooses the goods.</summary>
    public readonly ItemGroup rewardData = new()
    {
        allItem = row.ContainsKey("reward_0") ? AccessoriesHelper.GetListItemFromDictionary("offers", row, "reward_") : [],
    };

    /// <summary>In US dollars: what is paid, and what the goods cost one by one.</summary>
    public readonly float price = row.Float("price"), originPrice = row.Float("originPrice", missing: row.Float("price"));

    readonly string StoreID = row.Text("idStoreAndroid");

    protected static DataAccount Account => Hub.dataAccount!;

    /// <summary>There is something in it, and it can be paid.</summary>
    public bool IsSound => rewardData.allItem.Count > 0 && (Cost.value > 0 || price > 0 && StoreID != "");

    /// <summary>In percent.</summary>
    public virtual int SavePercent => (int)MathF.Round((1 - price / originPrice) * 100);

    /// <summary>What the seal beside it says. Empty where it has none.</summary>
    public string SavingText => SavePercent > 0 ? Localize.Text(SaysSaving, NumberText.Percent(SavePercent / 100.0)) : SaysFullPrice;

    protected virtual string SaysSaving => "sale_up_to";
    protected virtual string SaysFullPrice => "";

    public string PriceString => Product is { Price: > 0 } product ? product.PriceText : WithoutStore(price);
    public virtual string OriginPriceString =>
        Product is { Price: > 0 } product ? product.PriceTextFor(originPrice) : WithoutStore(originPrice);

    /// <summary>The price while the store is closed.</summary>
    protected virtual string WithoutStore(float dollars) => IAPManager.InDollars(dollars);

    public virtual string Name => UtilityGame.GetLocalizeFromType(rewardData.allItem[0]);

    /// <summary>One more sentence about the goods.</summary>
    public virtual string Description => "";

    /// <summary>The player has something in it that can't be his twice.</summary>
    public virtual bool IsOwned => rewardData.allItem.Exists(Hub.IsOwned);

    /// <summary>It can't be bought any more.</summary>
    public virtual bool IsBought => false;

    /// <summary>The player has the money for it, or gets it before it ends. Only then it opens by itself.</summary>
    public bool IsInReach(DateTime end) => Product is not { } product || IAPManager.Instance.Store?.CanPay(product, end) != false;

    /// <summary>Its time is over. What was paid before is handed over all the same.</summary>
    protected virtual bool IsOver => false;

    /// <summary>The price of an offer that is sold for a currency of the game.</summary>
    public virtual Item Cost => new();

    public virtual void Buy() => Product?.Buy();

    /// <summary>The kind of offer, for analytics.</summary>
    protected abstract string Source { get; }

    /// <summary>What a buyer gets. What he has got in another way since he paid is left out.</summary>
    protected virtual ItemGroup Goods => AccessoriesHelper.Drawn(new() { allItem = rewardData.allItem.FindAll(item => !Hub.IsOwned(item)) });

    /// <summary>Nothing for offers that are sold for a currency of the game.</summary>
    public Product? Product => StoreID == "" ? null : new(StoreID, () => Name, price, () => Goods, Source, $"{id}")
    {
        IsGone = () => IsOwned || IsBought || IsOver,
        Granting = static isOn => Account.userDataLegendarySquad.isPurchase = isOn,
        Bought = Deliver,
    };

    /// <summary>Tells the player what he has got.</summary>
    protected void Deliver(ItemGroup goods)
    {
        Bought();
        PopupManager.Instance.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            goods, Name, UtilityGame.NotificationRecieved, isShowSkinOfAllHero: true, isBought: true));
    }

    /// <summary>Marks the offer as bought, in the same save as its goods, and tells its window.</summary>
    protected abstract void Bought();
}
