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

    static GameManager Hub => GameManager.Instance;
    static UserAdsRewardData Taken => Hub.dataAccount!.rewardAdsMain;

    public static List<Item> Paid =>
        Records.TryRead<SaveDataRewarded>(Preferences.Text(KeySaveRewarded), out var saved) ? saved.valueRewarded : [];

    /// <summary>The next of those that were drawn. Answers what came: gift, rest and count are one step.</summary>
    public static ItemGroup Take(List<List<Item>> drawn)
    {
        var (index, gift) = (Taken.countVideoMainInDay, new ItemGroup());
        Preferences.SetRecord(KeySaveRewarded, new SaveDataRewarded { valueRewarded = [.. Paid, drawn[index][0]] });
        for (var time = 0; time < Hub.dataCreatePlayer!.MultiRewardVideo; time++) gift.allItem.AddRange(drawn[index]);
        Taken.lastTimeWatchVideo = new(Today.Now);
        Taken.countVideoMainInDay = index + 1;
        ResourcesUtil.Instance.TotalTimeAuto += ObjectDataManager.Instance.videorewardmainData.listDataVideoRewardMain[index].autoTime;
        ResourcesUtil.Instance.ReceiveItem(gift, ItemSources.AdsReward, $"{index + 1}", isBuy: false);
        Hub.ClaimGift();
        return gift;
    }
}
