/*
 * Checks when routines, timed calls and per-frame subscriptions run, and what ends them. Most
 * tests put a Worker on one object, start its Note routine with some waits, step the game and
 * compare the lines it wrote, each with the frame number of its end. Worker.Beat counts calls
 * instead, for what repeats. Game time follows Clock.Scale while real time does not, and
 * Told.Lines empties the list at each check.
 */
using System.Runtime.CompilerServices;

public class TimeTests
{
    class Worker : Component
    {
        public int Beats;

        public void Beat() => Beats++;

        /// <summary>
        /// Goes through its waits in order and then writes its name and the current frame. Without
        /// waits it writes as soon as it is run.
        /// </summary>
        public IEnumerator<Wait> Note(string name, params Wait[] waits)
        {
            foreach (var wait in waits) yield return wait;
            Application.State<List<string>>().Add($"{name}@{Clock.Frame}");
        }
    }

    static Worker Only() => Scenes.Root.Below<Worker>(hidden: true)!;

    /// <summary>
    /// A row gives the waits, the scale of game time and the frames they last, at 60 frames a
    /// second. Half a second at half speed takes 60 frames; a frame, a tenth of a second and
    /// another frame take 1 + 6 + 1 = 8.
    /// </summary>
    public static TheoryData<string, Wait[], float, int> Waits => new()
    {
        { "a frame", [Wait.Frame], 1, 1 },
        { "one frame's time is one frame", [Wait.Seconds(1 / 60f)], 1, 1 },
        { "nothing is the next frame, also paused", [Wait.Seconds(0)], 0, 1 },
        { "half a second", [Wait.Seconds(0.5f)], 1, 30 },
        { "slow motion", [Wait.Seconds(0.5f)], 0.5f, 60 },
        { "real time while paused", [Wait.RealSeconds(0.5f)], 0, 30 },
        { "one after another", [Wait.Frame, Wait.Seconds(0.1f), Wait.Frame], 1, 8 },
        { "end of this frame, then of the next", [Wait.FrameEnd, Wait.FrameEnd], 1, 2 },
        { "what is no number is no time", [Wait.Seconds(float.NaN)], 1, 1 },
    };

    [Theory, MemberData(nameof(Waits))]
    public void Waits_last(string name, Wait[] waits, float scale, int frames)
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        Clock.Scale = scale;
        var begin = Clock.Frame;
        Only().Run(Only().Note(name, waits));
        // Stopping one frame short shows that the wait is not too brief; the last frame then shows
        // that it is not too long.
        game.Frames(frames - 1);
        Assert.Equal("", Told.Lines());
        game.Frames(1);
        Assert.Equal($"{name}@{begin + frames}", Told.Lines());
    }

    [Fact]
    public void Hiding_ends_routines_but_neither_timed_calls_nor_subscriptions()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        var worker = Only();
        worker.Run(worker.Note("ended", Wait.Frame));
        worker.Every(0.1f, 0.1f, worker.Beat);
        worker.EveryFrame(_ => worker.Beat());
        worker.Object.On = false;
        // Hiding has ended the routine begun before, yet one begun on a hidden object runs.
        worker.Run(worker.Note("started hidden", Wait.Frame));
        game.Run(0.5);
        Assert.StartsWith("started hidden", Told.Lines());
        // In half a second the timed call comes 5 times and the subscription 30 times, once a
        // frame.
        Assert.Equal(5 + 30, worker.Beats);

        worker.Cancel(worker.Beat);
        worker.Object.Destroy();
        game.Run(0.5);
        Assert.Equal(35, worker.Beats);
    }

    /// <summary>Thorns in the road wither after an hour. Until then each fight among them stayed in memory.</summary>
    [Fact]
    public void Nobody_is_kept_by_what_he_had_planned()
    {
        // The call is planned for an hour ahead. If the plan held on to the destroyed worker until
        // then, the weak reference would still be alive after the collection.
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        var gone = PlanAndGo();
        game.Frames(2);
        GC.Collect();
        Assert.False(gone.IsAlive);

        // A method of its own, as this one's variables would keep him.
        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference PlanAndGo()
        {
            var worker = Only();
            worker.After(3600, worker.Beat);
            worker.Object.Destroy();
            return new(worker);
        }
    }

    [Fact]
    public void Late_game_calls_are_made_up_and_a_leap_of_real_time_counts_once()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker(), new Worker()));
        var beats = Scenes.FindAll<Worker>();
        beats[0].Every(0.005f, 0.005f, beats[0].Beat);
        beats[1].Every(0.1f, 0.1f, beats[1].Beat, real: true);
        game.Frames(6);
        // Six frames are 0.1 seconds, which hold 20 calls at 0.005 seconds. A frame is longer than
        // that interval, so several calls fall into one frame.
        Assert.Equal((20, 1), (beats[0].Beats, beats[1].Beats));
        game.Application.Advance(1);
        // A leap of one second adds 16 calls, not 200: 36 calls fit 11 frames, so game time moved
        // on by 5. The call in real time is not made up ten times either.
        Assert.Equal(36, beats[0].Beats);
        Assert.InRange(beats[1].Beats, 2, 3);
    }

    [Fact]
    public void Stopping_the_outer_routine_stops_the_inner_one()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        var worker = Only();
        var inner = worker.Run(worker.Note("inner", Wait.Seconds(0.2f)));
        var outer = worker.Run(worker.Note("outer", Wait.For(inner)));
        // The waiting routine is done within three frames because the one it waits for needs a
        // single frame.
        var second = worker.Run(worker.Note("second", Wait.For(worker.Run(worker.Note("ends", Wait.Frame)))));
        game.Frames(3);
        Assert.StartsWith("ends@", Told.Lines());
        Assert.True(second.IsDone);
        outer.Stop();
        // A second is well past the 0.2 that "inner" would have needed, so silence proves that it
        // was stopped along with "outer".
        game.Run(1);
        Assert.Equal("", Told.Lines());
    }

    [Fact]
    public void A_frame_ends_after_it_was_drawn()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        Only().Run(Only().Note("end", Wait.FrameEnd));
        // A quarter of a step makes no frame, so the callback for drawing must not be called.
        game.Application.Advance(Clock.Step / 4, () => Assert.Fail("There is nothing new to draw."));
        // Two steps make two frames but one drawing. The first frame ends undrawn, which is why
        // "end" carries the number before the current one and comes ahead of "drawn".
        game.Application.Advance(2 * Clock.Step, () => Application.State<List<string>>().Add("drawn"));
        Assert.Equal($"end@{Clock.Frame - 1}, drawn", Told.Lines());
        Only().Run(Only().Note("end", Wait.FrameEnd));
        game.Application.Advance(Clock.Step, () => Application.State<List<string>>().Add("drawn"));
        Assert.Equal($"drawn, end@{Clock.Frame}", Told.Lines());
    }

    [Fact]
    public void Whoever_waits_for_a_routine_goes_on_in_the_frame_of_its_end()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        var worker = Only();
        // The arguments are evaluated from the inside out, so "first" starts first. Its 0.1
        // seconds are 6 frames, and the two that wait for it go on in that same frame.
        worker.Run(worker.Note("third", Wait.For(worker.Run(worker.Note("second", Wait.For(worker.Run(worker.Note("first", Wait.Seconds(0.1f)))))))));
        // "done" has ended before anyone waits for it, so "next" goes on one frame later.
        worker.Run(worker.Note("next", Wait.For(worker.Run(worker.Note("done")))));
        var begin = Clock.Frame;
        game.Run(1);
        Assert.Equal($"done@{begin}, next@{begin + 1}, first@{begin + 6}, second@{begin + 6}, third@{begin + 6}", Told.Lines());

        var end = worker.Run(worker.Note("end", Wait.FrameEnd));
        // Waiting for "end" lasts until the end of the first frame, so the second wait means the
        // end of the next one.
        worker.Run(worker.Note("later", Wait.For(end), Wait.FrameEnd));
        begin = Clock.Frame;
        game.Run(1);
        Assert.Equal($"end@{begin + 1}, later@{begin + 2}", Told.Lines());
    }

    [Fact]
    public void A_time_that_is_no_number_holds_up_nothing()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        Only().After(float.NaN, Only().Beat);
        Only().After(0.1f, Only().Beat);
        // Both calls come within 0.2 seconds, the one with a time that is no number and the one
        // whose clock then runs at such a scale.
        Clock.Scale = float.NaN;
        game.Run(0.2);
        Assert.Equal(2, Only().Beats);
    }

    public static TheoryData<string, Action<Component>> Ends => new()
    {
        { "hides its object for a moment", own => { own.Object.On = false; own.Object.On = true; } },
        { "stops all", own => own.StopRoutines() },
        { "makes it quiet", own => Scenes.Root.Quiet() },
        { "destroys it", own => own.Object.Destroy() },
    };

    [Theory, MemberData(nameof(Ends), DisableDiscoveryEnumeration = true)]
    public void A_routine_that_ends_itself_runs_on_to_its_next_wait(string how, Action<Component> end)
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        Only().Run(Last(Only()));
        game.Frames(3);
        Assert.Equal((how, "last words"), (how, Told.Lines()));

        // An iterator can't be broken off between two yields, so what follows the call to end
        // still runs, even a new start. The routine is dropped at its next yield. The new one
        // waits 9 seconds and stays silent in this test.
        IEnumerator<Wait> Last(Worker worker)
        {
            yield return Wait.Frame;
            end(worker);
            worker.Run(worker.Note("new", Wait.Seconds(9)));
            Application.State<List<string>>().Add("last words");
            yield return Wait.Frame;
            Application.State<List<string>>().Add("never");
        }
    }

    [Fact]
    public void What_a_destroyed_component_still_starts_is_ignored()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        var worker = Only();
        worker.Object.Destroy();
        // The routine counts as done although its body was not run, so whoever waits for it is not
        // held up.
        Assert.True(worker.Run(worker.Note("at once")).IsDone);
        worker.After(0, worker.Beat);
        worker.EveryFrame(_ => worker.Beat());
        game.Frames(2);
        Assert.Equal(("", 0), (Told.Lines(), worker.Beats));
    }

    [Fact]
    public void An_exception_ends_only_the_routine_that_raised_it()
    {
        using var game = Inline.Scene(new SceneObject("w").With(new Worker()));
        game.Expect("broken");
        Only().Run(Only().Note("other", Wait.Frame));
        Only().Run(Broken());
        game.Frames(2);
        Assert.StartsWith("other", Told.Lines());

        static IEnumerator<Wait> Broken()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("broken");
        }
    }
}
