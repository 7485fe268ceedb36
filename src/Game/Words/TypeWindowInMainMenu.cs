/*
 * Names what the main menu can open, so that code can refer to a window without holding it. A
 * member's name is also part of a template's path, so its spelling matters as much as its place:
 * renaming one means renaming the template too. `StoreDots` ties its checks to these members as
 * well, and one member can have several, as `Event` does.
 */
namespace Game;

/// <summary>The windows of the main menu. The template of each is "UI/" and its name.</summary>
public enum TypeWindowInMainMenu
{
    /// <summary>
    /// `Shop`, for example, is number 8 and leads to "UI/Shop". An unset value is `None`, 0.
    /// </summary>
    None, MapSelect, Skill, Update, Mode, Survival, TrickGame, PVP, Shop, DailyReward, Mail, GiftCode, ItemsGiftCode, NewFeed,
    DailyQuestAchievement, Achievement, Collection, LimitedOffer, ShowItems, BuyItems, Skip, Facebook, Setting, AccumulateSpend,
    PVPMainMenu, Welcome, Credit, InputNamePVP, FriendsLeaderboard, GiftRetention, PremiumUser, InvestmentChoose, InvestmentDaily,
    InvestmentDailyMultiPackage, StarterPackage, Login, PersonalRecord, ContactUs, Costume, Event, QAndA, HalloweenPopup,
    HaloweenTrickOrTreat, HaloweenPumkinShop, MapRequest, SkipSurvival, SkipBattlePVE, RewardPVP, LeaderboardPVP, Accessories, BlackMarket,
    PopupInfoItemInventory, PopupOpenChest, PopupEnoughMaterial, PopupBuySlotInventory, NoelEvent, PopupInfoItem, PopupFullSlot,
    GuiAccessory, SkinEquip, Optain, ChoseItemSell, AdsRewardMain, FirstPurchase, NewPlayerGift, Ladder, ArenaMode, LadderReward,
    BuyTurnLadder, UnlockMode, PopupRaid, PopupRaidInfo, LuckyPrize, LuckyPrizeWheel, BuyTurnRaid, NotificationCombine, LimitedEvent,
    ShowTenItems, DescriptionLuckyWheel, ShowOneItem, PopupPercent, OnlineGift, ChooseItem, SkipTrickMode, AdvancePackage, EventSuggest,
    DuelMode, FightData, EventAmazingRule, EventGrayGachaShop, InfoDialog, ShareScreenShot, SelectLanguage, BigInfoDialog, BuyTurn, Rebirth,
    PetSupport, PetSupportDetail, PetPresent, RewardRaidMode, SurvivalExit, CharacterInfomation, DuelModeAdmin, EventDynamicMissionDetail,
    ShowRandomBox, ShowChooseRandomBox, PopupRating, BonusPVE, LimitedShop, StarterPackageVuvovaz, StarterPackageDavove, EventSaleGem,
    EventBonusGem, NewJourneyPopup, LegendarySquad, LegendarySquadSelect,
    /// <summary>
    /// Windows belong before the last two members, which have no template to load.
    /// </summary>
    Satchel, PlainMenu, PetSuggest, AllMonsters, PlainBags, PackageInfo, PackagePages,
    /// <summary>No windows of the game: their buttons lead to other services.</summary>
    RemoveAds, Offerwall,
}
