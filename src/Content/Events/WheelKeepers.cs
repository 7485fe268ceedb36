/*
 * Defines three hosts of wheel events and builds their pages. Each template passes its host to
 * Page, which puts a row of tiers above the steps from GuestPage. One ControlTabLimitedEventWheel
 * serves the whole page, and each tier holds a reference back to it.
 */
using static Content.Kit;
using static Game.LimitedEventType;

namespace Content;

/// <summary>Who keeps the wheels, and the one who has lost his keys. Their pages hand out turns.</summary>
static class WheelKeepers
{
    const int Prizes = 5, Tiers = 7;

    /// <summary>
    /// Each host joins the type of his event, his looks and the picture of his coin or key. Page
    /// hands that picture to the tiers as guest.Thing.
    /// </summary>
    public static readonly Guest
        SlagRam = new(EventWheel,
            new("slag_ram", 1, "emblem_horn", 0x7d8dc4, 0xfff0d2, "monster_25", "lucky_wheel_says"), "coin_normal"),
        MoonThief = new(EventSuperWheel,
            new("moon_thief", 0.95f, "emblem_moon", 0xa86a86, 0xfff0d2, "monster_15", "royal_wheel_says"), "coin_vip"),
        HollowGuard = new(EventAlmightyKey,
            new("hollow_guard", 1, "key_1", 0x8a9ab0, 0xffd95e, "monster_40", "almighty_key_event_says"), "key_1");

    [Template("UI/LimitedEvent/EventWheel")]
    static SceneObject Lucky() => Page(SlagRam, hasOneGift: true);

    [Template("UI/LimitedEvent/EventSuperWheel")]
    static SceneObject Royal() => Page(MoonThief);

    [Template("UI/LimitedEvent/EventAlmightyKey")]
    static SceneObject Keys() => Page(HollowGuard);

    static SceneObject Page(Guest guest, bool hasOneGift = false)
    {
        const float apart = 86;
        var page = new ControlTabLimitedEventWheel { tiers = new ItemFreeTurn[Tiers] };
        // Centres the row around 0: with seven tiers, tier 0 is at -258, tier 3 at 0 and tier 6 at
        // 258. The tiers array is made beforehand, since each tier is written into its element.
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
        // With one gift for the whole page a tier cannot be pressed, and buttonClaim is not set
        // here.
        if (hasOneGift) return card;
        // The card itself is returned, not the result of this call, so the press must end up on
        // the card that is passed in.
        Tappable(card, tier.OnClaim).Into(out Button claim);
        tier.buttonClaim = claim;
        return card;
    }
}
