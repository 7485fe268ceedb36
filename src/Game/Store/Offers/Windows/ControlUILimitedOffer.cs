namespace Game;

/// <summary>What is on offer for a while: a page for each pack.</summary>
public sealed class ControlUILimitedOffer : OfferWindow
{
    const int None = -1;

    sealed class Tried
    {
        public int Pack = None;
    }

    /// <summary>The player has left it for a trial, and finds it again after it. Negative is none.</summary>
    public static int packFocus
    {
        get => Application.State<Tried>().Pack;
        set => Application.State<Tried>().Pack = value;
    }

    static UserLimitedOffer Packs => Account.limitedOffer;

    /// <summary>Who fights, and what is worn in a fight.</summary>
    public static bool CanTry(Item item) => item.type is TypeResources.Skin or TypeResources.Hero;

    public static void Try(Item item, int pack)
    {
        packFocus = pack;
        if (item.type == TypeResources.Skin) ManagerHeroTryingMode.Try(item.id, SourceTryHero.LimitedOffer, item.value);
        else ManagerHeroTryingMode.Try(item.id, SourceTryHero.LimitedOffer);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        this.RegisterListener(EventID.BuyLimitedOfferSuccess, (_, _) => OnBought());
    }

    protected override IEnumerable<OfferPage> FindPages() =>
        from state in Packs.dataPackList
        let pack = ObjectDataManager.Instance.listLimitedOfferData.Find(row => row.id == state.id)
        where pack is { IsOwned: false } && Packs.IsActive(pack, Entered)
        select new OfferPage(pack.id, pack.listBundle)
        {
            Title = pack.listBundle.Count == 1 ? pack.listBundle[0].Name : Localize.GetLocalizedString("by_the_dozen"),
            End = Packs.GetTimeEnd(pack, Entered),
        };

    /// <summary>The one that was tried, or the first that is new.</summary>
    protected override int Begin(List<OfferPage> pages)
    {
        var tried = pages.FindIndex(static page => page.Id == packFocus);
        packFocus = None;
        return Math.Max(0, tried >= 0 ? tried : pages.FindIndex(static page => Packs.GetDataUserPack(page.Id) is { viewed: false }));
    }

    protected override void Viewed(OfferPage page)
    {
        if (Packs.GetDataUserPack(page.Id) is { } state) state.viewed = true;
    }
}
