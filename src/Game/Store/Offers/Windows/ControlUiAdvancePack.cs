/*
 * Makes a page of each saved pack that still has a row in the table. OfferWindow calls Seen before
 * it builds the pages and Begin after.
 */
namespace Game;

/// <summary>Packs with a hero, a page for each. Opens on the latest.</summary>
public sealed class ControlUiAdvancePack : OfferWindow
{
    protected override void OnCreated()
    {
        base.OnCreated();
        this.When(EventID.BuyAdvancePackageSuccess, OnBought);
    }

    protected override IEnumerable<OfferPage> FindPages() =>
        from state in Account.advancePackData.advanpackList
        let pack = ObjectDataManager.Instance.advancePackData.advancePackageData.Find(row => row.id == state.id)
        where pack != null
        select new OfferPage(pack.id, [pack]) { Title = pack.Name, End = state.End(pack.lifeHours) };

    /// <summary>
    /// New packs are added at the end of the saved list, so the last page is the latest; without
    /// pages, -1 becomes 0.
    /// </summary>
    protected override int Begin(List<OfferPage> pages) => Math.Max(0, pages.Count - 1);

    protected override void Seen()
    {
        if (!Account.advancePackData.IsAutoShow()) return;
        Account.advancePackData.OnOpened(Today.Now);
    }
}
