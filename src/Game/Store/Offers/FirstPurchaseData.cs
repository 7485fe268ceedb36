namespace Game;

/// <summary>The offer for players who have never bought anything. Its table has one row.</summary>
[Table("Data/FirstPurchaseData")]
public sealed class DataFirstPurchase : ITable
{
    public FirstPurchaseData firstPurchaseData = null!;

    void ITable.Load(TableTexts texts) => firstPurchaseData = new(CSVReader.Read(texts.Main)[0]);
}

public sealed class FirstPurchaseData(TableRow row) : MoneyOffer(row)
{
    /// <summary>The stage that must be won, counted from 0 over all lands.</summary>
    readonly int stageShow = row.Int("stageShow");

    public bool HasComeUp => MapLevelManager.Instance.IsCompletedStage(stageShow);

    protected override string WithoutStore(float dollars) => ObjectDataHelper.GetLocalPrice(dollars);

    protected override string Source => ItemSources.FirstPurchase;

    public override string Name => Localize.Text("first_purchase");

    /// <summary>What the treasure in it does.</summary>
    public override string Description =>
        rewardData.allItem.Find(item => item.type == TypeResources.Accessory) is { } item
            && AccessoriesHelper.GetItemData(item.type, item.id) is { } treasure
                ? treasure.GetStat(0)
                : "";

    /// <summary>Any purchase ends the offer.</summary>
    public override bool IsBought => !Account.firstpurchaseData.IsShow || Hub.dataCreatePlayer!.accumulateSpendLocal > 0;

    protected override void Bought()
    {
        Account.firstpurchaseData.IsShow = false;
        PopupManager.Instance.PostEvent(EventID.BuyFirstPurchasePackageSuccess);
    }
}
