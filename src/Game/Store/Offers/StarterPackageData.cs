namespace Game;

/// <summary>Packs that are offered once, after the first stages. Each has its own window, in the order of the table.</summary>
[Table("Data/StarterPackagesData")]
public sealed class DataStarterPackage : ITable
{
    public List<StarterPackageData> starterPackageData = [];

    void ITable.Load(TableTexts texts) => starterPackageData = [.. CSVReader.Read(texts.Main).Select(row => new StarterPackageData(row))];
}

public sealed class StarterPackageData(TableRow row) : MilestonePack(row)
{
    protected override string Source => "starter_package";

    /// <summary>The first pack has no hero.</summary>
    public override string Name => id == 0 ? Localize.Text("starter_bundle") : base.Name;

    public override string Description => id == 0 ? Localize.Text("starter_bundle_says") : base.Description;

    public override bool IsBought => Account.starterPackData.starterPackList.Exists(state => state.id == id && !state.isCanBought);

    protected override void Bought()
    {
        Account.starterPackData.SetCanBought(id);
        Preferences.Set(UtilityGame.KeyIsBoughtStarterPackage, UtilityGame.TRUE);
        PopupManager.Instance.PostEvent(EventID.BuyStartedPackageSuccess, this);
    }
}
