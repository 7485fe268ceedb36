/*
 * Binds each row of the sale table to the player's purchase record, which limits how often it can
 * still be bought.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Sale", Written = "listEventSalePack/packList id maxBuy price originPrice=originalPrice idStoreAndroid=keyAndroid reward_+=rewards")]
    public List<List<EventSaleItemData>> listEventSalePack = [];
}

/// <summary>A bundle of lost things.</summary>
public sealed class EventSaleItemData(TableRow row) : MarketOffer(row)
{
    protected override LimitedEventType Market => LimitedEventType.EventSale;
    /// <summary>
    /// Purchases are counted by id alone, so rows with one id in two packs share their count.
    /// </summary>
    protected override int Left => maxBuy - Account.dataEventSale.GetNumberBuy(id);
    protected override string Source => ItemSources.EventSaleShop;

    protected override void Bought()
    {
        Account.dataEventSale.AddBuyComplete(id);
        PopupManager.Instance.PostEvent(EventID.BuyEventSaleSuccess, this);
    }
}
