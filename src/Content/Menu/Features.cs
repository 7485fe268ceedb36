using static Game.TypeWindowInMainMenu;

namespace Content;

/// <summary>A feature that has a tile in the right bar and the satchel.</summary>
/// <param name="Unlock">Its number in the table of unlocks, if the campaign opens it.</param>
/// <param name="Comes">The tile is hidden until the rules of the feature show it.</param>
/// <param name="Brings">The key of what the player gets there, in a sentence. Without one it is "about_" and the feature's own.</param>
sealed record Feature(TypeWindowInMainMenu Window, string Icon, string Key, int Unlock = -1, bool Comes = false, string Brings = "")
{
    public string About => Brings == "" ? "about_" + Key : Brings;

    public bool IsBuilt => Window is RemoveAds or Offerwall || Built.Has(Window);
}

/// <summary>All features of the right bar and the satchel, in the satchel's groups.</summary>
static class Features
{
    /// <summary>Features that always stay in the bar: what is for each day, and a feast.</summary>
    public static readonly TypeWindowInMainMenu[] First = [DailyQuestAchievement, Event, NewJourneyPopup, Accessories, HalloweenPopup, NoelEvent];

    public static readonly (string Key, Feature[] Features)[] Groups =
    [
        ("satchel_today",
        [
            new(DailyQuestAchievement, "scroll", "quests"),
            new(Event, "chest", "daily"),
            new(NewPlayerGift, "gift", "welcome_gift", Comes: true),
            new(OnlineGift, "icon_loading", "patience", Comes: true),
            new(LuckyPrize, "wheel", "wheel"),
            new(AdsRewardMain, "postcard", "videos"),
        ]),
        ("satchel_hero",
        [
            new(Accessories, "feature_accessories", "feature_accessories", Unlock: 2),
            new(Costume, "costume", "costumes", Brings: "costume_looks"),
            new(PetSupport, "companion", "companions"),
            new(Rebirth, "rebirth", "rebirth"),
            new(BlackMarket, "feature_black_market", "night_shop", Unlock: 0, Brings: "feature_black_market_description"),
            new(Facebook, "people", "community"),
        ]),
        ("satchel_festivals",
        [
            new(LimitedEvent, "lantern", "lanterns", Comes: true),
            new(HalloweenPopup, "pumpkin", "pumpkins", Comes: true),
            new(NoelEvent, "happy_tree", "winter", Comes: true),
            new(NewJourneyPopup, "new_journey_point", "journey", Comes: true), new(LimitedShop, "stall", "fair", Comes: true),
        ]),
        ("satchel_offers",
        [
            new(FirstPurchase, "gem_4", "first_offer", Comes: true),
            new(LimitedOffer, "offer", "offer", Comes: true),
            new(StarterPackage, "huge_gold", "supplies", Comes: true),
            new(StarterPackageVuvovaz, "Vuvovaz", "hero_name_1", Comes: true, Brings: "about_heroes"),
            new(StarterPackageDavove, "Rivoru", "hero_name_2", Comes: true, Brings: "about_heroes"),
            new(AdvancePackage, "Mage", "heroes", Comes: true),
            new(LegendarySquad, "squad", "squad", Comes: true), new(InvestmentDaily, "invest", "savings"),
            new(RemoveAds, "no_ads", "no_ads", Comes: true), new(Offerwall, "soul", "free_gems", Comes: true),
        ]),
    ];
}
