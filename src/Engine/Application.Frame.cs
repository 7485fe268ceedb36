namespace Engine;

public sealed partial class Application
{
    const int MostFramesAtOnce = 5;

    /// <summary>Real seconds that no step has covered yet.</summary>
    double owed;

    /// <summary>Where the next picture lies between the last two steps: 0 is the earlier one, 1 the later.</summary>
    float share = 1;

    /// <summary>
    /// Makes the steps that are due after so much real time. The last one is drawn before it ends;
    /// without a step there is nothing new to draw.
    /// </summary>
    /// <param name="between">For screens that are faster than the steps: each call draws, also a moment between two of them.</param>
    public void Advance(double seconds, Action? draw = null, bool between = false)
    {
        TakeThread();
        owed += seconds;
        var steps = (int)((owed + Clock.Slack) / Clock.Step);
        owed -= steps * Clock.Step;
        share = between ? (float)Math.Max(0, owed / Clock.Step) : 1;
        if (between && steps == 0) draw?.Invoke();
        var leap = Math.Max(0, steps - MostFramesAtOnce) * Clock.Step;
        steps = Math.Min(steps, MostFramesAtOnce);
        for (var i = 0; i < steps && !Quitting; i++)
        {
            var isLast = i == steps - 1;
            if (between && isLast) State<Renderer>().Remember();
            Step(i == 0 ? leap : 0, isLast ? draw : null);
        }
    }

    /// <summary>One frame of the logic. `leap` is real time that a slow machine could not follow.</summary>
    public void Step(double leap = 0, Action? draw = null)
    {
        TakeThread();
        Clock.Advance(leap);
        TakeIn();
        State<Scenes>().ChangeIfDue();
        Life.StartAll();
        if (Clock.GameStep > 0) Physics(Clock.GameStep);
        foreach (var c in Life.Each(Hook.Frame)) Guard.Run(c, static c => c.OnFrame(Clock.Delta));
        EachFrame.Send(Clock.GameStep);
        TimedCalls.RunDue(Clock);
        Routines.Advance(Clock);
        State<Glides>().Advance(Clock);
        foreach (var c in Life.Each(Hook.Move)) Guard.Run(c, static c => c.OnMove());
        State<Glides>().TellArrivals();
        foreach (var c in Life.Each(Hook.Moved)) Guard.Run(c, static c => c.OnMoved());
        State<Cameras>().Advance(Clock.GameStep);
        foreach (var c in Life.Each(Hook.FrameLate)) Guard.Run(c, static c => c.OnFrameLate(Clock.Delta));
        State<Layouts>().Run();
        State<Sight>().LookAround();
        draw?.Invoke();
        Routines.AdvanceFrameEnd();
        Preferences.Flush();
    }

    void TakeIn()
    {
        for (var left = posted.Count; left > 0 && posted.TryDequeue(out var call); left--) Guard.Run(call, static c => c());
        Log.TellWritten();
        Input.TakeIn();
    }

    void Physics(float dt)
    {
        foreach (var c in Life.Each(Hook.Physics)) Guard.Run(c, static c => c.OnPhysics(Clock.Delta));
        EachStep.Send(dt);
        State<Space>().Step(dt);
    }
}
