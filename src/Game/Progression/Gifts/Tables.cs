/*
 * Gives access to the gift tables. Each property passes its own backing field by reference to
 * Table, with a loader that names the method to call on the loading class.
 */
namespace Game;

public partial class ObjectDataManager
{
    public DataItemDaily itemdailyData => Table(ref field, static from => from.LoadItemDaily());
    public DataOnlineGifts onlinegiftData => Table(ref field, static from => from.LoadOnlineGift());
    public DataNewPlayGift newplaygiftData => Table(ref field, static from => from.LoadNewPlayGiftData());
    public DataNotification notificationData => Table(ref field, static from => from.LoadNotification());

    /// <summary>
    /// An empty list stands in for a missing table, so callers can loop over it without a check.
    /// </summary>
    public List<ItemDaily> listItemDaily => itemdailyData?.listItemDaily ?? [];

    /// <summary>The newcomer's next gift. Nothing when he has had them all.</summary>
    public NewPlayGiftData? currentPlayGiftData =>
        newplaygiftData?.newPlayGiftData.ElementAtOrDefault(Hub.dataAccount!.playGiftData.currentGift);
}

public sealed partial class LoadResourceController
{
    /// <summary>
    /// The type argument alone tells Load which table is wanted.
    /// </summary>
    public DataItemDaily? LoadItemDaily() => Load<DataItemDaily>();
    public DataOnlineGifts? LoadOnlineGift() => Load<DataOnlineGifts>();
    public DataNewPlayGift? LoadNewPlayGiftData() => Load<DataNewPlayGift>();
    public DataNotification? LoadNotification() => Load<DataNotification>();
}
