using static Game.ResourcesFolderPath;

namespace Game;

public partial class ObjectDataManager
{
    public DataItemDaily itemdailyData => Table(ref field, static from => from.LoadItemDaily());
    public DataOnlineGifts onlinegiftData => Table(ref field, static from => from.LoadOnlineGift());
    public DataNewPlayGift newplaygiftData => Table(ref field, static from => from.LoadNewPlayGiftData());
    public DataNotification notificationData => Table(ref field, static from => from.LoadNotification());

    public List<ItemDaily> listItemDaily => itemdailyData?.listItemDaily ?? [];

    /// <summary>The newcomer's next gift. Nothing when he has had them all.</summary>
    public NewPlayGiftData? currentPlayGiftData =>
        newplaygiftData?.newPlayGiftData.ElementAtOrDefault(Hub.dataAccount!.playGiftData.currentGift);
}

public sealed partial class LoadResourceController
{
    public DataItemDaily? LoadItemDaily() => Load<DataItemDaily>(FORDER_DATA, "ItemDailyData");
    public DataOnlineGifts? LoadOnlineGift() => Load<DataOnlineGifts>(FORDER_DATA, "OnlineGiftData");
    public DataNewPlayGift? LoadNewPlayGiftData() => Load<DataNewPlayGift>(FORDER_DATA, "NewPlayGiftData");
    public DataNotification? LoadNotification() => Load<DataNotification>(FORDER_DATA, "NotificationData");
}
