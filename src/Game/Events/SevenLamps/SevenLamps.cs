namespace Game;

/// <summary>Rewards for each day on which the player comes.</summary>
public sealed class SevenLamps : EventSteps
{
    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventLogin,
        static account => ref Progress(account).timeEvent,
        static account => (Progress(account).numberDayLogin, Progress(account).allRewardLoginReceived) = (1, []))
    {
        Title = "event_login_title",
        // Counts for both kinds of this event, as the schedule isn't known yet.
        StartDay = static account =>
        {
            account.dataEventLogin.numberDayLogin++;
            account.dataEventLogin2.numberDayLogin++;
        },
    }.Gives(new SevenLamps());

    /// <summary>Which of the two kinds is on. Before the schedule is known, that of the last visit counts.</summary>
    static bool IsSecond => Module.GetTimeStartEvent(LimitedEventType.EventLogin, null) == null
        ? Hub.dataAccount is { } account && account.dataEventLogin2.timeEvent?.CompareTo(account.dataEventLogin.timeEvent) > 0
        : Module.GetIdEvent(LimitedEventType.EventLogin, 2) != 0;

    static UserDataEventLogin Progress(DataAccount account) => IsSecond ? account.dataEventLogin2 : account.dataEventLogin;

    protected override string Source => ItemSources.EventLogin;
    protected override List<int> Taken => Progress(Account).allRewardLoginReceived;
    protected override IEnumerable<IEnumerable<EventRow>> Content => [Data.allDataEventLogin, Data.allDataEventLogin2];

    public override IEnumerable<EventStep> Now => IsSecond
        ? Data.allDataEventLogin2.Select(row => Lamp(row, row.day) with { Choice = row.rewardsItemsRandomBox })
        : Data.allDataEventLogin.Select((row, place) => Lamp(row, place + 1));

    EventStep Lamp(EventRow row, int day) => new(row.id, Localize.Text("gift_day", day), row.rewardItems)
    {
        Task = Localize.Text("event_login_task", day),
        Done = Math.Min(day, Progress(Account).numberDayLogin),
        Needed = day,
        IsTaken = IsTaken(row),
    };
}
