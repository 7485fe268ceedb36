namespace Game;

/// <summary>Packs with a hero for players who are further down the road, all in one window.</summary>
[Table("Data/AdvancePackData")]
public sealed class DataAdvancePack : ITable
{
    public List<AdvancePackData> advancePackageData = [];

    void ITable.Load(TableTexts texts) => advancePackageData = [.. CSVReader.Read(texts.Main).Select(row => new AdvancePackData(row))];
}

public sealed class AdvancePackData(TableRow row) : MilestonePack(row)
{
    protected override string Source => "advance_package";

    public override bool IsBought => Account.advancePackData.idSkipped.Contains(id);

    protected override void Bought()
    {
        Account.advancePackData.RemoveBoughtPack(id);
        PopupManager.Instance.PostEvent(EventID.BuyAdvancePackageSuccess, this);
    }
}
