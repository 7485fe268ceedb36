/*
 * Builds the page of a wheel event for the given guest: a centred row of tiers, made by Tier, over
 * the steps from GuestPage. The controller is made first with an empty array, which the tiers fill
 * as they are built, and it then goes to GuestPage.Steps.
 */
using static Content.Kit;

namespace Content;

/// <summary>The page of an event for a wheel: the coins of each tier above, the rewards for turns below.</summary>
static class WheelPage
{
    const int Prizes = 5, Tiers = 7;

    public static SceneObject Build(Guest guest, bool hasOneGift = false)
    {
        const float apart = 86;
        var page = new ControlTabLimitedEventWheel { tiers = new ItemFreeTurn[Tiers] };
        // Tier 2 stands at (2 - 3) * 86 = -86. ToArray makes sure that every tier is built before
        // Steps receives the controller.
        var tiers = Enumerable.Range(0, Tiers)
            .Select(tier => Tier(page, out page.tiers[tier], guest.Thing, hasOneGift).At((tier - (Tiers - 1) / 2f) * apart, 0)).ToArray();
        return GuestPage.Steps(guest, Prizes + 1, page, "event_go", new SceneObject("Tiers", tiers).At(-92, 142));
    }

    static SceneObject Tier(ControlTabLimitedEventWheel page, out ItemFreeTurn tier, string coin, bool hasOneGift)
    {
        const float width = 82, height = 58;
        tier = new() { page = page };
        var card = Card(width, height,
            tier.sprSelected = Sheet("slot_chosen", width + 6, height + 6),
            Image(coin, 28).At(-16, 10),
            Text(out tier.lbValue, "", TextStyle.Button.Sized(22), width: 34, height: 26).At(16, 10),
            Text(out tier.lbType, "", TextStyle.Caption.Sized(14), width: width - 8, height: 18).At(0, -16),
            tier.objTick = Image("tick", 26).At(28, 18)).With(tier);
        // Leaves before the claim button is made, so the card only shows its state.
        if (hasOneGift) return card;
        Tappable(card, tier.OnClaim).Into(out Button claim);
        tier.buttonClaim = claim;
        return card;
    }
}
