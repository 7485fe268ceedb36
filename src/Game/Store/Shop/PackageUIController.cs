namespace Game;

/// <summary>All packages of the shop, a page for each. `open UI/PackagePages` in the developer console shows it.</summary>
public sealed class PackageUIController : OfferWindow
{
    protected override bool IsRound => false;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.When(EventID.BuyPackageSuccess, OnBought);
    }

    protected override IEnumerable<OfferPage> FindPages() =>
        ObjectDataManager.Instance.packageData.listPackageData.Select(static package => new OfferPage(package.id, [package]) { Title = package.Name });
}
