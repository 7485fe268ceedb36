namespace Game;

[Short("te=timeEvent be=boughtEvent", Stay = "Chosen anew: idpack")]
public sealed class UserDataEventSale
{
    const int Unknown = -1;

    public int idpack = Unknown;
    public TimeEvent? timeEvent;
    public List<RewardedExchange> boughtEvent = [];
}

/// <summary>A sale from a stock that all players share.</summary>
[Short("bq=listBuyQuantity ias=isAutoShow t=timeEvent")]
public sealed class UserDataEventLimitedSale
{
    /// <summary>By offer.</summary>
    public List<int> listBuyQuantity = [];
    /// <summary>The window may still open by itself, once.</summary>
    public bool isAutoShow = true;
    public TimeEvent? timeEvent;
}
