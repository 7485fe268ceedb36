namespace Game;

/// <summary>The gift after a fight whose video is being watched. If the program ends meanwhile, nobody offers it again: it comes when its hero does.</summary>
public sealed class AwaitedGift
{
    public Item gift = new();
    public string source = "", sourceId = "";

    /// <summary>The video still runs.</summary>
    [NonSerialized] public bool isWatched;

    static AwaitedGift Now => Preferences.Keep<AwaitedGift>(KeyOf(Hub.selectedSlotId));

    /// <summary>Each hero has his own: experience is for nobody else. The first one has the key of versions with one for all.</summary>
    static string KeyOf(int slotId) => DataAccount.OwnRecords + nameof(AwaitedGift) + (slotId > 0 ? $"{slotId}" : "");

    public static void Note(Item gift, string source, string sourceId)
    {
        var note = Now;
        (note.gift, note.source, note.sourceId, note.isWatched) = (new(gift), source, sourceId, true);
    }

    public static void Forget() => Forget(Hub.selectedSlotId);

    /// <summary>Drops that of a deleted hero.</summary>
    public static void Forget(int slotId) => Preferences.Delete(KeyOf(slotId));

    /// <summary>Runs in the menu, as some gifts are for a hero.</summary>
    public static void Take()
    {
        if (Now is not { isWatched: false, gift: { value: > 0 } gift } note) return;
        DailyVideos.TakeBonus(gift, note.source, note.sourceId);
        Forget();
        PopupManager.Instance.TellAlong(() => Localize.Text(
            "fight_gift_arrived", $"{UtilityGame.ConvertKMT(gift.value)} {ResourcesUtil.GetNameLocalizeFromType(gift.type, gift.id)}"));
    }
}
