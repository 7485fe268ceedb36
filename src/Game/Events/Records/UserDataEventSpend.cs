namespace Game;

/// Rewards for money spent.
public sealed class UserDataEventSpend
{
    public int packCurrent;
    public TimeEvent? timeEvent;
    /// In the store's currency.
    public float currentMoney;
    public List<int> rewardedIds = [];
    /// Of these, the player had the reward already and got another one.
    public List<int> overrideItem = [];
}
