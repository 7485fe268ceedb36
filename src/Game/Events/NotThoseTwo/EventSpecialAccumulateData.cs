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

    /// <summary>By pack: the turns that bring the further prizes, in their order. Without it each prize tells its own.</summary>
    [EventTable("CrossNumbers", Written = "listEventSpecialAccumulateNumber/packList id")]
    public List<List<EventSpecialAccumulateNumberData>> listEventSpecialAccumulateNumber = [];
}

/// <summary>A further prize. Unless there is a table of turns, it comes with the one whose number is one above its id.</summary>
public sealed class EventSpecialAccumulateData(TableRow row) : EventRow(row, row.Int("id"));

/// <summary>A turn that brings a further prize, counted from 1.</summary>
public sealed class EventSpecialAccumulateNumberData(TableRow row)
{
    public readonly int id = row.Int("id");
}
