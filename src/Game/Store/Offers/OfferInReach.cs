/*
 * Gathers the starter packs, hero packs, squad packs and limited packs that are on offer and in
 * reach into one list. Each query works out the end first, because IsInReach asks about the money
 * up to that moment. The menu opens the first entry that may open and whose button is on, so the
 * order in All decides which window wins.
 */
using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>An offer in the menu that the player can pay before it ends.</summary>
/// <param name="Opens">Its window may open by itself.</param>
/// <param name="Runs">Its time goes by: that of most begins when he first sees them.</param>
public sealed record OfferInReach(TypeWindowInMainMenu Window, DateTime End, bool Opens, bool Runs)
{
    static DataAccount Account => Hub.dataAccount!;
    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>Those that come only once go first.</summary>
    public static IEnumerable<OfferInReach> All => [.. Starters, .. Heroes, .. Squads, .. Limited];

    /// <summary>
    /// A pack's id is used as its index into StarterWindows, so the ids must match the places
    /// there, from 0 to 2.
    /// </summary>
    static IEnumerable<OfferInReach> Starters =>
        from pack in Data.starterPackData.starterPackageData
        where Account.starterPackData.isAvailablePack(pack, Today.Now)
        let state = Account.starterPackData.Find(pack.id)!
        let end = EndOf(pack, state)
        where pack.IsInReach(end)
        select new OfferInReach(ControlUIMainMenu.StarterWindows[pack.id], end, state.isAutoShow, !state.isAutoShow);

    /// <summary>
    /// Opens is asked of the saved packs as a whole, since they share one window, while Runs
    /// depends on this pack alone.
    /// </summary>
    static IEnumerable<OfferInReach> Heroes =>
        from pack in Data.advancePackData.advancePackageData
        let state = Account.advancePackData.Find(pack.id)
        where state != null
        let end = EndOf(pack, state)
        where pack.IsInReach(end)
        select new OfferInReach(AdvancePackage, end, Account.advancePackData.IsAutoShow(), !state.isAutoShow);

    /// <summary>
    /// An unseen pack has no end yet, so it is reckoned as if opened now: with 24 lifeHours at
    /// noon, that is noon tomorrow.
    /// </summary>
    static DateTime EndOf(MilestonePack pack, PackOnOffer state) => state.End(pack.lifeHours) ?? Today.Now.AddHours(pack.lifeHours);

    /// <summary>
    /// The packs share the event's end, which is set when the event begins, so their time runs even
    /// if the window was never opened.
    /// </summary>
    static IEnumerable<OfferInReach> Squads =>
        from pack in Data.dataLegendarySquadPackage.listData
        let squad = Account.userDataLegendarySquad
        where squad.isValidEvent && pack.IsInReach(squad.timeEvent.EndTime)
        select new OfferInReach(LegendarySquad, squad.timeEvent.EndTime, squad.isAutoShow, Runs: true);

    static IEnumerable<OfferInReach> Limited =>
        from pack in Data.listLimitedOfferData
        where pack.IsForHim && Account.limitedOffer.IsActive(pack, Today.Now)
        let end = Account.limitedOffer.GetTimeEnd(pack, Today.Now)
        where pack.IsInReach(end)
        select new OfferInReach(LimitedOffer, end, Opens: true, Account.limitedOffer.GetDataUserPack(pack.id)!.isSeen);
}
