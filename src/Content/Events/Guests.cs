/*
 * Keeps the guests of the live events and the templates of their pages. A guest joins the kind of
 * event with his looks and the picture of his steps; All puts those made here together with those
 * of Markets and WheelKeepers. Each template passes one guest to a builder: GuestPage.Steps when
 * the page is a plain row of steps, or a class of its own for the event. A new guest needs a
 * field, a place in All and a template.
 */
using static Content.Kit;
using static Game.LimitedEventType;

namespace Content;

/// <summary>A guest, in the lamp by which he is chosen and at his stall.</summary>
/// <param name="Thing">What stands there for each of his steps; "" when he has none.</param>
sealed record Guest(LimitedEventType Kind, StallKeeper Host, string Thing)
{
    /// <summary>
    /// A host named "monster_39" gets the head "39" and so the land 39 / 8 + 1 = 5; numbers 0 to 7
    /// give land 1. Any other name gives an empty head, which doesn't parse, and land 0. Head is
    /// worked out when the record is made, so a copy with another Host keeps the old one.
    /// </summary>
    const string Monster = "monster_";

    /// <summary>In the bestiary.</summary>
    public string Head { get; init; } = Host.Name.StartsWith(Monster, StringComparison.Ordinal) ? Host.Name[Monster.Length..] : "";

    /// <summary>Where he is at home. Each land has eight; who is on no list stays where the player is.</summary>
    public int Land => int.TryParse(Head, out var number) ? number / 8 + 1 : 0;
}

/// <summary>Who visits the road. Each is a line, and a template for his page.</summary>
static class Guests
{
    /// <summary>
    /// Static fields are set in the order of the text, so these must stay above All, or it would be
    /// filled with nulls. CartHorse sets Head by hand: that replaces the value taken from the
    /// host's name and gives him land 7 / 8 + 1 = 1.
    /// </summary>
    static readonly Guest
        SnowGoose = new(EventLadder,
            new("snow_goose", 1.3f, "emblem_ladder", 0x6b4fa8, 0xd9363e, "monster_39", "ladder_event_says"), "emblem_ladder"),
        OldFurnace = new(EventViral,
            new("old_furnace", 0.9f, "emblem_mug", 0x8a9ab0, 0x5d8fd6, "monster_30", "viral_event_says"), "emblem_mug"),
        HornedRider = new(EventLogin,
            new("horned_rider", 0.9f, "lantern", 0x8f5a3c, 0xd9363e, "monster_7", "event_login_says"), "gift_lamp"),
        Tuskling = new(EventStage,
            new("tuskling", 1.6f, "emblem_boot", 0x5f9a4a, 0x6b4fa8, "monster_0", "event_stage_says"), "emblem_boot"),
        Nutshot = new(EventExchange,
            new("nutshot", 1.4f, "emblem_scales", 0x8f5a3c, 0xffd95e, "monster_10", "event_exchange_says"), ""),
        KilnTortoise = new(EventDynamic,
            new("kiln_tortoise", 1, "treasure_7", 0x5d8fd6, 0xf1e3c4, "monster_26", "dynamic_event_says"), "treasure_7"),
        Sunspinner = new(EventPuzzle,
            new("sunspinner", 0.78f, "emblem_needle", 0x5f9a4a, 0xf1e3c4, "monster_46", "puzzle_event_says"), "patch"),
        RoadWitch = new(Event7ChallengeDays,
            new("road_witch", 1, "emblem_note", 0xf1e3c4, 0xd9363e, "monster_5", "7_challenge_days_says"), ""),
        MoonFiddler = new(EventAmazing,
            new("moon_fiddler", 1.2f, "emblem_hands", 0x6b4fa8, 0xffd95e, "monster_13", "amazing_event_says"), ""),
        CartHorse = new(EventLevelChallenges,
            new("cart_horse", 1, "emblem_horseshoe", 0x8f5a3c, 0xf1e3c4, "event_level_up_host", "event_level_up_says"), "emblem_horseshoe")
            { Head = "7" },
        HailAunt = new(EventWeekendOffer,
            new("hail_aunt", 1.3f, "emblem_umbrella", 0xe04a50, 0x6f80b8, "monster_36", "weekend_offer_event_says"), ""),
        MotherMurk = new(EventGrayGacha,
            new("mother_murk", 0.8f, "emblem_egg", 0x9a6bd0, 0xffd95e, "monster_23", "gray_gacha_event_says"), ""),
        TheQuarrel = new(EventSpecial,
            new("the_quarrel", 0.7f, "emblem_crosses", 0x5d8fd6, 0xf1e3c4, "monster_31", "special_event_says"), ""),
        CourtFool = new(EventRaidBot,
            new("court_fool", 1, "emblem_strings", 0xd9363e, 0xffd95e, "monster_45", "raid_bot_event_says"), "");

    /// <summary>In the order of their kinds, as their lamps stand.</summary>
    public static readonly Guest[] All =
    [
        Markets.Headthrower, SnowGoose, WheelKeepers.SlagRam, WheelKeepers.MoonThief, WheelKeepers.HollowGuard,
        OldFurnace, HornedRider, Tuskling, Nutshot, CartHorse,
        Markets.OldGulp, Markets.SilkSack, CourtFool, HailAunt, MotherMurk, MoonFiddler, TheQuarrel, RoadWitch,
        Markets.ToadTower, KilnTortoise, Sunspinner,
    ];

    /// <summary>
    /// Seven is the most that Steps puts in one row with rewards below; an eighth would change the
    /// page to two shelves.
    /// </summary>
    [Template("UI/LimitedEvent/EventLadder")]
    static SceneObject Ladder() => GuestPage.Steps(SnowGoose, 7);

    [Template("UI/LimitedEvent/EventViral")]
    static SceneObject Viral() => GuestPage.Steps(OldFurnace, 4);

    [Template("UI/LimitedEvent/EventLogin")]
    static SceneObject Login()
    {
        var page = GuestPage.Steps(HornedRider, 7);
        // Steps has filled the views by now and scaled the pictures, so Height is the final one.
        // At 84, Hook is -42: each lamp rocks 3 degrees to either side around its foot, not its
        // middle. Ahead sets each lamp half a second before its neighbour, within a round of 3.6
        // seconds.
        foreach (var (place, lamp) in page.Get<ControlTabLimitedEventSteps>()!.views.Index())
            lamp.thing.Object.With(new Sway { Lean = 3, Hook = -lamp.thing.Height / 2, Seconds = 3.6f, Ahead = place * 0.5f });
        return page;
    }

    /// <summary>
    /// Eleven steps are too many for one row, so they stand on two shelves, six and five, without
    /// rewards below.
    /// </summary>
    [Template("UI/LimitedEvent/EventStage")]
    static SceneObject Stage() => GuestPage.Steps(Tuskling, 11);

    /// <summary>
    /// From here on, each event has a class that lays out its page and gets the guest as an
    /// argument. The host's looks are changed in the fields above, the layout in that class.
    /// </summary>
    [Template("UI/LimitedEvent/EventExchange")]
    static SceneObject Swaps() => SwapPage.Build(Nutshot);

    [Template("UI/LimitedEvent/EventLevelChallenges")]
    static SceneObject Walk() => WalkPage.Build(CartHorse);

    [Template("UI/LimitedEvent/EventAmazing")]
    static SceneObject Points() => EncorePage.Build(MoonFiddler);

    [Template("UI/LimitedEvent/EventDynamic")]
    static SceneObject Soup() => SoupPage.Build(KilnTortoise);

    [Template("UI/LimitedEvent/EventPuzzle")]
    static SceneObject Patches() => QuiltPage.Build(Sunspinner);

    [Template("UI/LimitedEvent/Event7ChallengeDays")]
    static SceneObject Notes() => ErrandsPage.Build(RoadWitch);

    [Template("UI/LimitedEvent/EventWeekendOffer")]
    static SceneObject Turned() => UmbrellaPage.Build(HailAunt);

    [Template("UI/LimitedEvent/EventGrayGacha")]
    static SceneObject Eggs() => EggPage.Build(MotherMurk);

    [Template("UI/LimitedEvent/EventSpecial")]
    static SceneObject Crosses() => CrossesPage.Build(TheQuarrel);

    [Template("UI/LimitedEvent/EventRaidBot")]
    static SceneObject Show() => PuppetPage.Build(CourtFool);
}
