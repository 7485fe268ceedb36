namespace Game;

/// <summary>Videos that were watched for a reward today.</summary>
public sealed class UserAdsRewardData
{
    /// <summary>In the main menu; also the next reward's position.</summary>
    public int countVideoMainInDay;
    public TimeInGame lastTimeWatchVideo = new();
    /// <summary>At the end of battles.</summary>
    public int countVideoBonus;
}
