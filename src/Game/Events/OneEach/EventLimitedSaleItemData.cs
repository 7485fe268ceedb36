namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("LimitedSale", Written = "listEventLimitedSalePackData/packList id maxBuy totalQuantity cost=cost.value paidWith=cost originalCost=originalCost.value price originPrice=originalPrice idStoreAndroid=keyAndroid reward_+=rewards")]
    public List<List<EventLimitedSaleItemData>> listEventLimitedSalePackData = [];
}

/// <summary>A bundle from a stock for all players, sold for money or gems.</summary>
public sealed class EventLimitedSaleItemData(TableRow row) : MarketOffer(row)
{
    const string Gem = ItemSources.ShopGem + ItemSources.EventLimitedSale;

    readonly int totalQuantity = row.Int("totalQuantity");

    /// <summary>The price in gems, and what the goods cost one by one.</summary>
    readonly int cost = IsForGems(row) ? row.Int("cost", missing: 0) : throw row.Bad("paidWith", "only gems are taken here"),
        originalCost = row.Int("originalCost", missing: 0);

    /// <summary>Another server may ask for gold. Nobody shall pay as many gems.</summary>
    static bool IsForGems(TableRow row) =>
        row.Text("paidWith", missing: "") is not { Length: > 0 } price || new Item(price) is { type: TypeResources.Resources, id: (int)TypeResourcesValue.Soul };

    static ServerModuleEvent Module => ServerManager.Instance.ModuleEvent;
    static UserDataEventLimitedSale Progress => Account.dataEventLimitedSale;

    protected override LimitedEventType Market => OneEach.Kind;
    protected override int Left => Math.Max(0, Math.Min(maxBuy - Progress.GetNumberBuy(id), totalQuantity - Module.GetEventCount(Market, id)));
    protected override string Source => ItemSources.EventLimitedSale;

    public override int Gems => cost;
    public override int SavePercent => cost <= 0 ? base.SavePercent : originalCost > cost ? (originalCost - cost) * 100 / originalCost : 0;
    public override string OriginPriceString => cost > 0 ? Currencies.Amounts(new Item(TypeResourcesValue.Soul, originalCost)) : base.OriginPriceString;

    /// <summary>A player who has a part of it can buy the rest, unlike other offers.</summary>
    public override bool IsOwned => rewardData.allItem.TrueForAll(Hub.IsOwned);

    public override void Buy()
    {
        if (IsOwned || !rewardData.allItem.Exists(Hub.IsOwned)) base.Buy();
        else PopupManager.Instance.OpenNotification(Localize.Text("you_already_have_item_in_pack"), base.Buy);
    }

    protected override void Pay()
    {
        if (cost <= 0) base.Pay();
        else if (!IsOwned && !IsBought && !IsOver)
            Purchase.Ask(Localize.Text("event_limited_sale_sure_buy"), new(TypeResourcesValue.Soul, cost), BuyForGems);
    }

    /// <summary>The market may have closed while the question was open.</summary>
    void BuyForGems()
    {
        if (IsBought || IsOver) return;
        var goods = Goods;
        var isPaid = Purchase.Try(new(TypeResourcesValue.Soul, cost), Gem, $"{id}", () =>
        {
            if (!Ledger.ReceiveItem(goods, ItemSources.EventLimitedSale, $"{id}", isBuy: true)) return false;
            Deliver(goods);
            return true;
        });
        if (isPaid) SaveCloudManager.Instance.AutoBackupData();
    }

    protected override void Bought()
    {
        Progress.AddBuyComplete(id);
        Module.AddEventCount(Market, id, 1, static _ => { });
        PopupManager.Instance.PostEvent(EventID.BuyEventLimitedSale, this);
    }
}
