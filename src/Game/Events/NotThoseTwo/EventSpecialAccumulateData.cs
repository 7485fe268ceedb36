namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>What is on the list, what turns and new lists cost, and what comes besides, by pack.</summary>
    [EventTable("Crosses", Written = "listEventSpecial/packList id=# rate=~rate lock=lockTurn reward_+=bundleRoll")]
    public List<List<BoardPrize>> listEventSpecial = [];

    [EventTable("CrossTurns", Written = "listEventSpecialRoll/packList id price")]
    public List<List<BoardPrice>> listEventSpecialRoll = [];

    [EventTable("CrossBoards", Written = "listEventSpecialReset/packList id price")]
    public List<List<BoardPrice>> listEventSpecialReset = [];

    [EventTable("CrossSteps", Written = "listEventSpecialAccumulate/packList id reward_+=bundleRoll")]
    public List<List<EventSpecialAccumulateData>> listEventSpecialAccumulate = [];
}

/// <summary>For more turns than its id on one board.</summary>
public sealed class EventSpecialAccumulateData(TableRow row) : EventRow(row, row.Int("id"));
