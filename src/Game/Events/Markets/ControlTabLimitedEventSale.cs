/*
 * Shows the bundles of one of two markets as cards. Init takes the market from the event row and
 * has purchases call Refresh, while ShowItem draws the cards and notes the stock text in shown.
 * Refresh compares that note with the present text and draws again only when they differ.
 */
namespace Game;

/// <summary>The bundles of a market. Those that can still be bought come first.</summary>
public sealed class ControlTabLimitedEventSale : Component, IControlLimitedEvent
{
    public OfferCard[] cards = [];
    public Grid grid = null!;

    ControlUILimitedEvent control = null!;
    LimitedEventType market;
    string shown = "";

    /// <summary>
    /// Every market but that of OneEach falls to LostProperty.
    /// </summary>
    IEnumerable<MarketOffer> Offers =>
        market == OneEach.Kind ? OneEach.Offers : LostProperty.Offers;

    public void Init(ControlUILimitedEvent control, LiveEvent row)
    {
        (this.control, market) = (control, row.Kind);
        foreach (var bought in (EventID[])[EventID.BuyEventSaleSuccess, EventID.BuyEventLimitedSale])
            this.When(bought, Refresh);
    }

    HostWords Host => field ??= Object.Below<HostWords>(hidden: true)!;

    public void SetActive(bool isActive) => Object.On = isActive;

    public void ShowItem()
    {
        shown = State;
        // False sorts before true, so bought offers go last, and the id keeps the order steady
        // within both groups.
        MarketOffer[] sorted = [.. Offers.OrderBy(static offer => offer.IsBought).ThenBy(static offer => offer.id)];
        GrowingList.Fill(ref cards, sorted, static (card, offer) => card.Show(offer, 0));
        grid.LayOut();
        // This also holds for an empty list, so a market without offers parts too.
        if (Array.TrueForAll(sorted, static offer => offer.IsBought)) Host.Part();
        else Host.Greet();
        control.LeadKeysAway();
    }

    /// <summary>The server counts the stock, so it may have changed.</summary>
    public void Refresh()
    {
        if (State != shown) ShowItem();
    }

    string State => string.Join(' ', Offers.Select(static offer => offer.Description));
}
