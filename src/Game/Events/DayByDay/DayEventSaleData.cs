namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("ContinuousSpend", Written = "allDataEventContinuousSpend/daysSaleData id reward_+=dataItem")]
    public List<List<DayEventSaleData>> allDataEventContinuousSpend = [];
}

/// <summary>For so many days on which the player bought something.</summary>
public sealed class DayEventSaleData(TableRow row) : EventRow(row, row.Int("id"));
