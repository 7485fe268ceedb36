namespace Game;

/// Videos that were watched for a reward today.
public sealed class UserAdsRewardData
{
    /// In the main menu; also the next reward's position.
    public int countVideoMainInDay;
    public TimeInGame lastTimeWatchVideo = new();
    /// At the end of battles.
    public int countVideoBonus;
}
