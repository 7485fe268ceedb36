namespace Game;

public sealed class UserDataEventExchange
{
    public TimeEvent? timeEvent;
    public List<RewardedExchange> rewardedEvent = [];
}

/// How often an offer was taken.
public sealed class RewardedExchange
{
    public int id, times;
}
