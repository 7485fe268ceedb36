/*
 * Holds the player's running totals in stored fields and only keeps them: no setter here reports
 * to analytics. Code outside reads and writes through the properties, adds earned and spent money
 * with the two money methods, and sets LastDayPlay, which raises DayPlay when the day changes.
 */
namespace Game;

/// <summary>What the player has done since the first day, for analytics.</summary>
public sealed class UserTrackingData
{
    [Stored] int levelMax, stageMax, sessionPlay, dayPlay;
    [Stored] long gemAchieve, gemSpend, skipAchieve, skipSpend;
    [Stored] int rewardAdsWatch, rewardAdsClick, interstitialAdsWatch, interstitialAdsClick;
    [Stored] int iapCount;
    [Stored] TimeInGame lastDay = new();
    [Stored] bool checkFixDayPlay;

    /// <summary>
    /// The setters store what they are given without comparing, so a caller that wants the highest
    /// level or stage must check before it writes.
    /// </summary>
    public int LevelMax { get => levelMax; set => levelMax = value; }
    public int StageMax { get => stageMax; set => stageMax = value; }
    public int SessionPlay { get => sessionPlay; set => sessionPlay = value; }
    public int DayPlay { get => dayPlay; set => dayPlay = value; }
    public long GemAchieve { get => gemAchieve; set => gemAchieve = value; }
    public long GemSpend { get => gemSpend; set => gemSpend = value; }
    public long SkipAchieve { get => skipAchieve; set => skipAchieve = value; }
    public long SkipSpend { get => skipSpend; set => skipSpend = value; }
    public int RewardAdsWatch { get => rewardAdsWatch; set => rewardAdsWatch = value; }
    public int RewardAdsClick { get => rewardAdsClick; set => rewardAdsClick = value; }
    public int InterstitialAdsWatch { get => interstitialAdsWatch; set => interstitialAdsWatch = value; }
    public int InterstitialAdsClick { get => interstitialAdsClick; set => interstitialAdsClick = value; }
    public int IapCount { get => iapCount; set => iapCount = value; }
    public bool CheckFixDayPlay { get => checkFixDayPlay; set => checkFixDayPlay = value; }

    /// <summary>Counts a day when the date is another one than before.</summary>
    public DateTime LastDayPlay
    {
        get => lastDay.DateTime;
        set
        {
            // Compares with the old date, so it has to run before the next line replaces it. Two
            // writes on one day raise DayPlay once at most.
            if (!lastDay.IsSameDay(value)) DayPlay++;
            lastDay = new(value);
        }
    }

    public void AddMoneyAchieve(TypeResources type, int id, long value)
    {
        // Ids are numbered per type, so the checks below hold only for Resources, and other types
        // leave the totals alone.
        if (type != TypeResources.Resources) return;
        if (id == (int)TypeResourcesValue.Skip) SkipAchieve = ValueChecking.CheckedAdd(SkipAchieve, value);
        if (id == (int)TypeResourcesValue.Soul) GemAchieve = ValueChecking.CheckedAdd(GemAchieve, value);
    }

    /// <summary>
    /// Adds the value as it is given to what was spent, and doesn't lower the achieved total:
    /// achieving 50 and spending 20 leaves 50 and 20.
    /// </summary>
    public void AddMoneySpend(TypeResources type, int id, long value)
    {
        if (type != TypeResources.Resources) return;
        if (id == (int)TypeResourcesValue.Skip) SkipSpend = ValueChecking.CheckedAdd(SkipSpend, value);
        if (id == (int)TypeResourcesValue.Soul) GemSpend = ValueChecking.CheckedAdd(GemSpend, value);
    }
}
