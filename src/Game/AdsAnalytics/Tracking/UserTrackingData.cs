/*
 * Keeps running totals in stored fields and passes most changes on to analytics as user
 * properties. Code outside writes through the properties, whose setters store the value and then
 * call Tell. The two money methods and LastDayPlay go through those setters too, so their changes
 * are told as well. A value set before the service is ready is stored but not told, and
 * SetProperty can tell the current values again.
 */
namespace Game;

/// <summary>Counts what the player has done since his first day, and tells analytics of each change.</summary>
[Short("""
    lv=levelMax st=stageMax ssp=sessionPlay dp=dayPlay ga=gemAchieve gs=gemSpend sa=skipAchieve ss=skipSpend raw=rewardAdsWatch
    rac=rewardAdsClick iaw=interstitialAdsWatch iac=interstitialAdsClick ic=iapCount ldp=lastDay cf=checkFixDayPlay
    """)]
public sealed class UserTrackingData
{
    /// <summary>
    /// The Short list above refers to these fields by name, so a field renamed here must be renamed
    /// there too.
    /// </summary>
    [Stored] int levelMax, stageMax, sessionPlay, dayPlay;
    [Stored] long gemAchieve, gemSpend, skipAchieve, skipSpend;
    [Stored] int rewardAdsWatch, rewardAdsClick, interstitialAdsWatch, interstitialAdsClick;
    [Stored] int iapCount;
    [Stored] TimeInGame lastDay = new();
    [Stored] bool checkFixDayPlay;

    /// <summary>
    /// The assignment inside the argument stores the value before Tell runs, so it is kept even
    /// when nobody listens. The setter takes lower values as well: callers compare first, as
    /// LogLevelUp does, to keep a maximum.
    /// </summary>
    public int LevelMax { get => levelMax; set => Tell("level", levelMax = value); }
    public int StageMax { get => stageMax; set => Tell("stage", stageMax = value); }
    public int SessionPlay { get => sessionPlay; set => Tell("session_play", sessionPlay = value); }
    public int DayPlay { get => dayPlay; set => Tell("number_day_play", dayPlay = value); }
    public long GemAchieve { get => gemAchieve; set => Tell("money_achieve", gemAchieve = value); }
    public long GemSpend { get => gemSpend; set => Tell("money_spend", gemSpend = value); }
    public long SkipAchieve { get => skipAchieve; set => Tell("money_achieve_skip", skipAchieve = value); }
    public long SkipSpend { get => skipSpend; set => Tell("money_spend_skip", skipSpend = value); }
    public int RewardAdsWatch { get => rewardAdsWatch; set => Tell("reward_video_watch", rewardAdsWatch = value); }
    /// <summary>
    /// Clicks are only stored, here and for interstitials, and SetProperty leaves them out.
    /// </summary>
    public int RewardAdsClick { get => rewardAdsClick; set => rewardAdsClick = value; }
    public int InterstitialAdsWatch { get => interstitialAdsWatch; set => Tell("interstitial_watch", interstitialAdsWatch = value); }
    public int InterstitialAdsClick { get => interstitialAdsClick; set => interstitialAdsClick = value; }
    public int IapCount { get => iapCount; set => Tell("iap_count", iapCount = value); }
    public bool CheckFixDayPlay { get => checkFixDayPlay; set => checkFixDayPlay = value; }

    /// <summary>Writing another date than before counts a day.</summary>
    public DateTime LastDayPlay
    {
        get => lastDay.DateTime;
        set
        {
            // This must come before lastDay is overwritten, or the dates would always match. With
            // DayPlay at 3, the first write on a new day makes it 4, and a second write on that
            // day leaves it at 4.
            if (!lastDay.IsSameDay(value)) DayPlay++;
            lastDay = new(value);
        }
    }

    public void AddMoneyAchieve(TypeResources type, int id, long value)
    {
        // An id is read as a TypeResourcesValue only for this type, so an equal number of another
        // type must not get further.
        if (type != TypeResources.Resources) return;
        if (id == (int)TypeResourcesValue.Skip) SkipAchieve = ValueChecking.CheckedAdd(SkipAchieve, value);
        if (id == (int)TypeResourcesValue.Soul) GemAchieve = ValueChecking.CheckedAdd(GemAchieve, value);
    }

    public void AddMoneySpend(TypeResources type, int id, long value)
    {
        if (type != TypeResources.Resources) return;
        // Skip and Soul have separate totals, and other ids change nothing. Writing to the
        // property instead of the field is what tells analytics the new sum.
        if (id == (int)TypeResourcesValue.Skip) SkipSpend = ValueChecking.CheckedAdd(SkipSpend, value);
        if (id == (int)TypeResourcesValue.Soul) GemSpend = ValueChecking.CheckedAdd(GemSpend, value);
    }

    /// <summary>Tells all values again, as a copy has replaced the save.</summary>
    public void SetProperty() =>
        (LevelMax, StageMax, SessionPlay, DayPlay, GemAchieve, GemSpend, SkipAchieve, SkipSpend, RewardAdsWatch, InterstitialAdsWatch, IapCount) =
        (LevelMax, StageMax, SessionPlay, DayPlay, GemAchieve, GemSpend, SkipAchieve, SkipSpend, RewardAdsWatch, InterstitialAdsWatch, IapCount);

    /// <summary>
    /// Without a BaseTracking instance the call does nothing, so the totals can be changed before
    /// one exists.
    /// </summary>
    static void Tell(string property, long value) => BaseTracking.Instance?.firebase.SetUserProperty(property, value);
}
