/*
 * Builds two shop pages for gems and the two windows that announce them. The templates pick the
 * guest, the component, the texts and the shelf layout, and hand them to Gems for a page or to
 * Announce for a window, which hold the common layout. Page and window of one moon share the same
 * Guest, so a change to it shows in both.
 */
using static Content.Kit;

namespace Content;

/// <summary>The pages of the two markets for gems, and the notices that they are open.</summary>
static class MoonsPage
{
    static readonly Guest HalfMoon = new(new("silvermoth", 1.2f, "emblem_half_gem", 0xf4ead2, 0x5d8fd6, "monster_11", "sale_gem_says"), "");

    static readonly Guest FullMoon = new(new("silvermoth", 1.2f, "emblem_full_gem", 0xf4ead2, 0x5d8fd6, "monster_11", "bonus_gem_says"), "");

    [Template("UI/LimitedEvent/EventSaleGem")]
    static SceneObject Half() => Gems(HalfMoon, new ControlUITabEventSaleGem(), "sale_gem_rule", 1, 2, 1.5f);

    [Template("UI/LimitedEvent/EventBonusGem")]
    static SceneObject Full() => Gems(FullMoon, new ControlUITabEventBonusGem(), "bonus_gem_rule", 2, 3, 1);

    /// <summary>
    /// The shelf has boards rows of perBoard places: one row of two at scale 1.5 for the half moon,
    /// two rows of three at scale 1 for the full one.
    /// </summary>
    static SceneObject Gems(Guest guest, GemPage page, string rule, int boards, int perBoard, float size)
    {
        const float left = -98, right = 298, width = 580;
        page.example = Assets.Get<ItemUIShop>("UI/Items/Currency")!;
        // The width is divided by the scale set below, so the shelf fills 580 in both cases: 580 /
        // 1.5 is about 387, and scaled up it is 580 again. The height is not divided and grows
        // with the scale.
        var shelf = Shelves.Build(out page.shelves, width / size, boards * Shelves.PlaceHeight + 14, perBoard);
        shelf.Scale = new(size);
        return GuestPage.Build(guest,
            Text(rule, TextStyle.Body.Sized(20), width: width, height: 30).At(left, 160),
            shelf.At(left, -58),
            Image("rays", 230).At(right, 24),
            Image(guest.Host.Emblem, 110).At(right, 24),
            Button("to_the_shop", page.GoToShopGem, Tone.Green, 178, 72).Into(out page.buttonShop).At(right, -110)).With(page);
    }

    [Template("UI/EventSaleGem")]
    static SceneObject HalfMoonRises() => Announce(new ControlUIEventSaleGem(), HalfMoon, "sale_gem_title", "sale_gem_rule");

    [Template("UI/EventBonusGem")]
    static SceneObject FullMoonRises() => Announce(new ControlUIEventBonusGem(), FullMoon, "bonus_gem_title", "bonus_gem_rule");

    /// <summary>
    /// The toggle starts on, so a player who leaves it alone has "not_today" ticked; the window
    /// reaches it through tickDontShow.
    /// </summary>
    static SceneObject Announce(GemWindow window, Guest guest, string title, string rule) => Stall(window, guest.Host, Ribbon(title, 380),
        Image("rays", 400).At(0, 30),
        Image(guest.Host.Emblem, 190).At(0, 30),
        Text(rule, TextStyle.Body.Sized(24), width: 640, height: 64).At(0, -104),
        BigButton("to_the_shop", "", window.GoToShopGem, width: 300, height: 84).At(0, -196),
        Toggle(out window.tickDontShow, on: true).At(212, -222),
        Text("not_today", TextStyle.Small.Sized(18), Left, 132, 46).At(264, -222));
}
