namespace Game;

[Short("cf=claimedFreeTurn ro=roll ir=listIdReward te=timeEvent")]
public sealed class UserDataEventWheel : EventRecord
{
    /// <summary>Today's coins were taken.</summary>
    public bool claimedFreeTurn;
    public int roll;
    /// <summary>The positions of the rewards that were taken.</summary>
    public List<int> listIdReward = [];
}
