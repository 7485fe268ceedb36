namespace Game;

/// <summary>Wins on the ladder bring a further reward.</summary>
public sealed class LadderWeek : EventSteps
{
    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(LimitedEventType.EventLadder,
        static account => ref account.dataEventLadder).Gives(new LadderWeek()) with
    {
        Title = "ladder_event_title",
    };

    protected override string Source => ItemSources.EventLadder;
    protected override List<int> Taken => Account.dataEventLadder.allRewardLadderReceived;
    protected override IEnumerable<IEnumerable<EventRow>> Content => [Data.allDataEventLadder];

    public override IEnumerable<EventStep> Now =>
        Data.allDataEventLadder.OrderBy(IsTaken).ThenBy(static row => row.winRequired).Select(Rung);

    EventStep Rung(EventLadderData row) => new(row.id, Localize.Text("event_ladder_wins", row.winRequired), row.rewardItems)
    {
        Task = Localize.Text("event_ladder_task", row.winRequired),
        Done = Account.dataEventLadder.CurrentWinLadderWeek,
        Needed = row.winRequired,
        IsTaken = IsTaken(row),
        Way = QuestWay.ToLadder,
    };
}
