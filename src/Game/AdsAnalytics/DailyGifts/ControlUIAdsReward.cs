/*
 * Shows the day's gifts for videos and lets the player claim only the next one. Opening draws the
 * gifts if the hero's level has changed, fills the views and marks what was taken; a timer keeps
 * the countdown fresh. WatchNextVideo starts the video, and its callback lets DailyVideos.Take pay
 * and count the gift before the window is touched. Rows, allItems and allReward share one index,
 * and Taken.countVideoMainInDay is the place of the next gift.
 */
namespace Game;

/// <summary>Gifts for videos in the main menu: a few a day, one after the other, with a wait between them.</summary>
public sealed class ControlUIAdsReward : AnimatorPanel
{
    /// <summary>Analytics are told of the first five videos.</summary>
    const int MostTold = 5;

    const float UntilNotice = 0.2f;

    public RewardAdsMainView example = null!;
    public Grid itemsGrid = null!;
    public Label brings = null!, totalAutoTime = null!;

    /// <summary>Stands in place of `brings` while there is no video.</summary>
    public SceneObject noticeNotHaveAds = null!;

    readonly List<RewardAdsMainView> allReward = [];
    List<List<Item>> allItems = [];

    /// <summary>The hero's level when the gifts were drawn.</summary>
    int level = -1;

    static UserAdsRewardData Taken => Hub.dataAccount!.rewardAdsMain;
    static List<CSVDataVideoRewardMain> Rows => ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain;

    protected override void OnCreated() => Every(1, 1, ShowNext, real: true);

    protected override void OnOpen()
    {
        if (Hub.currentDataPlayer!.Level != level) Roll();
        brings.Text = Localize.Text(Hub.isActiveAutoMode ? "postcard_brings" : "postcard_brings_time");
        var multiplier = Hub.dataCreatePlayer!.MultiRewardVideo;
        for (var i = 0; i < allItems.Count; i++) allReward[i].Init(i, allItems[i][0], Rows[i], multiplier);
        FadeOldVideo();
    }

    void Roll()
    {
        level = Hub.currentDataPlayer!.Level;
        allItems = Rows.ConvertAll(row => row.Roll(level));
        var paid = DailyVideos.Paid;
        // Taken gifts show what was noted when they were paid, not the new draw. The smaller count
        // keeps the index inside the note: with 3 taken and 2 noted, only places 0 and 1 are
        // replaced.
        for (var i = 0; i < Math.Min(Taken.countVideoMainInDay, paid.Count); i++) allItems[i] = [paid[i]];
        // The scene's example serves as the first view, and copies of it follow.
        while (allReward.Count < allItems.Count)
            allReward.Add(allReward.Count == 0 ? example : SceneObject.Make(example, itemsGrid.Object));
        itemsGrid.LayOut();
    }

    /// <summary>Marks the gifts that were taken today.</summary>
    void FadeOldVideo()
    {
        // With 2 taken, places 0 to 3 get -2, -1, 0 and 1: below 0 is taken, 0 is next.
        for (var i = 0; i < allItems.Count; i++) allReward[i].Show(i - Taken.countVideoMainInDay);
        totalAutoTime.Text = Hub.isActiveAutoMode
            ? Localize.Text("auto_mode_enable")
            : $"{UtilityGame.TotalAutoTime} {TimeText.Short(Ledger.TotalTimeAuto)}";
        // Has to follow the loop, as Show hides the button of its view and CountDownTime brings
        // back that of the next gift.
        ShowNext();
    }

    void ShowNext()
    {
        CheckShowNotiNotHaveAds();
        var next = Taken.countVideoMainInDay;
        if (IsOpened && next < allItems.Count) allReward[next].CountDownTime(Taken.SecondsLeft(Today.Now));
    }

    void CheckShowNotiNotHaveAds() => brings.Object.On = !(noticeNotHaveAds.On = !AdsManager.Instance.HaveAds());

    public void WatchNextVideo()
    {
        if (Taken.countVideoMainInDay >= allItems.Count || Taken.SecondsLeft(Today.Now) > 0) return;
        BaseTracking.Instance.firebase.ButtonClick(ItemSources.AdsReward, $"{AdsManager.Instance.HaveAds()}", 0);
        // Roll puts a new list into allItems, so the callback holds on to the one from which the
        // player chose.
        var drawn = allItems;
        AdsManager.Instance.ShowRewardedAds(AdsPlacement.ADS_MAIN, ItemSources.Main, () =>
        {
            var gift = DailyVideos.Take(drawn);
            // Take has raised the counter by now, so the first video is told as 1.
            Tell(Taken.countVideoMainInDay);
            Show(gift);
        });
    }

    void Show(ItemGroup gift)
    {
        // The player may have left the menu meanwhile.
        if (!this.IsAlive()) return;
        FadeOldVideo();
        var (title, words) = (Localize.Text("reward"), Localize.Text("notification_recieved"));
        var notice = new ItemDataPost(gift, title, words, isKeepParent: true);
        After(UntilNotice, () => this.PostEvent(EventID.ReceiveItemData, notice), real: true);
    }

    static void Tell(int count)
    {
        if (count > MostTold) return;
        BaseTracking.Instance.firebase.CompleteRewardVideo(count);
        BaseTracking.Instance.appslyer.CompleteRewardVideo(count);
    }
}
