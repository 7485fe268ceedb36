using System.Globalization;

namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("LimitedSale", Written = "listEventLimitedSalePackData/packList id maxBuy totalQuantity cost originalCost price originPrice=originalPrice idStoreAndroid=keyAndroid reward_+=rewards")]
    public List<List<EventLimitedSaleItemData>> listEventLimitedSalePackData = [];
}

/// <summary>A bundle from a stock for all players, sold for money or for a currency of the game.</summary>
public sealed class EventLimitedSaleItemData(TableRow row) : MarketOffer(row)
{
    const string Gem = ItemSources.ShopGem + ItemSources.EventLimitedSale;

    readonly int totalQuantity = row.Int("totalQuantity");

    /// <summary>The price in the game, and what the goods cost one by one.</summary>
    readonly Item cost = PriceIn(row, "cost"), originalCost = PriceIn(row, "originalCost");

    /// <summary>A number alone are gems. Other currencies say so: Resources:Gold:300.</summary>
    static Item PriceIn(TableRow row, string column) => row.Text(column, missing: "") == "" ? new()
        : row.Read(column, static cell => cell.Contains(':') ? ResourcesUtil.Price(cell) : new(TypeResourcesValue.Soul, int.Parse(cell, CultureInfo.InvariantCulture)));

    static ServerModuleEvent Module => ServerManager.Instance.ModuleEvent;
    static UserDataEventLimitedSale Progress => Account.dataEventLimitedSale;

    protected override LimitedEventType Market => OneEach.Kind;
    protected override int Left => Math.Max(0, Math.Min(maxBuy - Progress.GetNumberBuy(id), totalQuantity - Module.GetEventCount(Market, id)));
    protected override string Source => ItemSources.EventLimitedSale;

    /// <summary>Testers read how many all players have taken.</summary>
    public override string Description => Hub.isTest ? $"{Module.GetEventCount(Market, id)}/{totalQuantity}" : base.Description;

    public override Item Cost => cost;
    public override int SavePercent =>
        cost.value <= 0 ? base.SavePercent : originalCost.value > cost.value ? (int)((originalCost.value - cost.value) * 100L / originalCost.value) : 0;
    protected override string SaysSaving => "sale_percent";
    public override string OriginPriceString => cost.value > 0 ? Currencies.Amounts(originalCost) : base.OriginPriceString;

    /// <summary>A player who has a part of it can buy the rest, unlike other offers.</summary>
    public override bool IsOwned => rewardData.allItem.TrueForAll(Hub.IsOwned);

    public override void Buy()
    {
        if (IsOwned || !rewardData.allItem.Exists(Hub.IsOwned)) base.Buy();
        else PopupManager.Instance.OpenNotification(Localize.Text("you_already_have_item_in_pack"), base.Buy);
    }

    protected override void Pay()
    {
        if (cost.value <= 0) base.Pay();
        else if (!IsOwned && !IsBought && !IsOver)
            Purchase.Ask(Localize.Text("event_limited_sale_sure_buy"), cost, BuyByResouces);
    }

    /// <summary>The market may have closed while the question was open.</summary>
    void BuyByResouces()
    {
        if (IsBought || IsOver) return;
        var goods = Goods;
        var isPaid = Purchase.Try(cost, Gem, $"{id}", () =>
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
