/*
 * Holds one bool for each event or page with a mark of its own, and starts them over for a new
 * day. The Of method in the other half of the class maps event kinds to many of these fields. A
 * SeenOf delegate can point at any mark, including those that no event kind leads to, such as
 * wasNotiDailyGift.
 */
namespace Game;

/// <summary>One of the marks below.</summary>
public delegate ref bool SeenOf(DataDailyLocal today);

/// <summary>Which events and pages the player has seen today.</summary>
public sealed partial class DataDailyLocal
{
    /// <summary>
    /// Halloween and Noel break the naming pattern in Of: Halloween leads to
    /// wasNotiHalloweenCampaign, Noel to wasNotiLimitedEventNoel.
    /// </summary>
    public bool
        wasNotiLimitedEventContinuousSpend, wasNotiLimitedEventLadder, wasNotiLimitedEventViral, wasNotiLimitedEventStage,
        wasNotiLimitedEventLogin, wasNotiLimitedEventWheel, wasNotiLimitedEventSuperWheel, wasNotiLimitedEventAlmightyKey,
        wasNotiLimitedEventExchange, wasNotiLimitedEventLevelChallenges, wasNotiFirstPurchase, wasNotiHalloweenCampaign,
        wasNotiHalloweenTrickMode, wasNotiHalloweenSurvival, wasNotiLimitedEventSale, wasNotiLimitedEventSpend,
        wasNotiLimitedEventNoel, wasNotiEventNewJourney, wasNotiEventLegendarySquad, wasNotiDailyGift,
        wasNotiLimitedEventRaidBot, wasNotiLimitedEventWeekendOffer, wasNotiLimitedEventGrayGacha, wasNotiLimitedEventAmazing,
        wasNotiLimitedEventSpecial, wasNotiLimitedEventBuyTogether, wasNotiLimitedEventLimitedSale,
        wasNotiLimitedEvent7ChallengeDays, wasNotiLimitedEventDynamic, wasNotiLimitedEventPuzzle, wasNotiLimitedOffer,
        wasNotiLimitedEventSaleGem, wasNotiLimitedEventBonusGem;

    /// <summary>The login event announces itself only once.</summary>
    public void ResetForNewDayLocal() =>
        Records.TryFill(this, Records.Write(new DataDailyLocal { wasNotiLimitedEventLogin = wasNotiLimitedEventLogin }));
}
