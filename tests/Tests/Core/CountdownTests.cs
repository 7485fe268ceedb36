/*
 * Checks the countdowns of CountToTimeController and the server clock behind Today. Menu starts a
 * scene with a controller and initialises it before anything is registered. Data makes a countdown
 * whose callback adds its name and the whole seconds left to the heard list. Heard joins that list
 * into one text and empties it, so each comparison covers only what was said since the last one.
 */
using static Game.KeyCountTime;

public class CountdownTests
{
    readonly List<string> heard = [];

    string Heard()
    {
        var text = string.Join(' ', heard);
        heard.Clear();
        return text;
    }

    /// <summary>
    /// The extra half second keeps the cut to whole seconds away from the edge: 2 gives 2.5 left
    /// and reads 2, and one second later 1.5 reads 1 even if a frame comes a little late.
    /// </summary>
    CountTimeData Data(string name, double seconds, int period = 1) =>
        new(TypeCountTime.LocalTime, Clock.Local.AddSeconds(seconds + 0.5), left => heard.Add($"{name}{(int)left.TotalSeconds}"), period);

    static Headless Menu(out CountToTimeController times)
    {
        var game = Inline.Scene(new SceneObject("menu").With(new CountToTimeController()));
        times = Scenes.Find<CountToTimeController>()!;
        times.Init();
        return game;
    }

    [Fact]
    public void Countdowns_tell_the_rest_each_second_and_zero_after_their_end()
    {
        using var game = Menu(out var times);
        times.RegisterOrAddCallBack(EndOfDay, Data("a", 2), isCallInit: true, 0);
        times.RegisterOrAddCallBack(BlackMarket, Data("slow", 9, period: 3), isCallInit: false, 0);
        times.RegisterOrAddCallBack(OnlineGift, Data("never", 9, period: 0), isCallInit: true, 0);
        Assert.Equal("a2 never9", Heard());
        game.Run(4.1);
        // "slow" speaks after two seconds with 7.5 left, because the round that begins at once
        // counts as the first of its three. "never" has period 0 and spoke only when registered.
        Assert.Equal("a1 a0 slow7 a0 a0", Heard());
        times.ClearCount(EndOfDay, 0);
        times.ClearCount(StarterPack, 5);
        // The sixth second comes at once, not the first one again.
        times.StartCountTime();
        Assert.Equal("slow5", Heard());
        game.Run(2.1);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void Offers_count_down_apart_and_registering_again_adds_a_callback_or_moves_the_end()
    {
        using var game = Menu(out var times);
        times.RegisterOrAddCallBack(LimitedOffer, Data("five", 10), isCallInit: false, 5);
        times.RegisterOrAddCallBack(LimitedOffer, Data("seven", 20), isCallInit: false, 7);
        times.CallInit(LimitedOffer, 7);
        Assert.Equal("seven20", Heard());
        times.ClearCount(LimitedOffer, 5);
        // The key and the id 7 are taken already, so only the callback is added: it reports the 20
        // seconds of the running countdown, not its own 90.
        times.RegisterOrAddCallBack(LimitedOffer, Data("more", 90), isCallInit: true, 7);
        Assert.Equal("seven20 more20", Heard());
        // Here it is the other way round: the end moves to 50 seconds, and the new callback is
        // dropped.
        times.RegisterOrOverrideTime(LimitedOffer, Data("unheard", 50), isCallInit: true, 7);
        Assert.Equal("seven50 more50", Heard());
    }

    [Fact]
    public void A_failing_callback_stops_nobody_else()
    {
        using var game = Menu(out var times);
        game.Expect("broken");
        times.RegisterOrAddCallBack(EndOfDay, new(TypeCountTime.LocalTime, Clock.Local, _ => throw new("broken"), -1), false, 0);
        // Shares its key with the failing callback, so the test covers the next one in the same
        // chain as well as another countdown.
        times.RegisterOrAddCallBack(EndOfDay, Data("chained", 0), false, 0);
        times.RegisterOrAddCallBack(BlackMarket, Data("other", 5), false, 0);
        game.Run(2.1);
        Assert.Equal("chained0 other4 chained0 other3", Heard());
    }

    [Fact]
    public void The_server_clock_runs_on_through_scenes_and_while_the_machine_sleeps()
    {
        using var game = Menu(out var times);
        game.Run(10);
        Today.Set(new(2024, 1, 31, 23, 59, 59));
        game.Run(60);
        // One second before midnight plus 60 gives 0:00:59 on the first of February, which leaves
        // 61 seconds until 0:02:00. Nine hours and five seconds later it is 9:01:04.
        Assert.Equal(new DateTime(2024, 2, 1, 0, 0, 59), Today.Now, TimeSpan.FromSeconds(0.1));
        times.RegisterOrAddCallBack(EndOfDay,
            new(TypeCountTime.Server_GMT_0, new(2024, 2, 1, 0, 2, 0), left => heard.Add($"{left.TotalSeconds:0}"), 1), isCallInit: true, 0);
        Assert.Equal("61", Heard());
        game.Load("test");
        game.Later(TimeSpan.FromHours(9));
        game.Run(5);
        Assert.Equal(new DateTime(2024, 2, 1, 9, 1, 4), Today.Now, TimeSpan.FromSeconds(0.1));
    }
}
