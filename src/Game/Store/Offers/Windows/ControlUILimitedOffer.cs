namespace Game;

/// <summary>What is on offer for a while: a page for each pack.</summary>
public sealed class ControlUILimitedOffer : OfferWindow
{
    static UserLimitedOffer Packs => Account.limitedOffer;

    protected override void OnCreated()
    {
        base.OnCreated();
        this.When(EventID.BuyLimitedOfferSuccess, OnBought);
    }

    protected override IEnumerable<OfferPage> FindPages() =>
        from state in Packs.dataPackList
        let pack = ObjectDataManager.Instance.listLimitedOfferData.Find(row => row.id == state.id)
        where pack is { IsForHim: true } && Menu.IsOnOffer(now => Packs.IsActive(pack, now))
        let end = Packs.GetTimeEnd(pack, Today.Now)
        select new OfferPage(pack.id, pack.listBundle)
        {
            Title = pack.listBundle.Count == 1 ? pack.listBundle[0].Name : Localize.Text("by_the_dozen"),
            End = end,
            IsInReach = pack.IsInReach(end),
        };

    /// <summary>Begins with the pack whose hero or costume was just tried, else with one that the player can pay; if there are several, with a new one.</summary>
    protected override int Begin(List<OfferPage> pages)
    {
        var tried = pages.FindIndex(static page => page.Id == DataSceneManager.Instance.packFocus);
        return Math.Max(0, tried >= 0 ? tried : pages.IndexOf(pages.MaxBy(static page => (page.IsInReach, IsNew(page)))!));
    }

    static bool IsNew(OfferPage page) => Packs.GetDataUserPack(page.Id) is { viewed: false };

    protected override void Seen() => Packs.BeginTimes(Today.Now);

    protected override void Viewed(OfferPage page)
    {
        if (Packs.GetDataUserPack(page.Id) is { } state) state.viewed = true;
    }
}
