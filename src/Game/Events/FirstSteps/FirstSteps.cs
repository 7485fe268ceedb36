/*
 * Turns the first stages of the campaign into steps with rewards. The event row hands each stage
 * won to Win, which notes the ids of the matching table rows in the save. Now reads these ids back
 * together with those of the rewards taken, and builds the steps from the table. The row for all
 * stages has no stage to match: Win adds its id once the others are complete.
 */
namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Stage", Written = "allDataEventStage id typeMap map stage reward_+=rewardItems")]
    public List<EventStageReward> allDataEventStage = [];
}

/// <summary>Rewards for the first stages of the campaign, for players of the last seven days.</summary>
public sealed class FirstSteps : EventSteps
{
    /// <summary>
    /// Counted from the player's first entry into the game: who came on the 1st at noon has until
    /// the 8th at noon. Without a first entry the end is the default date, long past, so the event
    /// isn't here.
    /// </summary>
    const int Days = 7;

    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventStage,
        static account => account.dataEventStage,
        // Nothing is cleared: stages stay won.
        static _ => { })
    {
        Title = "event_stage_title",
        IsLasting = true,
        StageWon = Win,
        Ends = static () => Hub.dataCreatePlayer!.firstTimeEnterGame is { IsNever: false } first
            ? first.DateTime.AddDays(Days)
            : default,
    }.Gives(new FirstSteps());

    /// <summary>
    /// This is the saved list itself, so what Win adds to it is progress at once.
    /// </summary>
    static List<int> Won => Account.dataEventStage.allIdEventStageComplete;

    protected override string Source => ItemSources.EventStage;
    protected override List<int> Taken => Account.dataEventStage.allRewardStageReceived;
    protected override IEnumerable<IEnumerable<EventRow>> Content => [Data.allDataEventStage];

    /// <summary>Rewards that were taken go to the end. The one for all stages stands behind the others.</summary>
    public override IEnumerable<EventStep> Now => Data.allDataEventStage.OrderBy(IsTaken).ThenBy(static row => row.GetIdStage()).Select(Stage);

    EventStep Stage(EventStageReward row)
    {
        // The row for all stages counts the others. With ten of them and three won it shows 3 of
        // 10, while a single stage shows 0 or 1 of 1.
        var stages = Data.allDataEventStage.FindAll(static other => !other.IsForAll);
        return new(row.id, row.Name, row.rewardItems)
        {
            Task = row.Task,
            Done = row.IsForAll ? stages.Count(static other => Won.Contains(other.id)) : Won.Contains(row.id) ? 1 : 0,
            Needed = row.IsForAll ? stages.Count : 1,
            IsTaken = IsTaken(row),
            Way = row.Way,
        };
    }

    static void Win(TypeLevelMap difficulty, int map, int stage)
    {
        var won = UtilityGame.GetStageId(difficulty, map, stage);
        foreach (var row in Data.allDataEventStage)
            if (row.GetIdStage() == won && !Won.Contains(row.id)) Won.Add(row.id);
        // Stops when the table has no row for all stages, or when its id is already noted, so that
        // it can't be added twice.
        if (Data.allDataEventStage.FindLast(static row => row.IsForAll) is not { } all || Won.Contains(all.id)) return;
        if (Data.allDataEventStage.TrueForAll(static row => row.IsForAll || Won.Contains(row.id))) Won.Add(all.id);
    }
}
