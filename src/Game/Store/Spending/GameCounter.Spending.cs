namespace Game;

/// <summary>What money was spent.</summary>
public partial class GameCounter
{
    public const string KeyAllTimeAllSlotSpentMoneyCounterData = "SpentMoneyCounterData";

    public SpentMoneyCounter spentMoneyCounter => Preferences.Keep<SpentMoneyCounter>(KeyAllTimeAllSlotSpentMoneyCounterData);

    /// <summary>In the catalogue's prices.</summary>
    public void AddSpendMoney(float value) =>
        spentMoneyCounter.SpentMoney = Math.Min(spentMoneyCounter.SpentMoney + value, float.MaxValue);

    /// <summary>In the player's currency. Whoever hears of it sees the new total, and that the first purchase is made.</summary>
    public void AddSpendLocalMoney(float value)
    {
        Hub.dataCreatePlayer!.accumulateSpendLocal += value;
        Hub.dataAccount!.firstpurchaseData.IsShow = false;
        this.PostEvent(EventID.SpendMoney, value);
    }

    /// <summary>A gift counts like that many dollars.</summary>
    public void AddSpendLocalMoneyWithGifeCode(float dollars) =>
        AddSpendLocalMoney(dollars * IAPManager.Instance.PriceOfDollar);

    /// <summary>How many steps of the spending rewards are reached: the premium tier that goes with them.</summary>
    public int GetAccumulateSpentLevel() =>
        ObjectDataManager.Instance.listAccumulateSpendData.FindLastIndex(SpendLadder.Normal.IsReached) + 1;

    public void AddSpendAmazing(float value) => this.PostEvent(EventID.EventAmazing, value);

    public void LoadSpentMoneyCounterData()
    {
        if (spentMoneyCounter.SpentMoney > 0 && Hub.dataCreatePlayer!.accumulateSpendLocal == 0) ConvertSpentMoney();
    }

    /// <summary>Early saves only know what the catalogue's prices came to.</summary>
    void ConvertSpentMoney()
    {
        var spent = spentMoneyCounter.SpentMoney;
        if (ObjectDataManager.Instance.listAccumulateSpendData.FindLast(step => step.require <= spent) is not { } reached) return;
        Hub.dataCreatePlayer!.accumulateSpendLocal = spent / reached.require * reached.GetRequireLocaltion();
    }
}
