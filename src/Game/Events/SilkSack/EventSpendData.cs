/*
 * Holds the steps of money spent as a list of lists, each step with keyRewarded as its id.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Spend", Written = "eventSpendData/data keyRewarded=id slot=require pu idStoreAndroid=idAndroid override=overrideItem reward_+=allItem")]
    public List<List<EventSpendData>> eventSpendData = [];
}

/// <summary>A step of money spent during the event.</summary>
public sealed class EventSpendData(TableRow row) : EventRow(row, row.Int("keyRewarded"))
{
    /// <summary>
    /// Built from the same row, before the base constructor runs.
    /// </summary>
    public readonly AccumulateSpendData step = new(row);
}
