namespace Game;

/// <summary>Keys for chests, and prizes for opening many.</summary>
[Short("ro=roll ir=listIdReward ft=listIdFreeTurnReward te=timeEvent")]
public sealed class UserDataEventAlmightyKey : EventRecord
{
    /// <summary>How many chests were opened.</summary>
    public int roll;
    public List<int> listIdReward = [];
    /// <summary>The tiers of members whose free keys were taken.</summary>
    public List<int> listIdFreeTurnReward = [];
}
