/*
 * Checks the counters and finishing places that the event module keeps for all players. Count and
 * Register send a request, let a few frames pass and return what the callback was told. Enter
 * opens the menu again after a kill or a clock change, before the module is asked anew.
 */
using static Game.LimitedEventType;

/// <summary>What all players of an event share: it outlives the program, and begins anew with each run.</summary>
public sealed class SharedEventTests : IDisposable
{
    readonly Player player = new();

    /// <summary>In the second week of January the soup cooks.</summary>
    public SharedEventTests() => Enter();

    public void Dispose() => player.Dispose();

    static ServerModuleEvent Module => ServerManager.Instance.ModuleEvent;

    void Enter()
    {
        player.EnterMenu();
        player.Game.Frames(5);
    }

    int Count(LimitedEventType kind, int value)
    {
        // Stays 0 if no answer comes within the three frames. All counting here goes to number 3
        // of the event.
        var told = 0;
        Module.AddEventCount(kind, 3, value, code => told = code);
        player.Game.Frames(3);
        return told;
    }

    int Register()
    {
        var told = 0;
        Module.RegisterEventRank(EventDynamic, place => told = place);
        player.Game.Frames(3);
        return told;
    }

    [Fact]
    public void Numbers_add_up_until_the_next_run()
    {
        Assert.Equal((Answer.Good, Answer.Good), (Count(EventDynamic, 5), Count(EventDynamic, 2)));
        Assert.Equal(7, Module.GetEventCount(EventDynamic, 3));
        // The puzzle isn't on in this week, so its count is refused and still reads 0 below.
        Assert.NotEqual(Answer.Good, Count(EventPuzzle, 1));
        player.ReturnKilled();
        Enter();
        Assert.Equal((7, 0), (Module.GetEventCount(EventDynamic, 3), Module.GetEventCount(EventDynamic, 0)));
        Assert.Equal(0, Module.GetEventCount(EventPuzzle, 3));
        // Eleven weeks on, the event has a start again but counts from 0. Going back finds the old
        // 7, so a new run must not erase the former one. Going forward once more, a single 1 gives
        // 1 and not 8.
        player.Game.Later(TimeSpan.FromDays(7 * 11));
        Enter();
        Assert.Equal((true, 0), (Module.GetTimeStartEvent(EventDynamic, null) != null, Module.GetEventCount(EventDynamic, 3)));
        // The clock was only wrong.
        player.Game.Later(TimeSpan.FromDays(-7 * 11));
        Enter();
        Assert.Equal(7, Module.GetEventCount(EventDynamic, 3));
        player.Game.Later(TimeSpan.FromDays(7 * 11));
        Enter();
        Assert.Equal((Answer.Good, 1), (Count(EventDynamic, 1), Module.GetEventCount(EventDynamic, 3)));
    }

    [Fact]
    public void Testers_count_on_the_day_that_they_try()
    {
        Today.Set(new(2026, 1, 28));
        Assert.NotEqual(Answer.Good, Count(EventSpend, 1));
        player.Hub.isTest = true;
        Assert.Equal(Answer.Good, Count(EventSpend, 1));
    }

    [Fact]
    public void Whoever_has_an_id_finishes_once()
    {
        // Without an id there is no place. G1 then gets place 1 and is refused the second time, G2
        // gets place 2, and this order must survive the kill.
        Assert.Equal(ServerModuleEvent.NoPlace, Register());
        player.Device.idGoogle = "G1";
        Assert.Equal((1, ServerModuleEvent.NoPlace), (Register(), Register()));
        player.Device.idGoogle = "G2";
        Assert.Equal(2, Register());
        player.ReturnKilled();
        Enter();
        Assert.Equal(["G1", "G2"], Module.GetEventRanks(EventDynamic).list.Select(finished => finished.uid));
    }
}
