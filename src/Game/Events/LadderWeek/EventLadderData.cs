namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Ladder", Written = "allDataEventLadder id winRequired reward_+=rewards")]
    public List<EventLadderData> allDataEventLadder = [];
}

/// <summary>The reward for so many wins on the ladder.</summary>
public sealed class EventLadderData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int winRequired = row.Int("winRequired");
}
