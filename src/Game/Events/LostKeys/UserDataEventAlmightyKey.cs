namespace Game;

/// <summary>Keys for chests, and prizes for opening many.</summary>
[Short("ro=roll ir=listIdReward ft=listIdFreeTurnReward te=timeEvent")]
public sealed class UserDataEventAlmightyKey : EventRecord
{
    /// <summary>Chests opened.</summary>
    public int roll;
    public List<int> listIdReward = [];
    /// <summary>Free keys taken, by premium tier.</summary>
    public List<int> listIdFreeTurnReward = [];
}
