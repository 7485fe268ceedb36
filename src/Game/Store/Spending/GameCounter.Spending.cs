namespace Game;

/// <summary>Counts the money that the player has spent.</summary>
public partial class GameCounter
{
    public const string KeyAllTimeAllSlotSpentMoneyCounterData = "SpentMoneyCounterData";

    public SpentMoneyCounter spentMoneyCounter => Preferences.Keep<SpentMoneyCounter>(KeyAllTimeAllSlotSpentMoneyCounterData);

    /// <summary>Counts in the dollar prices of the tables.</summary>
    public void AddSpendMoney(float value) =>
        spentMoneyCounter.SpentMoney = Math.Min(spentMoneyCounter.SpentMoney + value, float.MaxValue);

    /// <summary>Counts in the player's currency. The event is sent when the new total and the end of the first purchase's offer hold.</summary>
    public void AddSpendLocalMoney(float value)
    {
        // No price has more. Added as they are, a hundred small ones would end just below the step that they reach.
        const int decimals = 3;
        var device = Hub.dataCreatePlayer!;
        device.accumulateSpendLocal = (float)Math.Round(device.accumulateSpendLocal + (double)value, decimals);
        Hub.dataAccount!.firstpurchaseData.IsShow = false;
        this.PostEvent(EventID.SpendMoney, value);
    }

    /// <summary>A gift code may count like money spent.</summary>
    public void AddSpendLocalMoneyWithGifeCode(float dollars) =>
        AddSpendLocalMoney(dollars * IAPManager.Instance.PriceOfDollar);

    /// <summary>How many steps of the spending rewards are reached: this is the player's tier as a member.</summary>
    public int GetAccumulateSpentLevel() =>
        ObjectDataManager.Instance.listAccumulateSpendData.FindLastIndex(SpendingRewards.Normal.IsReached) + 1;

    /// <summary>The second sign cost 4.99, not 7.99, while automatic play came with the first purchase. Whoever has paid that keeps it.</summary>
    public void KeepSecondSign()
    {
        const float before = 0.62f;
        var (device, price) = (Hub.dataCreatePlayer!, ObjectDataManager.Instance.listAccumulateSpendData[1].GetRequireLocaltion());
        if (!device.isAutoPlayLater && device.accumulateSpendLocal >= before * price)
            device.accumulateSpendLocal = Math.Max(device.accumulateSpendLocal, price);
    }

    public void AddSpendAmazing(float value) => this.PostEvent(EventID.EventAmazing, value);

    public void LoadSpentMoneyCounterData()
    {
        if (spentMoneyCounter.SpentMoney > 0 && Hub.dataCreatePlayer!.accumulateSpendLocal == 0) ConvertSpentMoney();
    }

    /// <summary>Early saves only have the sum in dollars.</summary>
    void ConvertSpentMoney()
    {
        var spent = spentMoneyCounter.SpentMoney;
        if (ObjectDataManager.Instance.listAccumulateSpendData.FindLast(step => step.require <= spent) is not { } reached) return;
        Hub.dataCreatePlayer!.accumulateSpendLocal = spent / reached.require * reached.GetRequireLocaltion();
    }
}
