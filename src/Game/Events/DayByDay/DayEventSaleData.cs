namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("ContinuousSpend", Written = "allDataEventContinuousSpend/daysSaleData id priorityType reward_+=dataItem")]
    public List<List<DayEventSaleData>> allDataEventContinuousSpend = [];
}

/// <summary>The reward for so many days with a purchase.</summary>
public sealed class DayEventSaleData(TableRow row) : EventRow(row, row.Int("id"))
{
    /// <summary>The first gift of this kind is the picture of the day. Without one it is the last gift.</summary>
    readonly TypeResources priorityType = row.Text("priorityType", missing: "") == "" ? TypeResources.None : row.Enum<TypeResources>("priorityType");

    public Item? Priority => rewardItems.allItem.Find(gift => gift.type == priorityType);
}
