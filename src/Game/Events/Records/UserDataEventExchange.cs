namespace Game;

public sealed class UserDataEventExchange
{
    public TimeEvent? timeEvent;
    public List<RewardedExchange> rewardedEvent = [];
}

/// <summary>How often an offer was taken.</summary>
public sealed class RewardedExchange
{
    public int id, times;
}
