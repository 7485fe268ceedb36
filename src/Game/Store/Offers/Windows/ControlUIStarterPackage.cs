namespace Game;

/// <summary>One starter pack. Its time begins when the player first sees it.</summary>
public sealed class ControlUIStarterPackage : OfferWindow
{
    /// <summary>The place of its pack in the table.</summary>
    public int indexPack;

    StarterPackageData Pack => ObjectDataManager.Instance.starterPackData.starterPackageData[indexPack];

    protected override void OnCreated()
    {
        base.OnCreated();
        this.When(EventID.BuyStartedPackageSuccess, OnBought);
    }

    protected override IEnumerable<OfferPage> FindPages()
    {
        var packs = Account.starterPackData;
        if (!Menu.IsOnOffer(now => packs.isAvailablePack(Pack, now))) return [];
        return [new(Pack.id, [Pack]) { Title = Pack.Name, End = packs.Find(Pack.id)!.End(Pack.lifeHours) }];
    }

    protected override void Seen()
    {
        if (Account.starterPackData.Find(Pack.id)?.OnOpened(Today.Now) != true) return;
        Menu.TryShowStarterPackage(indexPack);
    }
}
