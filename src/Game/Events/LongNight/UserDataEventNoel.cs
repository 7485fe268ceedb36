namespace Game;

/// <summary>The Long Night.</summary>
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

    /// <summary>Another winter: the old coins are gone. The quests are those of today, and stay.</summary>
    public void ClearData()
    {
        (currentMoney, moneyBankLastReceive, numberSpin, rewardedListSpend) = (0, 0, 0, []);
        var ledger = ResourcesUtil.Instance;
        ledger.SubResource(
            TypeResources.Resources, (int)TypeResourcesValue.EventCoin, ledger.GetResourceEventCoin, ItemSources.ResetEvent, "noel");
    }

    /// <summary>In whatever currency the store has.</summary>
    public void AddMoney(float money, string currency) => currentMoney += money;

    public void Spin() => numberSpin++;
}
