namespace Game;

[Short("ro=roll ir=listIdReward ft=listIdFreeTurnReward te=timeEvent")]
public sealed class UserDataEventSuperWheel : EventRecord
{
    public int roll;
    public List<int> listIdReward = [];
    /// <summary>Free turns taken, by premium tier.</summary>
    public List<int> listIdFreeTurnReward = [];
}
