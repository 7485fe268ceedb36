namespace Game;

public sealed class UserDataEventSale
{
    const int Unknown = -1;

    public int idpack = Unknown;
    public TimeEvent? timeEvent;
    public List<RewardedExchange> boughtEvent = [];
}

/// A sale from a stock that all players share.
public sealed class UserDataEventLimitedSale
{
    /// By offer.
    public List<int> listBuyQuantity = [];
    /// The window may still open by itself, once.
    public bool isAutoShow = true;
    public TimeEvent? timeEvent;
}
