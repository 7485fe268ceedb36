namespace Game;

/// <summary>Gifts for videos in the main menu: a few a day, each once.</summary>
static class DailyVideos
{
    public const string KeySaveRewarded = "RewardedInDay";

    /// <summary>What was taken today, so that the window still shows it.</summary>
    sealed class SaveDataRewarded
    {
        public List<Item> valueRewarded = [];
    }

    static UserAdsRewardData Taken => Hub.dataAccount!.rewardAdsMain;

    public static List<Item> Paid => Preferences.Keep<SaveDataRewarded>(KeySaveRewarded).valueRewarded;

    /// <summary>The next of those that were drawn. Answers what came: gift, rest and count are one step.</summary>
    public static ItemGroup Take(List<List<Item>> drawn)
    {
        var (index, gift) = (Taken.countVideoMainInDay, new ItemGroup());
        Paid.Add(new(drawn[index][0]));
        for (var time = 0; time < Hub.dataCreatePlayer!.MultiRewardVideo; time++) gift.allItem.AddRange(drawn[index]);
        Taken.lastTimeWatchVideo = new(Today.Now);
        Taken.countVideoMainInDay = index + 1;
        Ledger.TotalTimeAuto += ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain[index].autoTime;
        Ledger.ReceiveItem(gift, ItemSources.AdsReward, $"{index + 1}", isBuy: false);
        Hub.ClaimGift();
        return gift;
    }

    /// <summary>A gift after a battle. What he has learned goes to the hero who still fights.</summary>
    public static void TakeBonus(Item gift, string source, string sourceId, ManagerModeBase? battle = null)
    {
        if (battle?.AddExpToHero(gift) != true) Ledger.AddResource(gift, source, sourceId, isBuy: false);
        Taken.countVideoBonus++;
    }
}
