namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("ContinuousSpend", Written = "allDataEventContinuousSpend/daysSaleData id reward_+=dataItem")]
    public List<List<DayEventSaleData>> allDataEventContinuousSpend = [];
}

/// <summary>The reward for so many days with a purchase.</summary>
public sealed class DayEventSaleData(TableRow row) : EventRow(row, row.Int("id"));
