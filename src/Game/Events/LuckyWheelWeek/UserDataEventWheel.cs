namespace Game;

[Short("cf=claimedFreeTurn ro=roll ir=listIdReward te=timeEvent")]
public sealed class UserDataEventWheel : EventRecord
{
    /// <summary>Today's.</summary>
    public bool claimedFreeTurn;
    public int roll;
    /// <summary>Prizes for many rolls, by position.</summary>
    public List<int> listIdReward = [];
}
