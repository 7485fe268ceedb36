/*
 * Runs an iterator from wait to wait. Advance takes one step and notes the frame and time from
 * which the yielded wait counts; Routines asks IsReady or WaitsForFrameEnd before it advances
 * again. The iterator's end, an exception or Stop makes it done, after which the iterator is
 * disposed.
 */
namespace Engine;

/// <summary>An iterator of waits, run by a component.</summary>
public sealed class Routine : IWaitable
{
    readonly IEnumerator<Wait> steps;
    Wait wait;
    double due;
    long since;
    bool advancing;

    internal readonly Component Owner;

    internal Routine(Component owner, IEnumerator<Wait> steps) => (Owner, this.steps) = (owner, steps);

    public bool IsDone { get; private set; }

    /// <summary>Ends it, and the routine or request it waits for. One that ends itself runs on to its next wait.</summary>
    public void Stop()
    {
        if (IsDone) return;
        // Done before the inner one is stopped, so a circle of waits ends at the check above.
        Finish();
        if (wait.Target is Routine inner) inner.Stop();
        if (wait.Target is Request request) request.Cancel();
        // An iterator can't be disposed while it runs; Advance does it once MoveNext has returned.
        if (!advancing) TidyUp();
    }

    /// <summary>Runs what the iterator does at its end in any case.</summary>
    void TidyUp() => Guard.Run(steps, static s => s.Dispose());

    void Finish()
    {
        // Advance comes here again after a routine has stopped itself, and the owner's count may
        // drop only once.
        if (!IsDone) Owner.Routines--;
        IsDone = true;
    }

    internal void Advance()
    {
        advancing = true;
        var more = false;
        // An exception leaves `more` false, so the routine ends as if its iterator had.
        try { more = steps.MoveNext(); }
        catch (Exception error) { Log.Exception(error); }
        advancing = false;
        if (!more || IsDone)
        {
            Finish();
            TidyUp();
            return;
        }
        wait = steps.Current;
        var clock = Application.Current.Clock;
        since = clock.FrameNumber;
        // Half a second asked for at 10.0 is due at 10.5, and Clock.Reached accepts 10.4995.
        due = (wait.Kind == Wait.Kinds.RealSeconds ? clock.RealNow : clock.GameNow) + Clock.Span(wait.Time);
    }

    internal bool IsReady(Clock clock) => wait.Kind switch
    {
        Wait.Kinds.Frame => clock.FrameNumber > since,
        Wait.Kinds.Seconds => clock.FrameNumber > since && Clock.Reached(clock.GameNow, due),
        Wait.Kinds.RealSeconds => clock.FrameNumber > since && Clock.Reached(clock.RealNow, due),
        Wait.Kinds.For => clock.FrameNumber > since && ((IWaitable)wait.Target!).IsDone,
        Wait.Kinds.Until => clock.FrameNumber > since && Test(),
        _ => false,
    };

    internal bool WaitsForFrameEnd => wait.Kind == Wait.Kinds.FrameEnd;

    internal bool WaitsFor(Routine other) => !IsDone && wait.Target == other;

    bool Test()
    {
        try { return ((Func<bool>)wait.Target!)(); }
        catch (Exception error)
        {
            Log.Exception(error);
            Stop();
            return false;
        }
    }
}
