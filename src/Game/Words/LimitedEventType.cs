namespace Game;

/// <summary>The live events, as the server and saved games number them. Feasts and sales begin at 100.</summary>
public enum LimitedEventType
{
    EventContinuousSpend, EventLadder, EventWheel, EventSuperWheel, EventAlmightyKey, EventViral, EventLogin, EventStage,
    EventExchange, EventLevelChallenges, EventSale, EventSpend, EventRaidBot, EventWeekendOffer, EventGrayGacha, EventAmazing,
    EventSpecial, Event7ChallengeDays, EventLimitedSale, EventBuyTogether, EventDynamic, EventPuzzle,
    Halloween = 100, Noel, EventSaleGem, EventBonusGem,
}
