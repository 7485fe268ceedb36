namespace Engine;

public abstract partial class Component
{
    /// <summary>Runs an iterator of waits: its first part inside this call. It ends when the object becomes hidden.</summary>
    public Routine Run(IEnumerator<Wait> steps) => Application.Current.Routines.Start(this, steps);

    /// <summary>The same, after stopping the run that the handle still holds.</summary>
    public void Restart(ref Routine? handle, IEnumerator<Wait> steps)
    {
        handle?.Stop();
        handle = Run(steps);
    }

    public void StopRoutines() => Application.Current.Routines.StopAll(this);

    /// <summary>
    /// Calls a method after a time, at the earliest in the next frame, shown or not. Each mention of a method makes
    /// an object: whoever asks with every blow or shot keeps it, `Action leave => field ??= Leave`.
    /// </summary>
    public void After(float seconds, Action method, bool real = false)
    {
        if (!Gone) Application.Current.TimedCalls.Add(this, method, seconds, 0, real);
    }

    /// <summary>Calls a method in a beat.</summary>
    public void Every(float first, float period, Action method, bool real = false)
    {
        if (!Gone) Application.Current.TimedCalls.Add(this, method, first, period, real);
    }

    /// <summary>Ends all pending calls of that method.</summary>
    public void Cancel(Action method) => Application.Current.TimedCalls.Cancel(this, method);

    public void CancelAll() => Application.Current.TimedCalls.Cancel(this);

    /// <summary>Called each frame after all frame hooks, also while hidden, until disposed.</summary>
    public Subscription EveryFrame(Action<float> method) => Application.Current.EachFrame.Add(this, method);

    /// <summary>Called each physics step.</summary>
    public Subscription EveryStep(Action<float> method) => Application.Current.EachStep.Add(this, method);

    internal void Quiet()
    {
        StopRoutines();
        CancelAll();
    }
}
