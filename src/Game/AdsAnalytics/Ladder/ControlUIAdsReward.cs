/*
 * Offers the day's gifts for videos in order and pays them out itself. Opening draws the gifts if
 * the hero's level has changed, fills the views and marks what was taken; a timer keeps the
 * countdown fresh. WatchNextVideo passes FinishClaim on as the callback of the video, and
 * FinishClaim notes, counts and pays the gift, then refreshes the window if it still exists. Rows,
 * allItems and allReward share one index, and Taken.countVideoMainInDay is the place of the next
 * gift.
 */
namespace Game;

/// <summary>Gifts for videos in the main menu: a few a day, one after the other, with a rest between them.</summary>
public sealed class ControlUIAdsReward : AnimatorPanel
{
    public const string KeySaveRewarded = "RewardedInDay";

    /// <summary>Analytics want to know how many players come so far.</summary>
    const int MostTold = 5;

    const float UntilNotice = 0.2f;

    /// <summary>What was taken today, so that the window still shows it.</summary>
    sealed class SaveDataRewarded
    {
        public List<Item> valueRewarded = [];
    }

    public RewardAdsMainView example = null!;
    public Grid itemsGrid = null!;
    public Label totalAutoTime = null!;

    readonly List<RewardAdsMainView> allReward = [];
    List<List<Item>> allItems = [];

    /// <summary>The hero's, when the gifts were drawn.</summary>
    int level = -1;

    static GameManager Hub => GameManager.Instance;
    static UserAdsRewardData Taken => Hub.dataAccount!.rewardAdsMain;
    static List<CSVDataVideoRewardMain> Rows => ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain;
    protected override void OnCreated() => Every(1, 1, ShowNext, real: true);

    protected override void OnOpen()
    {
        // As level starts at -1, the first opening draws; later ones keep that draw until the
        // hero's level differs.
        if (Hub.currentDataPlayer!.Level != level) Roll();
        var multiplier = Hub.dataCreatePlayer!.MultiRewardVideo;
        for (var i = 0; i < allItems.Count; i++) allReward[i].Init(i, allItems[i][0], Rows[i], multiplier);
        FadeOldVideo();
    }

    void Roll()
    {
        level = Hub.currentDataPlayer!.Level;
        allItems = Rows.ConvertAll(row => row.Roll(level));
        var paid = Paid();
        // Puts the noted gifts back over the new draw, so that taken places show what was paid. If
        // the counter says 1 and the note holds 2, only place 0 is replaced.
        for (var i = 0; i < Math.Min(Taken.countVideoMainInDay, paid.Count); i++) allItems[i] = [paid[i]];
        while (allReward.Count < allItems.Count)
            allReward.Add(allReward.Count == 0 ? example : SceneObject.Make(example, itemsGrid.Object));
        itemsGrid.LayOut();
    }

    /// <summary>
    /// Reads the note from its saved text, or starts an empty list if that can't be read. A gift
    /// added to the result is kept only once SetRecord writes it back.
    /// </summary>
    static List<Item> Paid() =>
        Records.TryRead<SaveDataRewarded>(Preferences.Text(KeySaveRewarded), out var saved) ? saved.valueRewarded : [];

    /// <summary>What was taken is ticked off, what comes later waits.</summary>
    void FadeOldVideo()
    {
        for (var i = 0; i < allItems.Count; i++) allReward[i].Show(isTaken: i < Taken.countVideoMainInDay);
        totalAutoTime.Text = $"{UtilityGame.TotalAutoTime} {TimeText.Short(ResourcesUtil.Instance.TotalTimeAuto)}";
        ShowNext();
    }

    void ShowNext()
    {
        var next = Taken.countVideoMainInDay;
        // After the last gift, next equals the number of gifts, and no view counts down.
        if (IsOpened && next < allItems.Count) allReward[next].CountDownTime(Taken.SecondsLeft(Today.Now));
    }

    public void WatchNextVideo()
    {
        // A wait of 0 seconds or less lets the video start.
        if (Taken.countVideoMainInDay >= allItems.Count || Taken.SecondsLeft(Today.Now) > 0) return;
        BaseTracking.Instance.firebase.ButtonClick(ItemSources.AdsReward, $"{AdsManager.Instance.HaveAds()}", 0);
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, ItemSources.Main, FinishClaim);
    }

    /// <summary>The gift and all that tells of it reach the disk together.</summary>
    void FinishClaim()
    {
        // The index is read before the counter goes up, since the note, the items and the seconds
        // must all belong to one gift. Index 2 pays from Rows[2], sets the counter to 3 and is
        // reported as "3".
        var (index, gift) = (Taken.countVideoMainInDay, new ItemGroup());
        var paid = Paid();
        // Only the first item is noted, as OnOpen gives the view no other.
        paid.Add(allItems[index][0]);
        Preferences.SetRecord(KeySaveRewarded, new SaveDataRewarded { valueRewarded = paid });
        // Adds the same items once per round: one item with a multiplier of 2 makes two entries,
        // while the note keeps the single one.
        for (var time = 0; time < Hub.dataCreatePlayer!.MultiRewardVideo; time++) gift.allItem.AddRange(allItems[index]);
        Taken.lastTimeWatchVideo = new(Today.Now);
        Taken.countVideoMainInDay = index + 1;
        ResourcesUtil.Instance.TotalTimeAuto += Rows[index].autoTime;
        ResourcesUtil.Instance.ReceiveItem(gift, ItemSources.AdsReward, $"{index + 1}", isBuy: false);
        Hub.ClaimGift();
        Tell(index + 1);
        // He may have left the menu by now.
        if (!this.IsAlive()) return;
        FadeOldVideo();
        var (title, words) = (Localize.Text("reward"), Localize.Text("notification_recieved"));
        var notice = new ItemDataPost(gift, title, words, isKeepParent: true);
        After(UntilNotice, () => this.PostEvent(EventID.ReceiveItemData, notice), real: true);
    }

    static void Tell(int count)
    {
        // Videos 1 to 5 are reported, the sixth and later ones are not.
        if (count > MostTold) return;
        BaseTracking.Instance.firebase.CompleteRewardVideo(count);
        BaseTracking.Instance.appslyer.CompleteRewardVideo(count);
    }
}
