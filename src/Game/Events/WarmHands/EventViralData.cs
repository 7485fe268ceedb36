namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Viral0", Written = "allDataEventViral idDay idOnDay timeStart timeEnd reward_+=rewardItems")]
    public List<EventViralData> allDataEventViral = [];

    [EventTable("Viral1", Written = "allDataEventViralAccumulationData id idDay time=totalTime reward_+=rewardItems")]
    public List<EventViralAccumulationData> allDataEventViralAccumulationData = [];
}

/// <summary>The reward for coming between two times of a day, in UTC.</summary>
public sealed class EventViralData(TableRow row) : EventRow(row, row.Int("idDay") * 100 + row.Int("idOnDay"))
{
    /// <summary>The day of the week. Monday is 0.</summary>
    public readonly int idDay = row.Int("idDay");
    public readonly TimeOnDay timeStart = row.Read("timeStart", static text => new TimeOnDay(text));
    public readonly TimeOnDay timeEnd = row.Read("timeEnd", static text => new TimeOnDay(text));
}

/// <summary>The reward for so many seconds of play on a day.</summary>
public sealed class EventViralAccumulationData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int idDay = row.Int("idDay"), totalTime = row.Int("time");
}
