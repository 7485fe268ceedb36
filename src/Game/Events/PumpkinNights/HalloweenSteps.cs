/*
 * Turns the feast's reward tables and the player's record into the steps that a page lists, for
 * campaign stages and for trick arena rounds. Each mode names its rows, its list of taken rewards
 * and its source, and the base class EventSteps works with these. Now builds the steps afresh from
 * the record on each call, so a change in progress shows when the page asks again. Campaign
 * progress comes in through CheckEventHalloween, which the feast's Row passes on as StageWon.
 */
namespace Game;

/// <summary>The steps that the feast pays for in one mode. A feast may have none there.</summary>
public abstract class HalloweenSteps : EventSteps
{
    /// <summary>The text key above the gifts.</summary>
    public abstract string Title { get; }

    protected static UserDataEventHalloween Progress => Account.dataEventHalloween;

    /// <summary>
    /// Content wraps these rows as a single group.
    /// </summary>
    protected abstract IEnumerable<EventRow> Rows { get; }

    protected override IEnumerable<IEnumerable<EventRow>> Content => [Rows];

    /// <summary>Pumpkins buy nothing once the feast is over.</summary>
    protected override bool IsEarned(EventStep step) => base.IsEarned(step)
        && step.Rewards.allItem.Exists(static item => (item.type, item.id) != (TypeResources.Resources, (int)TypeResourcesValue.Pumpkin));
}

/// <summary>Pays for certain stages of the campaign.</summary>
public sealed class HalloweenCampaign : HalloweenSteps
{
    public override string Title => "event_halloween_campaign";

    protected override string Source => ItemSources.EventHalloweenCampaign;
    protected override List<int> Taken => Progress.allRewardStageReceived;
    protected override IEnumerable<EventRow> Rows => Data.halloweenCampignReward;

    /// <summary>What can be taken comes first, and what was taken last.</summary>
    public override IEnumerable<EventStep> Now => Data.halloweenCampignReward
        .OrderBy(IsTaken).ThenBy(static row => !IsWon(row)).ThenBy(static row => row.GetIdStage()).Select(Stage);

    /// <summary>
    /// Winning is recorded by the row's id, not by the stage, so changing ids in the table detaches
    /// progress that was already made.
    /// </summary>
    static bool IsWon(EventStageReward row) => Progress.allIdEventStageComplete.Contains(row.id);

    /// <summary>
    /// A stage is either won or not, so Done is just 1 or 0.
    /// </summary>
    EventStep Stage(EventStageReward row) => new(row.id, row.Name, row.rewardItems)
    {
        Task = row.Task,
        Done = IsWon(row) ? 1 : 0,
        IsTaken = IsTaken(row),
        Way = row.Way,
    };

    public static void CheckEventHalloween(TypeLevelMap difficulty, int map, int stage)
    {
        // Rows are compared by stage id, and each row that names this stage is marked. A stage won
        // again adds nothing, because IsWon keeps an id from entering the list twice.
        var won = UtilityGame.GetStageId(difficulty, map, stage);
        foreach (var row in Data.halloweenCampignReward)
            if (row.GetIdStage() == won && !IsWon(row)) Progress.allIdEventStageComplete.Add(row.id);
    }
}

/// <summary>Pays for rounds of the trick arena.</summary>
public sealed class HalloweenTrickMode : HalloweenSteps
{
    public override string Title => "event_halloween_trickmode";

    protected override string Source => ItemSources.EventHalloweenTrickMode;
    /// <summary>
    /// These ids are row positions counted from 0, so a row inserted in the middle of the table
    /// shifts the rewards that count as taken.
    /// </summary>
    protected override List<int> Taken => Progress.listRewardTrickMode;
    protected override IEnumerable<EventRow> Rows => Data.halloweenTrickModeReward;

    /// <summary>
    /// False sorts before true, so open rounds lead: with rounds 5, 10 and 15 and the first one
    /// taken, the order is 10, 15, 5.
    /// </summary>
    public override IEnumerable<EventStep> Now =>
        Data.halloweenTrickModeReward.OrderBy(IsTaken).ThenBy(static row => row.roundRequired).Select(Round);

    /// <summary>
    /// Done is the highest round reached, the same for each row and not capped here: a best round
    /// of 12 gives 12 for a row that needs 10.
    /// </summary>
    EventStep Round(HalloweenRewardData row) => new(row.id, Round(row.roundRequired), row.rewardItems)
    {
        Task = Localize.Text("reach_round", row.roundRequired),
        Done = Progress.roundTrickModeHighest,
        Needed = row.roundRequired,
        IsTaken = IsTaken(row),
        Way = QuestWay.ToTrickRounds,
    };

    static string Round(int round) => $"{Localize.Text("round")} {round}";
}
