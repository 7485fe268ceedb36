namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Coins", Written = "listeventGrayGachaShop id reward price money_price idStoreAndroid")]
    public List<EventGrayGachaDataShop> listeventGrayGachaShop = [];
}

/// <summary>Coins for the boards.</summary>
public sealed class EventGrayGachaDataShop(TableRow row) : BagOffer(row, row.Read("reward", AccessoriesHelper.Reward), "money_price")
{
    protected override string Source => ItemSources.EventAmazing;

    /// <summary>The shop closes after a purchase, so that nobody buys a second pack by pressing on.</summary>
    protected override void Bought(ItemGroup goods)
    {
        Scenes.Find<ControlUIEventGrayGachaShop>()?.Close();
        PopupManager.Instance.PostEvent(EventID.ReceiveItemData, new ItemDataPost(
            goods, UtilityGame.GetLocalizeFromType(reward), UtilityGame.NotificationRecieved, isKeepParent: true, isShowSkinOfAllHero: true));
    }
}
