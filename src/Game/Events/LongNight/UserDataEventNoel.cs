namespace Game;

/// <summary>The player's progress in the Long Night.</summary>
[Short("te=timeEvent ra=rewardedListSpend cm=currentMoney qd=questData mblr=moneyBankLastReceive ns=numberSpin")]
public sealed class UserDataEventNoel : EventRecord
{
    /// <summary>The ids of the spending rewards that were taken.</summary>
    public List<int> rewardedListSpend = [];
    /// <summary>Spent since it began, in the store's currency.</summary>
    public float currentMoney;
    public UserQuestData questData = new();
    /// <summary>The sum in dollars for which the bank has paid.</summary>
    public float moneyBankLastReceive;
    public int numberSpin;

    /// <summary>Begins another winter without the old coins. The quests stay, as they are those of the day.</summary>
    public void ClearData()
    {
        (currentMoney, moneyBankLastReceive, numberSpin, rewardedListSpend) = (0, 0, 0, []);
        var ledger = Ledger;
        ledger.SubResource(
            TypeResources.Resources, (int)TypeResourcesValue.EventCoin, ledger.GetResourceEventCoin, ItemSources.ResetEvent, "noel");
    }

    /// <summary>`money` is in the store's currency.</summary>
    public void AddMoney(float money, string currency) => currentMoney += money;

    public void Spin() => numberSpin++;
}
