/// <summary>A fault ends only what raised it, and is logged.</summary>
public class FaultTests
{
    public class Clumsy : Component
    {
        /// <summary>
        /// Goes up before the throw, so it tells how often the faulty code was entered.
        /// </summary>
        public int Calls;

        public void Fail()
        {
            Calls++;
            throw new InvalidOperationException("clumsy");
        }

        public IEnumerator<Wait> Wait()
        {
            yield return Engine.Wait.Until(() => { Fail(); return true; });
        }

        public IEnumerator<Wait> Leave()
        {
            // The finally block runs when the waiting routine is disposed, so its fault comes up
            // while the routine is being ended, not in a step of its own.
            try { yield return Engine.Wait.Seconds(9); }
            finally { Fail(); }
        }
    }

    /// <summary>
    /// The number is how often Fail has run after nine frames, 0.15 seconds: what is ended by its
    /// fault stays at 1, subscriptions reach 9, and the beat comes at 0 and 0.1, so 2.
    /// </summary>
    public static TheoryData<string, Action<Clumsy>, int> Calls => new()
    {
        { "a timed call", c => c.After(0, c.Fail), 1 },
        { "a beat goes on", c => c.Every(0, 0.1f, c.Fail), 2 },
        { "so does a subscription to frames", c => c.EveryFrame(_ => c.Fail()), 9 },
        { "and to steps", c => c.EveryStep(_ => c.Fail()), 9 },
        { "a glide stops", c => Glide.Value(c, 0, 1, 1, _ => c.Fail()), 1 },
        { "the end of a glide", c => Glide.Move(c.Object, default, 0.1f).Then(c.Fail), 1 },
        { "a test that is waited for", c => c.Run(c.Wait()), 1 },
        { "the last words of a routine", c => { c.Run(c.Leave()); c.Object.Quiet(); }, 1 },
        { "a scene's beginning", c => { Scenes.Loaded.Add(_ => c.Fail()); Scenes.Load("test"); }, 1 },
        { "a pause", c => { Application.Current.Paused.Add(_ => c.Fail()); Application.Current.Paused.Send(true); }, 1 },
    };

    [Theory, MemberData(nameof(Calls), DisableDiscoveryEnumeration = true)]
    public void The_game_goes_on_after(string what, Action<Clumsy> ask, int calls)
    {
        using var game = Inline.Scene(new SceneObject("clumsy").With(new Clumsy()));
        game.Expect("clumsy");
        var clumsy = Scenes.Find<Clumsy>()!;
        ask(clumsy);
        game.Frames(9);
        // The case's name stands on both sides only so that a failed comparison shows it.
        Assert.Equal((what, calls), (what, clumsy.Calls));
    }
}
