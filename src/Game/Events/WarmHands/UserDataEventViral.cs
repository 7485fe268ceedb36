namespace Game;

/// <summary>Rewards for being there, at an hour or for a while.</summary>
[Short("rvr=allRewardViralReceived te=timeEvent t=timeCount")]
public sealed class UserDataEventViral : EventRecord
{
    /// <summary>The ids of the rewards that were taken today.</summary>
    public List<int> allRewardViralReceived = [];
    /// <summary>Seconds of play today.</summary>
    [Ticks] public int timeCount;
}
