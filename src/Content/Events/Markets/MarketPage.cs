/*
 * Builds a scrolling page of bundles for whichever guest the caller passes. Build creates the page
 * component and its array first, because Bundle writes an OfferCard straight into the place of
 * page.cards it is given. The finished cards go into a grid of two per line, and the page
 * component is attached to the whole at the end.
 */
using static Content.Kit;

namespace Content;

/// <summary>The page of a market: bundles side by side.</summary>
static class MarketPage
{
    const int Offers = 4;
    const float Width = 388, Height = 186, BelowSeals = 24;

    public static SceneObject Build(Guest guest)
    {
        var page = new ControlTabLimitedEventSale
        {
            cards = new OfferCard[Offers],
            grid = new Grid { PerLine = 2, CellWidth = Width + 12, CellHeight = Height + 8, Pivot = new(0.5f, 0.5f) },
        };
        // ToArray runs the query at once; until then page.cards holds nothing but nulls.
        var cards = Enumerable.Range(0, Offers).Select(offer => Bundle(out page.cards[offer])).ToArray();
        var bundles = Growing(out var scroll, 2 * Width + 66, 2 * Height + 16, sideways: false, Width + 12, new SceneObject("Bundles", cards).With(page.grid));
        scroll.Margin = BelowSeals;
        return GuestPage.Build(guest, bundles.At(0, -66)).With(page);
    }

    static SceneObject Bundle(out OfferCard card)
    {
        const float right = 118, size = 0.92f;
        card = new OfferCard();
        var old = card.old = OfferWindows.Struck(out card.originPrice).At(right, 62);
        var seal = card.seal = OfferWindows.Seal(out card.saving);
        seal.Scale = new(0.8f);
        // The icons are scaled to 0.92 on the next line, so their room is divided by it first: 234
        // / 0.92 is about 254, which comes out as 234 on the card.
        var goods = Rewards.Icons(out card.items, 234 / size);
        goods.Scale = new(size);
        return Sheet("panel_gold", Width, Height,
            goods.At(-70, -2),
            old,
            PriceTags.Build(out card.price, card.Buy, card.Buy, 136, 60).At(right, 8),
            card.gone = Text("sold", TextStyle.Key.Sized(26), width: 136, height: 60).At(right, 8),
            Text(out card.description, "", TextStyle.Key.Sized(17), width: 140, height: 24).At(right, -52),
            seal.At(12 - Width / 2, Height / 2 - 10)).With(card);
    }
}
