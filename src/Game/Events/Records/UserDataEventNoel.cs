namespace Game;

/// <summary>Christmas.</summary>
[Short("te=timeEvent ra=rewardedListSpend cm=currentMoney qd=questData mblr=moneyBankLastReceive ns=numberSpin")]
public sealed class UserDataEventNoel : EventRecord
{
    /// <summary>Rewards for money spent, by id.</summary>
    public List<int> rewardedListSpend = [];
    /// <summary>In the store's currency.</summary>
    public float currentMoney;
    public UserQuestData questData = new();
    /// <summary>What the bank has paid for already, in dollars.</summary>
    public float moneyBankLastReceive;
    public int numberSpin;
}
