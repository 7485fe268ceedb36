/*
 * Turns an event kind into a writable reference to its "seen" mark, so callers read and set it
 * through the same call. Of picks a named field of the other half of the class where the kind has
 * one, and otherwise asks Listed for the kind's entry in seenEvents. Both stores belong to the
 * same DataDailyLocal object.
 */
using static Game.LimitedEventType;

namespace Game;

/// <summary>The first events have marks of their own, which players' saves know by name. Later ones share a list.</summary>
public sealed partial class DataDailyLocal
{
    public List<SeenEvent> seenEvents = [];

    /// <summary>
    /// The result is the storage itself: `Of(kind) = true` changes the record, while copying it
    /// into a plain bool loses that link.
    /// </summary>
    public ref bool Of(LimitedEventType kind)
    {
        switch (kind)
        {
            case EventContinuousSpend: return ref wasNotiLimitedEventContinuousSpend;
            case EventLadder: return ref wasNotiLimitedEventLadder;
            case EventWheel: return ref wasNotiLimitedEventWheel;
            case EventSuperWheel: return ref wasNotiLimitedEventSuperWheel;
            case EventAlmightyKey: return ref wasNotiLimitedEventAlmightyKey;
            case EventViral: return ref wasNotiLimitedEventViral;
            case EventLogin: return ref wasNotiLimitedEventLogin;
            case EventStage: return ref wasNotiLimitedEventStage;
            case EventExchange: return ref wasNotiLimitedEventExchange;
            case EventLevelChallenges: return ref wasNotiLimitedEventLevelChallenges;
            case EventSale: return ref wasNotiLimitedEventSale;
            case EventSpend: return ref wasNotiLimitedEventSpend;
            case EventRaidBot: return ref wasNotiLimitedEventRaidBot;
            case EventWeekendOffer: return ref wasNotiLimitedEventWeekendOffer;
            case EventGrayGacha: return ref wasNotiLimitedEventGrayGacha;
            case EventAmazing: return ref wasNotiLimitedEventAmazing;
            case EventSpecial: return ref wasNotiLimitedEventSpecial;
            case Event7ChallengeDays: return ref wasNotiLimitedEvent7ChallengeDays;
            case EventLimitedSale: return ref wasNotiLimitedEventLimitedSale;
            case EventBuyTogether: return ref wasNotiLimitedEventBuyTogether;
            case EventDynamic: return ref wasNotiLimitedEventDynamic;
            case EventPuzzle: return ref wasNotiLimitedEventPuzzle;
            case Halloween: return ref wasNotiHalloweenCampaign;
            case Noel: return ref wasNotiLimitedEventNoel;
            case EventSaleGem: return ref wasNotiLimitedEventSaleGem;
            case EventBonusGem: return ref wasNotiLimitedEventBonusGem;
            // Merely reading a kind without a field of its own adds an unseen entry to the list.
            default: return ref Listed(kind).seen;
        }
    }

    /// <summary>
    /// Finds the entry by a linear search or appends one with seen false, so repeated calls for one
    /// kind return the same object and add no duplicate.
    /// </summary>
    SeenEvent Listed(LimitedEventType kind)
    {
        foreach (var known in seenEvents)
            if (known.kind == kind) return known;
        var added = new SeenEvent { kind = kind };
        seenEvents.Add(added);
        return added;
    }
}

/// <summary>
/// Has to stay a class: Of hands out a reference to seen inside the object, which remains valid
/// when the list grows.
/// </summary>
public sealed class SeenEvent
{
    public LimitedEventType kind;
    public bool seen;
}
