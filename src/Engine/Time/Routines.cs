namespace Engine;

/// <summary>All running routines, in order of start.</summary>
sealed class Routines
{
    readonly List<Routine> running = [], ending = [];

    public Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        owner.Routines++;
        if (owner.Gone)
        {
            routine.Stop();
            return routine;
        }
        running.Add(routine);
        routine.Advance();
        return routine;
    }

    public void Advance(Clock clock)
    {
        running.RemoveAll(static r => r.IsDone);
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (running[i] is { IsDone: false } routine && routine.IsReady(clock)) Advance(routine);
    }

    /// <summary>When it ends, those that wait for it go on at once.</summary>
    void Advance(Routine routine)
    {
        routine.Advance();
        if (!routine.IsDone) return;
        for (var i = 0; i < running.Count; i++)
            if (running[i].WaitsFor(routine)) Advance(running[i]);
    }

    /// <summary>Those that wait for the end of the frame; what asks for it now waits for that of the next.</summary>
    public void AdvanceFrameEnd()
    {
        foreach (var routine in running)
            if (routine is { IsDone: false, WaitsForFrameEnd: true }) ending.Add(routine);
        foreach (var routine in ending)
            if (!routine.IsDone) Advance(routine);
        ending.Clear();
    }

    public void StopAll(Component owner)
    {
        if (owner.Routines == 0) return;
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (running[i].Owner == owner) running[i].Stop();
    }
}
