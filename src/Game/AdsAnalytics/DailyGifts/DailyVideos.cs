namespace Game;

/// <summary>Hands out the gifts for videos in the main menu.</summary>
static class DailyVideos
{
    public const string KeySaveRewarded = "RewardedInDay";

    /// <summary>The gifts that were taken today, so that the window can still show them.</summary>
    sealed class SaveDataRewarded
    {
        public List<Item> valueRewarded = [];
    }

    static UserAdsRewardData Taken => Hub.dataAccount!.rewardAdsMain;

    public static List<Item> Paid => Preferences.Keep<SaveDataRewarded>(KeySaveRewarded).valueRewarded;

    /// <summary>Hands out the next gift and counts it, in one save. Returns what the player has got.</summary>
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

    /// <summary>Hands out a gift after a battle.</summary>
    public static void TakeBonus(Item gift, string source, string sourceId)
    {
        Ledger.AddResource(gift, source, sourceId, isBuy: false);
        Taken.countVideoBonus++;
    }
}
