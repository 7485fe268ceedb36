namespace Game;

/// <summary>A cheap bundle for who has never bought anything. It stays until he does.</summary>
public sealed class ControlUIFirstPurchase : OfferWindow
{
    static FirstPurchaseData Offer => ObjectDataManager.Instance.firstpurchaseData.firstPurchaseData;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.When(EventID.BuyFirstPurchasePackageSuccess, OnBought);
    }

    protected override IEnumerable<OfferPage> FindPages() => Offer.IsBought ? [] : [new(Offer.id, [Offer]) { Title = Offer.Name }];
}
