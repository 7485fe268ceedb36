/*
 * Turns changes of resources and points from live events into analytics events of one shape.
 * BaseTracking.Init adds Track to the ledger's listeners, while points come in through
 * LogEarnPointEvent. Both drop amounts below 1 and end in Tell, whose LogEvent sends the event,
 * keeps it until the service has answered, or drops it.
 */
namespace Game;

/// <summary>Tells analytics what players earn, spend and buy.</summary>
public sealed partial class DravikFirebaseTracking
{
    internal void Track(ResourceRecord change)
    {
        // The direction is told by the deed and not by a sign, so only positive amounts go on.
        if (change.Amount < 1) return;
        var eventName = change.Deed switch
        {
            ResourceDeed.Earn => "earn_virtual_currency",
            ResourceDeed.Spend => "spend_virtual_currency",
            _ => "buy_resource",
        };
        Tell(eventName, GetResourcesCategory(change.Type), $"{change.Type}", change.Id, change.Amount, change.Source, change.SourceId);
    }

    /// <summary>Points earned in a live event.</summary>
    public void LogEarnPointEvent(LimitedEventType type, int value, string source, string sourceId)
    {
        const int packs = 100;
        if (value < 1) return;
        var pack = ServerManager.Instance.ModuleEvent.GetIdEvent(type, packs);
        Tell("earn_virtual_currency", ItemSources.EventPoint, ItemSources.EventAmazing, pack, value, source, sourceId);
    }

    /// <summary>
    /// Both source texts must not be null, as they are put in lower case here, the same way in
    /// every language.
    /// </summary>
    void Tell(string eventName, string category, string brand, int id, long value, string source, string sourceId) => LogEvent(eventName,
        new("item_category", category),
        new("item_brand", brand),
        new("item_id", $"{id}"),
        new("value", (double)value),
        new("source", source.ToLowerInvariant()),
        new("source_id", sourceId.ToLowerInvariant()));

    static string GetResourcesCategory(TypeResources type) => type switch
    {
        TypeResources.Resources => "money",
        TypeResources.PowerUp => "powerUp",
        TypeResources.Level => "level",
        TypeResources.Hero => "hero",
        _ => "item",
    };
}
