namespace Game;

/// <summary>Rewards for being there, at an hour or for a while.</summary>
[Short("rvr=allRewardViralReceived te=timeEvent t=timeCount")]
public sealed class UserDataEventViral : EventRecord
{
    /// <summary>Claimed today, by id.</summary>
    public List<int> allRewardViralReceived = [];
    /// <summary>Seconds online today.</summary>
    [Ticks] public int timeCount;
}
