/*
 * Offers rewards for wins on the ladder as steps. Now sets the wins of the saved record against
 * the number that each row asks for, and Renew prepares that record when the event comes anew.
 */
namespace Game;

/// <summary>Wins on the ladder bring a further reward.</summary>
public sealed class LadderWeek : EventSteps
{
    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventLadder,
        static account => account.dataEventLadder,
        Renew)
    {
        Title = "ladder_event_title",
    }.Gives(new LadderWeek());

    protected override string Source => ItemSources.EventLadder;
    protected override List<int> Taken => Account.dataEventLadder.allRewardLadderReceived;
    protected override IEnumerable<IEnumerable<EventRow>> Content => [Data.allDataEventLadder];

    /// <summary>
    /// False sorts before true, so rewards not yet taken come first, and within each group the one
    /// with the fewest wins.
    /// </summary>
    public override IEnumerable<EventStep> Now =>
        Data.allDataEventLadder.OrderBy(IsTaken).ThenBy(static row => row.winRequired).Select(Rung);

    /// <summary>Older versions have counted in the device's record. The first visit goes on from there, and empties it.</summary>
    static void Renew(DataAccount account)
    {
        // It is the first visit when the record has no visit yet, or one without a start. This has
        // to be read before the record is replaced. The old lists pass to the account, and the
        // device's record then gets new ones, so that the same wins can't be taken over twice.
        var (before, isFirst) = (Hub.dataCreatePlayer!, account.dataEventLadder.timeEvent is not { timeStart: not "" });
        account.dataEventLadder = isFirst
            ? new() { currentLadderSeason = before.currentLadderSeason, winLadder = before.winLadder, allRewardLadderReceived = before.allRewardLadderReceived }
            : new();
        (before.currentLadderSeason, before.winLadder, before.allRewardLadderReceived) = (0, [], []);
    }

    /// <summary>
    /// The wins are summed over all seasons of the visit: 50 in one and 12 in the next make 62,
    /// enough for a row that asks for 60.
    /// </summary>
    EventStep Rung(EventLadderData row) => new(row.id, Localize.Text("event_ladder_wins", row.winRequired), row.rewardItems)
    {
        Task = Localize.Text("event_ladder_task", row.winRequired),
        Done = Account.dataEventLadder.CurrentWinLadderWeek,
        Needed = row.winRequired,
        IsTaken = IsTaken(row),
        Way = QuestWay.ToLadder,
    };
}
