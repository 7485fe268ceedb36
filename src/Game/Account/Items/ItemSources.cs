/*
 * Holds the fixed texts that tell the ledger why something was gained or spent. A caller passes
 * one as the source, with an id beside it; the ledger puts both into its analytics record, and a
 * price paid through `Purchase` also brings them into the receipt line of the log.
 * `GetItemSourceByMode` picks the text for a game mode, so that costs and rewards of playing it
 * can share one source. Records are told apart by these texts, so a text has to stay the same once
 * it is in use.
 */
namespace Game;

/// <summary>Tells analytics where an item came from or went to. Most are followed by an id or a screen.</summary>
public static class ItemSources
{
    /// <summary>
    /// The text, not the constant's name, reaches records and receipts. Renaming a constant changes
    /// no output; editing its text splits one source into two in whatever has been recorded.
    /// </summary>
    public const string PowerPVE = "power_pve";
    public const string RetensionGift = "retension_gift";
    public const string GiftCode = "gift_code";
    public const string EventLogin = "event_login";
    /// <summary>
    /// The underscore at the end leaves room for a suffix. A receipt puts a blank between source
    /// and id, so this one with the id 3 reads "shop_money_ 3" there; only joining the two texts
    /// directly gives "shop_money_3".
    /// </summary>
    public const string ShopMoney = "shop_money_";
    public const string ShopGem = "shop_gem_";
    public const string PetSupport = "pet_support";
    public const string Quest = "quest";
    public const string EventLevel = "event_level";
    public const string ResetEvent = "reset_event";
    /// <summary>
    /// Written with blanks and capitals, unlike its neighbours. A search that expects lower case
    /// and underscores misses it.
    /// </summary>
    public const string NewJourneyAccumulate = "New Journey Accumulate";
    public const string NewPlayerGift = "new_player_gift";
    public const string Spin = "spin_";
    public const string DailyReward = "daily_reward";
    public const string EventWheel = "event_wheel";
    public const string EventSuperWheel = "event_super_wheel";
    public const string EventAlmightyKey = "event_almighty_key";
    public const string EventAmazing = "event_amazing";
    public const string EventGrayGacha = "event_gray_gacha";
    public const string EventSpecial = "event_special";
    public const string EventSpecialAccumulate = "event_special_accumulate";
    public const string EventBuyTogether = "event_buy_together";
    public const string EventBuyTogetherAccumulate = "event_buy_together_accumulate";
    public const string Event7ChallengeDays = "seven_challenge_event";
    /// <summary>
    /// Event sources have no common prefix: some begin with "ev_", others with "event_", and a few,
    /// such as `EventContinuousSpend`, with neither. To gather them all, list the constants instead
    /// of matching the start of the text.
    /// </summary>
    public const string EventLimitedSale = "ev_limited_sale_";
    public const string EventDynamic = "ev_dynamic";
    public const string EventPuzzle = "ev_puzzle";
    public const string PremiumUser = "premium_user";
    public const string OpenItemChest = "open_item_chest";
    public const string RaidMode = "raid_mode";
    public const string EventContinuousSpend = "continuous_spend";
    public const string DailyVip = "daily_vip";
    public const string EventViral = "event_viral";
    public const string EventStage = "event_stage";
    public const string EventRaidBot = "event_raid_bot";
    public const string EventHalloweenCampaign = "ev_halloween_campaign";
    public const string EventHalloweenTrickMode = "ev_halloween_trickmode";
    public const string AdsReward = "ads_reward";
    public const string OnlineGift = "online_gift";
    public const string CombineFail = "vombine_fails";
    public const string EventLadder = "event_ladder";
    public const string EventExchange = "event_exchange";
    public const string SpendReward = "spend_";
    public const string LimitedEvent = "limited_event";
    public const string EventPoint = "event_point";
    public const string Accessories = "accessories";
    public const string EventWeekendOffer = "event_weenkend";
    public const string EventSaleShop = "event_sale";
    public const string FirstPurchase = "test";
    public const string BonusAdsEndGame = "ads_end_";
    public const string ShopLadder = "shop_ladder";
    public const string Achievement = "achievement";
    public const string PVPSeasonReward = "pvp_season_reward";
    public const string Facebook = "facebook";
    /// <summary>
    /// The skip sources stand apart from the play sources, so skipped and played rounds can be told
    /// apart. `GetItemSourceByMode` doesn't return them; a caller has to name them itself.
    /// </summary>
    public const string SkipPVE = "skip_pve";
    public const string SkipSurvival = "skip_survival";
    public const string SkipTrickMode = "skip_trickmode";
    public const string SkipRaidMode = "skip_raid_mode";
    public const string EndPVE = "end_pve";
    public const string Combine = "combine";
    public const string Test = "test";
    public const string Craft = "craft";
    public const string OpenChestByKey = "open_chest_by_key";
    public const string ResetSkill = "reset_skill";
    public const string SellItem = "sell_item";
    public const string Bet = "bet_arena";
    public const string WinPVPStreak = "pvp_streak";
    public const string RewardSpinTrickMode = "spin_trick_mode";
    public const string InterstitialAdsReward = "interstitial_reward";
    public const string LevelUp = "level_up";
    public const string RegenOverTime = "regen_over_time";
    public const string PlayLadder = "play_ladder";
    public const string LadderSeasonReward = "ladder_season_rw";
    public const string Noel = "noel_";
    /// <summary>
    /// More than a label: the `AddResource` overload that takes a type, an id and a source compares
    /// with it and then makes no analytics record. The grant itself and the `Earned` notice still
    /// happen. The overload for an `Item` has no such test.
    /// </summary>
    public const string PaidApp = "paid_app";
    public const string ResetBlackMarket = "rs_black_market";
    public const string BlackMarket = "black_market";
    public const string UpSkill = "skill_up";
    public const string EquipmenUpgrade = "equipment_upgrade";
    public const string RevivePVE = "revive_pve_";
    public const string RefreshLuckyPrize = "refresh_lucky_prize";
    public const string BuyTurn = "buy_turn_";
    /// <summary>
    /// From here to `PlayRaidMode`, and with `PlayLadder` above, these are the results of
    /// `GetItemSourceByMode`. A new mode needs a constant and an arm there.
    /// </summary>
    public const string PlayTrickMode = "play_trickmode";
    public const string PlayPVE = "play_pve";
    public const string PlayPVP = "play_pvp";
    public const string PlaySurvival = "play_survival";
    /// <summary>
    /// Shorter than `SkipRaidMode`, which ends in "raid_mode": one can't be made from the other by
    /// swapping the first word.
    /// </summary>
    public const string PlayRaidMode = "play_raid";
    public const string FindNextPVP = "find_next_pvp";
    public const string TryHero = "try_hero";
    public const string Rebirth = "Rebirth";
    public const string EndGame = "EndGame";
    public const string Request = "request";
    public const string Show = "show";
    public const string Click = "click";
    public const string Main = "main";
    /// <summary>
    /// What `GetItemSourceByMode` gives for a mode without an arm. The ledger still records such a
    /// change, because `Track` tests the amount and not the source.
    /// </summary>
    public const string NONE = "";

    /// <summary>For the reward of a player who also installs this studio's other game.</summary>
    public const string SisterGame = "sister_game";

    /// <summary>What playing a mode costs and pays.</summary>
    public static string GetItemSourceByMode(TypeMode mode) => mode switch
    {
        TypeMode.PVEMode => PlayPVE,
        TypeMode.SurvivalMode => PlaySurvival,
        TypeMode.TrickMode => PlayTrickMode,
        TypeMode.PVPMode => PlayPVP,
        TypeMode.Ladder => PlayLadder,
        TypeMode.RaidMode => PlayRaidMode,
        _ => NONE,
    };
}
