namespace Game;

/// <summary>The videos that the player has watched for a reward today.</summary>
[Short("cv=countVideoMainInDay ltv=lastTimeWatchVideo cvb=countVideoBonus")]
public sealed class UserAdsRewardData
{
    /// <summary>Videos in the main menu. This is the position of the next gift, too.</summary>
    public int countVideoMainInDay;

    /// <summary>By the server's clock.</summary>
    public TimeInGame lastTimeWatchVideo = new();

    /// <summary>Videos at the end of battles.</summary>
    public int countVideoBonus;

    /// <summary>How long the next gift takes. 0 or less when it can be taken.</summary>
    public int SecondsLeft(DateTime now) =>
        DynamicDataLoader.Instance.remoteConfigValue.TimeBetweenShowAds - (int)(now - lastTimeWatchVideo.DateTime).TotalSeconds;

    /// <summary>Each day anew.</summary>
    public void Reset()
    {
        countVideoMainInDay = countVideoBonus = 0;
        lastTimeWatchVideo = new(Today.OfServer);
        Preferences.Delete(DailyVideos.KeySaveRewarded);
    }
}
