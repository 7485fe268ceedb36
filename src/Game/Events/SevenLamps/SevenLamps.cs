namespace Game;

/// <summary>Rewards for each day on which the player comes.</summary>
public sealed class SevenLamps : EventSteps
{
    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventLogin,
        Progress,
        static account => (Progress(account).numberDayLogin, Progress(account).allRewardLoginReceived) = (1, []))
    {
        Title = "event_login_title",
        // The schedule isn't known yet: the saved visits tell which of both kinds is here.
        StartDay = static account =>
        {
            foreach (var visit in (UserDataEventLogin[])[account.dataEventLogin, account.dataEventLogin2])
                if (visit.timeEvent?.isInTime(Today.Now) == true) visit.numberDayLogin++;
        },
    }.Gives(new SevenLamps());

    /// <summary>Which of the two kinds is on. Before the schedule is known, that of the last visit counts.</summary>
    static bool IsSecond => Module.GetTimeStartEvent(LimitedEventType.EventLogin, null) == null
        ? Hub.dataAccount is { } account && account.dataEventLogin2.timeEvent?.CompareTo(account.dataEventLogin.timeEvent) > 0
        : HasSecond && Module.GetIdEvent(LimitedEventType.EventLogin, 2) != 0;

    /// <summary>Another server may know the first kind only.</summary>
    static bool HasSecond => Data.allDataEventLogin2.Count > 0;

    static UserDataEventLogin Progress(DataAccount account) => IsSecond ? account.dataEventLogin2 : account.dataEventLogin;

    protected override string Source => ItemSources.EventLogin;
    protected override List<int> Taken => Progress(Account).allRewardLoginReceived;
    protected override IEnumerable<IEnumerable<EventRow>> Content =>
        HasSecond ? [Data.allDataEventLogin, Data.allDataEventLogin2] : [Data.allDataEventLogin];

    public override IEnumerable<EventStep> Now => IsSecond
        ? Data.allDataEventLogin2.Select(row => Lamp(row, row.day) with { Choice = row.rewardsItemsRandomBox })
        : Data.allDataEventLogin.Select((row, place) => Lamp(row, place + 1));

    /// <summary>The last lamp that the player can still light, if he comes every day from now on.</summary>
    static int LastInReach
    {
        get
        {
            var visit = Progress(Account);
            return visit.numberDayLogin
                + (visit.timeEvent is { timeStart: not "" } time ? time.DayOf(time.EndTime) - time.DayOf(Today.OfServer) : 0);
        }
    }

    EventStep Lamp(EventRow row, int day) => new(row.id, Localize.Text("gift_day", day), row.rewardItems)
    {
        Task = Localize.Text("event_login_task", day),
        Done = Math.Min(day, Progress(Account).numberDayLogin),
        Needed = day,
        IsTaken = IsTaken(row),
        IsMissed = day > LastInReach,
    };
}
