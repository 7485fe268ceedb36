namespace Game;

public sealed class UserDataEventWheel
{
    /// Today's.
    public bool claimedFreeTurn;
    public int roll;
    /// Prizes for many rolls, by position.
    public List<int> listIdReward = [];
    public TimeEvent? timeEvent;
}

public sealed class UserDataEventSuperWheel
{
    public int roll;
    public List<int> listIdReward = [];
    /// Free turns taken, by premium tier.
    public List<int> listIdFreeTurnReward = [];
    public TimeEvent? timeEvent;
}
