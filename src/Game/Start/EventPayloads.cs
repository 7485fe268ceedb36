/*
 * Holds which type of payload belongs to which event, and checks a payload against it. The table
 * is built once, when the class is first used, and is only read after that. `Fits` looks up the
 * event's type and tests the payload's run-time type against it.
 */
using System.Collections.Frozen;

namespace Game;

/// <summary>What events bring to their listeners. Those that aren't here bring nothing.</summary>
public static class EventPayloads
{
    /// <summary>
    /// An event that begins to carry something needs its entry here, or `Fits` refuses the payload.
    /// The type must also agree with what listeners ask for: `GameManager` hears `SpendMoney` as a
    /// float.
    /// </summary>
    static readonly FrozenDictionary<EventID, Type> Types = new Dictionary<EventID, Type>
    {
        [EventID.SpawnEnemy] = typeof(BaseCharacterController),
        [EventID.SpawnPlayer] = typeof(PlayerController),
        [EventID.SpawnPet] = typeof(PetController),
        [EventID.SpawnEnemySurvival] = typeof(EnemySurvivalData),
        [EventID.SawEnemy] = typeof(EnemyController),
        [EventID.PlayerAttackNormalEnemy] = typeof(EnemyController),
        [EventID.KillEnemy] = typeof(EnemyController),
        [EventID.KillPet] = typeof(PetController),
        [EventID.ShowHealthBoss] = typeof(EnemyController),
        [EventID.ChangeHero] = typeof(EnemyController),
        [EventID.ChangeHP] = typeof(PlayerHealth),
        [EventID.ComboHit] = typeof(int),
        [EventID.LevelUp] = typeof(LevelChangeEventArgs),

        [EventID.BuyMoneySuccess] = typeof(Item),
        [EventID.BuyBlackMarketSuccess] = typeof(ItemGroup),
        [EventID.BuyItemShopAccessoriesSuccess] = typeof(ItemShopAccessoriesData),
        [EventID.BuyLimitedOfferSuccess] = typeof(LimitedOfferData),
        [EventID.BuyStartedPackageSuccess] = typeof(StarterPackageData),
        [EventID.BuyAdvancePackageSuccess] = typeof(AdvancePackData),
        [EventID.BuyEventSaleSuccess] = typeof(EventSaleItemData),
        [EventID.BuyEventLimitedSale] = typeof(EventLimitedSaleItemData),
        [EventID.BuyGrowUpSuccess] = typeof(int),
        [EventID.SpendMoney] = typeof(float),
        [EventID.EventAmazing] = typeof(float),
        [EventID.SuggestBuyGold] = typeof(Action),
        [EventID.OpenChest] = typeof(OpenBoxData),

        [EventID.ReceiveItemData] = typeof(ItemDataPost),
        [EventID.UpdateNotiNewJourney] = typeof(ItemDataPost),
        [EventID.ChangeNewJourneyPage] = typeof(int),
        [EventID.ChooseItem] = typeof(DataChooseItem),
        [EventID.ShowInfoItem] = typeof(AccessoryDataItem),
        [EventID.ShowInfoItemCoin] = typeof(Item),
        [EventID.ShowFullSlotPopup] = typeof(FullSlotOutbound),
        [EventID.ShowFightData] = typeof(ViewFightData),
        [EventID.FollowFriend] = typeof(string),
        [EventID.UnFollowFriend] = typeof(string),
        [EventID.HideFriend] = typeof(string),
    }.ToFrozenDictionary();

    /// <summary>
    /// Null fits every event, also one that has a type here. An event without an entry takes
    /// nothing but null. A derived class fits its base, but numbers aren't converted: for
    /// `SpendMoney` 5f fits and the int 5 doesn't, while for `ComboHit` it is the other way round.
    /// </summary>
    public static bool Fits(EventID eventID, object? payload) =>
        payload == null || Types.TryGetValue(eventID, out var type) && type.IsInstanceOfType(payload);
}
