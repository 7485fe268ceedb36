namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>By pack: the things on the list, the prices of turns and new lists, and the further prizes.</summary>
    [EventTable("Crosses", Written = "listEventSpecial/packList id=# rate lock=lockTurn reward_+=bundleRoll")]
    public List<List<BoardPrize>> listEventSpecial = [];

    [EventTable("CrossTurns", Written = "listEventSpecialRoll/packList id price")]
    public List<List<BoardPrice>> listEventSpecialRoll = [];

    [EventTable("CrossBoards", Written = "listEventSpecialReset/packList id price")]
    public List<List<BoardPrice>> listEventSpecialReset = [];

    [EventTable("CrossSteps", Written = "listEventSpecialAccumulate/packList id reward_+=bundleRoll")]
    public List<List<EventSpecialAccumulateData>> listEventSpecialAccumulate = [];
}

/// <summary>A further prize. It comes with the turn whose number is one above its id.</summary>
public sealed class EventSpecialAccumulateData(TableRow row) : EventRow(row, row.Int("id"));
