/// <summary>An event that doesn't exist, with the records of the wheel: what the list does for every row.</summary>
public class LiveEventTests
{
    const LimitedEventType Kind = LimitedEventType.EventWheel;

    /// <summary>
    /// The first function reads the progress and the second replaces it when a new run begins. A
    /// new day resets the free turn only, so roll lives as long as the run. Spent cuts the amount
    /// to a whole number, so 5f adds 5. The row is shared by the tests, but its progress lies in
    /// each player's account.
    /// </summary>
    static readonly LiveEvent Row = new(Kind,
        static account => account.dataEventWheel,
        static account => account.dataEventWheel = new())
    {
        StartDay = static account => account.dataEventWheel.claimedFreeTurn = false,
        Spent = static (account, amount) => account.dataEventWheel.roll += (int)amount,
    };

    /// <summary>The calendar of tests begins at noon of 5 January 2026.</summary>
    const string Start = "20260105000000", End = "20260108000000", Later = "20260109000000", Last = "20260112000000";

    /// <summary>Only the first time counts, whatever stands behind it.</summary>
    sealed class Plan(string start, string end, int code = Answer.Good, LimitedEventType kind = Kind) : IEventSchedule
    {
        /// <summary>
        /// Answers at once, within the call. The second time can't be read as a date, and the event
        /// must run in spite of it.
        /// </summary>
        public void Ask(Action<int, List<EventData>> told) =>
            told(code, [new() { eid = (int)kind, dt = [new() { ts = start, te = end }, new() { ts = "soon" }] }]);
    }

    static Player In(string start, string end)
    {
        // The caller owns the player and has to dispose of it.
        var player = Player.InMenu(more: new AllWindows());
        player.Enter(Row, new Plan(start, end));
        return player;
    }

    static UserDataEventWheel Progress => Hub.dataAccount!.dataEventWheel;
    static ButtonWithNotificationAndTime Way => SceneMainMenu.Instance.controlsUI.controlPanelRight.buttonLimitedEvent!;

    /// <summary>Neither at its first moment nor at its last; and a schedule may hold anything.</summary>
    [Theory]
    [InlineData("20260105115900", "20260108000000", true)]
    [InlineData("20260106000000", "20260108000000", false)]
    [InlineData("20260101000000", "20260105120000", false)]
    [InlineData("20260108000000", "20260101000000", false)]
    [InlineData("2026010500", "20260108000000", false)]
    [InlineData("", "soon", false)]
    public void It_runs_in_its_time_only(string start, string end, bool runs)
    {
        using var player = In(start, end);
        // It is noon of 5 January. The first row began a minute ago and runs; the third ends at
        // this very noon and is over. The others start tomorrow, end before they start, or hold no
        // full date. The button must agree with the row each time.
        Assert.Equal((runs, runs), (Row.IsOn, Way.Object.On));
    }

    [Fact]
    public void A_run_keeps_its_progress_and_the_next_one_begins_anew()
    {
        using var player = In(Start, End);
        // The money goes the game's own way, by the posted event to Spent, while the free turn is
        // set by hand.
        player.Hub.PostEvent(EventID.SpendMoney, 5f);
        Progress.claimedFreeTurn = true;
        // A frame passes before the kill, so that the change can reach the save.
        player.Game.Frames(1);
        player.ReturnKilled();
        player.Enter(Row, new Plan(Start, End));
        Assert.Equal((5, true), (Progress.roll, Progress.claimedFreeTurn));
        // The same run on its second day: StartDay gives the free turn back and leaves roll at 5.
        player.Game.Later(TimeSpan.FromDays(1));
        player.Enter(Row, new Plan(Start, End));
        Assert.Equal((5, false), (Progress.roll, Progress.claimedFreeTurn));
        // Now it is noon of 10 January, within the run from the 9th to the 12th. Its other start
        // time marks it as a new run, so the progress is replaced.
        player.Game.Later(TimeSpan.FromDays(4));
        player.Enter(Row, new Plan(Later, Last));
        Assert.Equal((0, Later), (Progress.roll, Progress.timeEvent!.timeStart));
    }

    /// <summary>Another server needn't wait for midnight.</summary>
    [Fact]
    public void What_was_ready_comes_when_the_next_run_begins_on_the_same_day()
    {
        const string change = "20260105130000";
        using var player = Player.InMenu();
        // The real wheel's row is used, because the one above defines no gifts that could be left
        // over.
        player.Enter(LuckyWheelWeek.Row, new Plan(Start, change));
        Progress.roll = 10;
        // The clock then shows 14:00. The first run ended at 13:00 and the second began at that
        // moment, so no midnight lies between them.
        player.Game.Later(TimeSpan.FromHours(2));
        player.Enter(LuckyWheelWeek.Row, new Plan(change, End));
        Assert.Equal((1, 0), (Leftovers.Untold.allItem.Count, Progress.roll));
    }

    /// <summary>They are there for his first seven days, whatever another server calls a visit.</summary>
    [Fact]
    public void First_steps_wait_for_a_newcomer_when_their_next_run_begins()
    {
        using var player = Player.InMenu();
        // His seven days count from now, 5 January. On the 8th, when the second run has begun, he
        // is still within them, and the gift must not be wiped with the old run.
        player.Hub.dataCreatePlayer!.firstTimeEnterGame = new(Today.Now);
        // The plan has to name the kind of the row it is meant for; its default is the wheel.
        player.Enter(FirstSteps.Row, new Plan(Start, End, kind: LimitedEventType.EventStage));
        Hub.managerFeatureMain.CheckEventStage(TypeLevelMap.Normal, 0, 2);
        Assert.True(FirstSteps.Row.HasGift(Hub.dataAccount!));
        player.Game.Later(TimeSpan.FromDays(3));
        player.Enter(FirstSteps.Row, new Plan(End, Last, kind: LimitedEventType.EventStage));
        Assert.True(FirstSteps.Row.HasGift(Hub.dataAccount!));
    }

    /// <summary>Until its page was opened, once a day; and it ends before the player's eyes.</summary>
    [Fact]
    public void Its_dot_and_its_way_go_when_their_time_is_over()
    {
        // The run ends at 12:01, a minute after the calendar begins.
        using var player = In(Start, "20260105120100");
        Assert.True(Way.notification.On);
        player.Hub.managerFeatureMain.See(Row.Seen);
        // A little over a second is enough for the dot to go, but not for the event to end. The
        // next 60 seconds pass its end, and the button goes without a new visit to the menu.
        player.Game.Run(1.1);
        Assert.False(Way.notification.On);
        Assert.True(Way.Object.On);
        player.Game.Run(60);
        Assert.False(Way.Object.On);
    }

    [Fact]
    public void Without_an_answer_the_last_schedule_holds()
    {
        using var player = In(Start, End);
        // Had this plan been accepted, the event would be off until the 9th. The code says there
        // was no answer, so the dates that came before must hold.
        player.Enter(Row, new Plan(Later, Last, Answer.Disconnected));
        Assert.True(Row.IsOn);
    }

    [Fact]
    public void Bad_content_stops_its_own_event_only()
    {
        using var player = Player.InMenu();
        // The copy differs from Row only in its Fault, and the plan covers the present time, so
        // the fault alone has to keep the event off.
        player.Enter(Row with { Fault = static () => "its prizes have no chances" }, new Plan(Start, End));
        Assert.False(Row.IsOn);
    }

    /// <summary>Neither its mark nor its countdown is entered anywhere.</summary>
    [Fact]
    public void A_kind_that_nobody_has_named_is_told_apart_from_all_others()
    {
        // The enum has no names for these numbers, so they stand for kinds added later without an
        // entry elsewhere.
        const LimitedEventType first = (LimitedEventType)200, second = (LimitedEventType)201;
        var kinds = new LimitedEvents().All.Select(static row => row.Kind).Append(first).Append(second).ToArray();
        Assert.Distinct(kinds.Select(EventCountdowns.Of));
        foreach (var kind in kinds)
        {
            var today = new DataDailyLocal();
            // Of returns a reference, so this assignment sets the mark inside the record. The
            // record is then written and read back, since the mark must survive saving under its
            // own kind.
            today.Of(kind) = true;
            today = Records.Read<DataDailyLocal>(Records.Write(today));
            Assert.Equal([kind], kinds.Where(other => today.Of(other)));
            today.ResetForNewDayLocal();
            // A new day clears the mark of each kind except EventLogin, whose mark must still be
            // set.
            Assert.Equal(kind == LimitedEventType.EventLogin, today.Of(kind));
        }
    }
}

/// <summary>
/// Puts a single row and a planned schedule in place of the game's own. Both go into shared
/// objects, so each call replaces what the call before it set.
/// </summary>
static class EventPlayer
{
    /// <summary>Comes to the menu while this is all that is built and planned.</summary>
    public static void Enter(this Player player, LiveEvent row, IEventSchedule schedule)
    {
        // All of this is set before the menu is entered, so that coming in already meets this list
        // and this schedule. The two frames afterwards let the answer take effect before a test
        // looks.
        LimitedEvents.Now.All = [row];
        ServerManager.Instance.ModuleEvent.playable = null;
        ServerManager.Instance.ModuleEvent.schedule = schedule;
        player.EnterMenu();
        player.Game.Frames(2);
    }
}
