namespace Game;

/// Keys for chests, and prizes for opening many.
public sealed class UserDataEventAlmightyKey
{
    /// Chests opened.
    public int roll;
    public List<int> listIdReward = [];
    /// Free keys taken, by premium tier.
    public List<int> listIdFreeTurnReward = [];
    public TimeEvent? timeEvent;
}
