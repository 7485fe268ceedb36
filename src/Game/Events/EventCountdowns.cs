using System.Collections.Frozen;
using static Game.KeyCountTime;

namespace Game;

/// <summary>The countdown to the end of an event. Events without a key of their own share `Event_Other`, and are told apart by their kind.</summary>
public static class EventCountdowns
{
    static readonly FrozenDictionary<string, KeyCountTime> Named =
        Enum.GetValues<KeyCountTime>().ToFrozenDictionary(static key => $"{key}".Replace("_", ""));

    public static (KeyCountTime Key, int Id) Of(LimitedEventType kind) => kind switch
    {
        LimitedEventType.EventSale => (Event_SaleShop, 0),
        LimitedEventType.Halloween => (Event_Halloween, 0),
        LimitedEventType.Noel => (Event_Noel, 0),
        _ => Named.TryGetValue($"{kind}", out var key) ? (key, 0) : (Event_Other, (int)kind),
    };
}
