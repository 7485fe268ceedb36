/*
 * Gathers the guests of the selling events and builds their pages and notices. The templates are
 * thin: they pick a guest and a few numbers, and one of four shared builders does the work. Buyers
 * makes pages of steps, Sale makes four bundles, Gems makes shelves of gems, and Announce makes
 * the window that tells of a gem event. Found, the notice of the lost things, is built on its own.
 */
using static Content.Kit;
using static Game.LimitedEventType;

namespace Content;

/// <summary>Who sells something for a few days, or has a present for whoever buys.</summary>
static class Markets
{
    const int Offers = 4;
    const float Width = 388, Height = 186;

    /// <summary>
    /// Static fields are set in the order they are written, so these guests must stay above Fair,
    /// which would otherwise be filled with nulls. HalfMoon and FullMoon are the same host with
    /// another emblem, event and words.
    /// </summary>
    public static readonly Guest
        Headthrower = new(EventContinuousSpend,
            new("headthrower", 1.2f, "emblem_hat", 0xf1e3c4, 0x5f6ea3, "monster_34", "continuous_spend_says"), "emblem_hat"),
        OldGulp = new(EventSale,
            new("old_gulp", 1, "emblem_hook", 0x5d8fd6, 0xf4ead2, "monster_22", "event_sale_says"), ""),
        SilkSack = new(EventSpend,
            new("silk_sack", 1.2f, "emblem_sack", 0xf4ead2, 0x8a4a78, "monster_44", "spend_event_says"), "emblem_sack"),
        ToadTower = new(EventBuyTogether,
            new("toad_tower", 1, "emblem_toads", 0xd9363e, 0xf1e3c4, "monster_19", "buy_together_event_says"), "emblem_toads"),
        Bookwing = new(EventLimitedSale,
            new("bookwing", 1.4f, "emblem_stamp", 0xf1e3c4, 0xd9363e, "monster_43", "limited_sale_says"), ""),
        HalfMoon = new(EventSaleGem,
            new("silvermoth", 1.2f, "emblem_half_gem", 0xf4ead2, 0x5d8fd6, "monster_11", "sale_gem_says"), ""),
        FullMoon = new(EventBonusGem,
            new("silvermoth", 1.2f, "emblem_full_gem", 0xf4ead2, 0x5d8fd6, "monster_11", "bonus_gem_says"), "");

    /// <summary>Those that have the fair for themselves.</summary>
    public static readonly Guest[] Fair = [Bookwing, HalfMoon, FullMoon];

    [Template("UI/LimitedEvent/EventContinuousSpend")]
    static SceneObject Days() => Buyers(Headthrower, 7);

    [Template("UI/LimitedEvent/EventSpend")]
    static SceneObject Sums() => Buyers(SilkSack, 6);

    [Template("UI/LimitedEvent/EventBuyTogether")]
    static SceneObject Together() => Buyers(ToadTower, 4);

    /// <summary>
    /// The three pages of steps differ in their guest and in the number of steps, which is 7, 6 or
    /// 4.
    /// </summary>
    static SceneObject Buyers(Guest guest, int steps) => GuestPage.Steps(guest, steps);

    [Template("UI/LimitedEvent/EventSale")]
    static SceneObject Lost() => Sale(OldGulp);

    [Template("UI/LimitedEvent/EventLimitedSale")]
    static SceneObject OneEach() => Sale(Bookwing);

    /// <summary>
    /// The grid goes on the object that holds the bundles, while the page is attached to the whole.
    /// Two cells of 400 side by side and two lines of 194 hold the four offers.
    /// </summary>
    static SceneObject Sale(Guest guest)
    {
        var page = new ControlTabLimitedEventSale
        {
            cards = new OfferCard[Offers],
            grid = new Grid { PerLine = 2, CellWidth = Width + 12, CellHeight = Height + 8, Pivot = new(0.5f, 0.5f) },
        };
        // ToArray makes the bundles now, so page.cards is full before the page is attached. The
        // array must be as long as Offers, since each bundle writes to its own index.
        var cards = Enumerable.Range(0, Offers).Select(offer => Bundle(out page.cards[offer])).ToArray();
        return GuestPage.Build(guest, new SceneObject("Bundles", cards).With(page.grid).At(0, -66)).With(page);
    }

    /// <summary>
    /// The old price and the seal are made before the card, because they are needed twice: in
    /// card.sale, as the pieces that belong to a reduced price, and as children of the card.
    /// </summary>
    static SceneObject Bundle(out OfferCard card)
    {
        const float right = 118, size = 0.92f;
        card = new OfferCard();
        var old = OfferWindows.Struck(out card.originPrice).At(right, 62);
        var seal = OfferWindows.Seal(out card.saving);
        seal.Scale = new(0.7f);
        // The width is divided by the scale that follows, so the goods take 234 on screen: 234 /
        // 0.92 is about 254, drawn at 0.92.
        var goods = Rewards.Icons(out card.items, 234 / size);
        goods.Scale = new(size);
        card.sale = [old, seal];
        // The price tag and the word for sold have the same place and size, so one can stand in
        // for the other.
        return Sheet("panel_gold", Width, Height,
            goods.At(-70, -2),
            old,
            PriceTags.Build(out card.price, card.Buy, card.Buy, 136, 60).At(right, 8),
            card.gone = Text("sold", TextStyle.Key.Sized(26), width: 136, height: 60).At(right, 8),
            Text(out card.description, "", TextStyle.Key.Sized(17), width: 140, height: 24).At(right, -52),
            seal.At(12 - Width / 2, Height / 2 - 10)).With(card);
    }

    [Template("UI/LimitedEvent/EventSaleGem")]
    static SceneObject Half() => Gems(HalfMoon, new ControlUITabEventSaleGem(), "sale_gem_rule", 1, 2, 1.6f);

    [Template("UI/LimitedEvent/EventBonusGem")]
    static SceneObject Full() => Gems(FullMoon, new ControlUITabEventBonusGem(), "bonus_gem_rule", 2, 3, 1);

    /// <summary>
    /// The size enlarges the shelf without widening it on the page. HalfMoon asks for 1.6, so the
    /// shelf is built 362.5 wide and drawn at 580, with two places on one board; FullMoon has three
    /// places on each of two boards at full size. The height is not divided, so it grows with the
    /// size.
    /// </summary>
    static SceneObject Gems(Guest guest, GemPage page, string rule, int boards, int perBoard, float size)
    {
        // The shelf reaches from -388 to 192 and the button from 209 to 387, which keeps the two
        // columns apart.
        const float left = -98, right = 298, width = 580;
        // The piece must exist under this path, for the exclamation mark checks nothing at run
        // time.
        page.example = Assets.Get<ItemUIShop>("UI/Items/Currency")!;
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
    /// Both gem windows share this layout through GemWindow, which supplies the handler and the
    /// field for the toggle. The toggle starts ticked, so a player who wants to see the notice
    /// again has to clear it.
    /// </summary>
    static SceneObject Announce(GemWindow window, Guest guest, string title, string rule) => Stall(window, guest.Host, Ribbon(title, 380),
        Image("rays", 400).At(0, 30),
        Image(guest.Host.Emblem, 190).At(0, 30),
        Text(rule, TextStyle.Body.Sized(24), width: 640, height: 64).At(0, -104),
        BigButton("to_the_shop", "", window.GoToShopGem, width: 300, height: 84).At(0, -196),
        Toggle(out window.tickDontShow, on: true).At(212, -222),
        Text("not_today", TextStyle.Small.Sized(18), Left, 132, 46).At(264, -222));

    /// <summary>
    /// The window shows OldGulp by his Host alone, as the event type in the guest plays no part in
    /// the layout.
    /// </summary>
    [Template("UI/EventSuggest")]
    static SceneObject Found()
    {
        var window = new ControlUIEventNotice();
        return Stall(window, OldGulp.Host, Ribbon("event_sale_title", 380),
            Image("rays", 400).At(0, 30),
            Image("bigchest_gold", 190).At(0, 30),
            Text("event_sale_rule", TextStyle.Body.Sized(24), width: 640, height: 64).At(0, -104),
            BigButton("event_sale_look", "", window.Buy, width: 300, height: 84).At(0, -196));
    }
}
