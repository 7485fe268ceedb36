namespace Game;

/// Purchases that count for all players.
public sealed class UserDataEventBuyTogether
{
    /// The player's own share.
    public int numberBuy;
    public bool isRewardsAccumulate;
    public List<int> idClaimAlready = [];
    public TimeEvent? timeEvent;
}
