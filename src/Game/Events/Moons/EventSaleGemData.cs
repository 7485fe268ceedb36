/*
 * Holds the percentages of the two gem markets, one table for each. Moons reads only the first row
 * while the market is there, and reports a fault unless the table has exactly one.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("SaleGem", Written = "eventSaleGemData id sale")]
    public List<EventSaleGemData> eventSaleGemData = [];

    [EventTable("BonusGem", Written = "eventBonusGemData id bonus first_purchase")]
    public List<EventBonusGemData> eventBonusGemData = [];
}

public sealed class EventSaleGemData(TableRow row)
{
    /// <summary>In percent.</summary>
    public readonly int sale = row.Int("sale");
}

/// <summary>How much more gems there are, in percent.</summary>
public sealed class EventBonusGemData(TableRow row)
{
    public readonly int bonus = row.Int("bonus"), first_purchase = row.Int("first_purchase");
}
