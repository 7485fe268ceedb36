namespace Game;

/// Christmas.
public sealed class UserDataEventNoel
{
    public TimeEvent? timeEvent;
    /// Rewards for money spent, by id.
    public List<int> rewardedListSpend = [];
    /// In the store's currency.
    public float currentMoney;
    public UserQuestData questData = new();
    /// What the bank has paid for already, in dollars.
    public float moneyBankLastReceive;
    public int numberSpin;
}
