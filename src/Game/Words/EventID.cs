/*
 * Names the messages by which parts of the game tell each other of changes without direct calls.
 * No member has an explicit value, so its position alone makes its number, and the payload
 * described for it elsewhere has to stay in step.
 */
namespace Game;

/// <summary>What the event bus tells. The numbers follow the order; `EventPayloads` says what each brings.</summary>
public enum EventID
{
    /// <summary>
    /// `None` is 0, so an unset field holds it. Counting on, `ChangeSoul` is 1 and `ChangeCoinVip`
    /// 7.
    /// </summary>
    None, ChangeSoul, ChangeSkip, ChangeStamina, ChangeGold, ChangeEventCoin, ChangeCoinNormal, ChangeCoinVip,
    ChangeEXP, ChangeGrayGacha, ChangeLantern, ChangePumpkin, ChangeHappyTree, ChangeKelvoCoin, ChangeSeashellCoin,
    /// <summary>
    /// `BuyMoneySuccess` is 15. One more currency put in above would make it 16 and shift all that
    /// follow.
    /// </summary>
    BuyMoneySuccess, BuySkinSuccess, BuyPetSupportSuccess, BuyPackageSuccess, BuyLimitedOfferSuccess,
    BuyInvesmentSuccess, BuySuccessRemoveAds, BuyGrowUpSuccess, BuyStartedPackageSuccess, BuyAdvancePackageSuccess,
    ReceiveMoney, ReceiveSkin, ReceivePackage, ReceiveLimitedOffer, ReceiveInvesment, ReceiveRemoveAds,
    ReceiveGrowUp, ReceiveStartedPackage, SpendMoney, LevelUp, UpdateNotiEvent, ChangeResources,
    BuyBlackMarketSuccess, BuyItemShopAccessoriesSuccess, BuyFirstPurchasePackageSuccess, BuyEventSaleSuccess,
    BuyEventWeenkendOffer, BuyEventGrayGachaRoll, BuyEventGrayGachaReset, BuyEventGrayGachaShop, BuyEventLimitedSale,
    OpenChest, UpdateQuestProcess, UpdateAchievementProcess, SuggestBuyGold, ChangeAccessoryEquipped, RewardedQuest,
    ReceiveItemData, ChooseItem, UpdateNotiEventHalloween, UpdateNotiEventNoel, UpdateAccumulateSpendStep,
    FollowFriend, UnFollowFriend, HideFriend, OwnHero, OwnSkin, OwnPetSupport, PointChangeEvent7DChallenge,
    PlayerAttackNormalEnemy, SpawnEnemy, SpawnPlayer, SpawnPet, SpawnEnemySurvival, ChangeHero, KillEnemy,
    KillPlayer, KillPet, UpdateQuestProcessEvent, ShowInfoItem, ShowInfoItemCoin, ShowFullSlotPopup,
    BuySlotInventorySuccess, ShowHealthBoss, ShowFightData, ChangeHP, SawEnemy, ComboHit, ChangeLadderPoint,
    EscapeButton, SelectOpponent, UnSelectOpponent, ShowInfoRandomBox, EventAmazing, UpdateNotiNewJourney,
    ChangeNewJourneyPoint, ChangeNewJourneyPage, BuyLegendarySquadSuccess, OpenLegendarySquadSelect,
    /// <summary>
    /// A member added after this one leaves the existing numbers as they are.
    /// </summary>
    ClickLegendarySquadHero,
}
