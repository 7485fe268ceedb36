namespace Engine;

/// <summary>
/// Plays named states of plain objects: they move, grow, fade, flip through pictures, and call methods on the way.
/// It starts anew each time it is switched on, and leaves everything as it was when it is switched off.
/// </summary>
public sealed class Motion : Component
{
    [Stored] List<MotionState> states = [];
    [Stored] List<string> flags = [];
    MotionState? now;
    double time;
    int called;

    Motion() { }

    public Motion(params MotionState[] states) => this.states = [.. states];

    /// <summary>The state that runs when it is switched on; none: it waits.</summary>
    public string Begin = "";

    /// <summary>Unless said, it moves in real time in the interface and in game time in the world.</summary>
    public bool? RealTime;

    /// <summary>1 is as written.</summary>
    public float Speed = 1;

    /// <summary>What plays or has played last.</summary>
    public string State => now?.Name ?? "";

    /// <summary>Nothing has run for so many seconds. A loop never ends.</summary>
    public bool HasEnded(float ago) => now == null || now.HasEnded(time - ago);

    /// <summary>From its start, whatever runs. An unknown state is logged.</summary>
    public void Play(string state)
    {
        now?.Undo();
        now = Find(state);
        if (now == null) Log.Warning($"{Object} has no state \"{state}\".");
        time = 0;
        called = 0;
        now?.Start();
    }

    // Battles play dozens a second: a search with a lambda would leave garbage each time.
    MotionState? Find(string state)
    {
        foreach (var known in states)
            if (known.Name == state) return known;
        return null;
    }

    /// <summary>A change to yes plays the state of that name, one to no the state "not NAME".</summary>
    public void Set(string flag, bool yes)
    {
        if (flags.Contains(flag) == yes) return;
        if (yes) flags.Add(flag);
        else flags.Remove(flag);
        if (Shown) Play(yes ? flag : "not " + flag);
    }

    protected internal override void OnShown()
    {
        if (flags.Count > 0) Play(flags[^1]);
        else if (Begin != "") Play(Begin);
    }

    protected internal override void OnHidden()
    {
        now?.Undo();
        now = null;
    }

    protected internal override void OnMove()
    {
        if (now == null) return;
        time += Pace.Step(Object, RealTime) * Speed;
        now.Show(time);
    }

    /// <summary>A state that a call ends or starts anew is told no further.</summary>
    protected internal override void OnMoved()
    {
        for (var state = now; state != null && state == now && state.DueCall(called, time + Clock.Slack) is { } method;)
        {
            called++;
            method();
        }
    }
}
