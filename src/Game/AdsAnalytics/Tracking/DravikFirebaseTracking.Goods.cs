namespace Game;

/// <summary>What players earn, spend and buy. The ledger tells it.</summary>
public sealed partial class DravikFirebaseTracking
{
    internal void Track(ResourceRecord change)
    {
        if (change.Amount < 1) return;
        var eventName = change.Deed switch
        {
            ResourceDeed.Earn => "earn_virtual_currency",
            ResourceDeed.Spend => "spend_virtual_currency",
            _ => "buy_resource",
        };
        LogEvent(eventName,
            new("item_category", GetResourcesCategory(change.Type)),
            new("item_brand", $"{change.Type}"),
            new("item_id", $"{change.Id}"),
            new("value", (double)change.Amount),
            new("source", change.Source.ToLowerInvariant()),
            new("source_id", change.SourceId.ToLowerInvariant()));
    }

    static string GetResourcesCategory(TypeResources type) => type switch
    {
        TypeResources.Resources => "money",
        TypeResources.PowerUp => "powerUp",
        TypeResources.Level => "level",
        TypeResources.Hero => "hero",
        _ => "item",
    };
}
