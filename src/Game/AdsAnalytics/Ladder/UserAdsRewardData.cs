namespace Game;

/// <summary>Videos that were watched for a reward today.</summary>
[Short("cv=countVideoMainInDay ltv=lastTimeWatchVideo cvb=countVideoBonus")]
public sealed class UserAdsRewardData
{
    /// <summary>In the main menu; also the next reward's position.</summary>
    public int countVideoMainInDay;

    /// <summary>By the server's clock.</summary>
    public TimeInGame lastTimeWatchVideo = new();

    /// <summary>At the end of battles.</summary>
    public int countVideoBonus;

    /// <summary>Until the menu gives the next one. Below 1 it does.</summary>
    public int SecondsLeft(DateTime now)
    {
        // A clock that was set back makes nobody wait for it.
        if (lastTimeWatchVideo.DateTime > now) lastTimeWatchVideo = new(now);
        return DynamicDataLoader.Instance.remoteConfigValue.TimeBetweenShowAds - (int)(now - lastTimeWatchVideo.DateTime).TotalSeconds;
    }

    /// <summary>Each day anew.</summary>
    public void Reset()
    {
        countVideoMainInDay = countVideoBonus = 0;
        lastTimeWatchVideo = new(Today.OfServer);
        Preferences.Delete(DailyVideos.KeySaveRewarded);
    }
}
