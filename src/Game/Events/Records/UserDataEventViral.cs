namespace Game;

/// Rewards for being there, at an hour or for a while.
public sealed class UserDataEventViral
{
    /// Claimed today, by id.
    public List<int> allRewardViralReceived = [];
    public TimeEvent? timeEvent;
    /// Seconds online today.
    public int timeCount;
}
