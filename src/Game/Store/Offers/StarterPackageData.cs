namespace Game;

/// <summary>One-time offers for who has just come a good way: their windows follow their order.</summary>
[Asset]
public sealed class DataStarterPackage : ITable
{
    public List<StarterPackageData> starterPackageData = [];

    void ITable.Load(TableTexts texts) => starterPackageData = [.. CSVReader.Read(texts.Main).Select(row => new StarterPackageData(row))];
}

public sealed class StarterPackageData(TableRow row) : MilestonePack(row)
{
    protected override string Source => "starter_package";

    /// <summary>The first one belongs to no hero.</summary>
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
