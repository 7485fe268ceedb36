namespace Game;

/// <summary>Rewards for coming at certain hours, or for staying in the game for a while.</summary>
public sealed class WarmHands : EventSteps
{
    const int DaysAWeek = 7;

    [LiveEvent]
    public static LiveEvent Row => new LiveEvent(LimitedEventType.EventViral,
        static account => account.dataEventViral,
        // Nothing is cleared, as each day does that. Both records belong to the same visit.
        static account => account.dataEventViralAccumulation.timeEvent =
            ServerManager.Instance.ModuleEvent.GetTimeStartEvent(LimitedEventType.EventViral, account.dataEventViral.timeEvent))
    {
        Title = "viral_event_title",
        StartDay = static account =>
        {
            (account.dataEventViral.allRewardViralReceived, account.dataEventViralAccumulation.allRewardViralReceived) = ([], []);
            account.dataEventViralAccumulation.timeCount = 0;
        },
        EachSecond = static account => account.dataEventViralAccumulation.timeCount++,
    }.Gives(new WarmHands());

    /// <summary>Another server may have rewards of one kind only.</summary>
    static bool IsForStaying => Data.allDataEventViralAccumulationData.Count > 0
        && (Data.allDataEventViral.Count == 0 || ServerManager.Instance.ModuleEvent.GetIdEvent(LimitedEventType.EventViral, 2) != 0);

    /// <summary>The day of the week, from 0 for Monday. It changes only when the game begins its new day, so no reward comes twice.</summary>
    static int Weekday => ((int)Today.OfServer.DayOfWeek + DaysAWeek - 1) % DaysAWeek;

    static UserDataEventViral Progress => IsForStaying ? Account.dataEventViralAccumulation : Account.dataEventViral;

    protected override string Source => ItemSources.EventViral;
    protected override List<int> Taken => Progress.allRewardViralReceived;
    protected override IEnumerable<IEnumerable<EventRow>> Content =>
        ((IEnumerable<EventRow>[])[Data.allDataEventViral, Data.allDataEventViralAccumulationData]).Where(static rows => rows.Any());

    public override IEnumerable<EventStep> Now => IsForStaying
        ? Data.allDataEventViralAccumulationData.Where(static row => row.idDay == Weekday).Select(Stay)
        : Data.allDataEventViral.Where(static row => row.idDay == Weekday).Select(Visit)
            .OrderBy(static step => step.IsTaken || step.IsMissed);

    /// <summary>When there are several a day, the name is the time to come, by the player's own clock.</summary>
    static string NameOf(EventViralData row)
    {
        if (Data.allDataEventViral.Count(other => other.idDay == row.idDay) < 2) return Localize.Text("gift_today");
        var here = Clock.Local - Clock.Utc;
        return $"{Today.OfServer + row.timeStart.GetTime() + here:HH:mm} – {Today.OfServer + row.timeEnd.GetTime() + here:HH:mm}";
    }

    EventStep Visit(EventViralData row)
    {
        var now = Today.Now - Today.OfServer;
        return new(row.id, NameOf(row), row.rewardItems)
        {
            Task = Localize.Text("play_game_viral"),
            Done = now > row.timeStart.GetTime() ? 1 : 0,
            IsTaken = IsTaken(row),
            IsMissed = !IsTaken(row) && now > row.timeEnd.GetTime(),
        };
    }

    protected override bool IsEarned(EventStep step) => false;

    static string Time(int seconds) => $"{TimeSpan.FromSeconds(seconds):hh\\:mm\\:ss}";

    EventStep Stay(EventViralAccumulationData row)
    {
        const int minute = 60;
        return new(row.id, Localize.Text("gift_minutes", row.totalTime / minute), row.rewardItems)
        {
            Task = Localize.Text("event_viral_task", row.totalTime / minute),
            Done = Progress.timeCount,
            Needed = row.totalTime,
            Progress = $"{Time(Math.Min(Progress.timeCount, row.totalTime))} / {Time(row.totalTime)}",
            IsTaken = IsTaken(row),
        };
    }

    [TesterCommand("sets the seconds that the player was on the road today")]
    static void timeTest(int seconds) => Account.dataEventViralAccumulation.timeCount = seconds;
}
