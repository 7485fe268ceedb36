namespace Game;

[Short("ro=roll ir=listIdReward ft=listIdFreeTurnReward te=timeEvent")]
public sealed class UserDataEventSuperWheel : EventRecord
{
    public int roll;
    public List<int> listIdReward = [];
    /// <summary>The tiers of members whose free coins were taken.</summary>
    public List<int> listIdFreeTurnReward = [];
}
