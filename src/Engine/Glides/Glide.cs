namespace Engine;

/// <summary>
/// Leads a property to an end value. What hangs in the interface glides in real time, the rest in game time.
/// It goes on while its object is hidden, and ends with it.
/// </summary>
public abstract partial class Glide : IWaitable
{
    double delay, shown;
    bool begun;
    Action? then;

    private protected Glide(SceneObject target, double seconds)
    {
        Target = target;
        Seconds = seconds > 0 ? seconds : 0;
        Since = Clock.Frame;
        Application.State<Glides>().Add(this);
    }

    public SceneObject Target { get; }

    /// <summary>Overrides which clock it follows.</summary>
    public bool? RealTime;

    public bool IsDone => IsLost || begun && shown >= Length - delay;

    /// <summary>Begins later.</summary>
    public Glide Delay(float seconds)
    {
        delay = Math.Max(seconds, 0);
        return this;
    }

    /// <summary>Its course from 0 to 1; `Curve.Out` unless said.</summary>
    public virtual Glide Ease(Curve curve) => this;

    /// <summary>Called when it has come to its end, not when it was stopped.</summary>
    public Glide Then(Action callback)
    {
        then += callback;
        return this;
    }

    /// <summary>Ends it where it is.</summary>
    public void Stop() => Stopped = true;

    /// <summary>Plays it anew, also in the middle: what comes and goes all the time needs no other.</summary>
    internal void Again(double seconds)
    {
        (Seconds, Since, Time, shown, begun, Stopped) = (seconds, Clock.Frame, 0, 0, false, false);
        Application.State<Glides>().AddAgain(this);
    }

    internal long Since;
    internal double Time;
    /// <summary>Shown by a group, not by its own time.</summary>
    internal bool Grouped;

    private protected double Seconds { get; private set; }
    private protected bool Stopped { get; private set; }

    internal double Length => delay + Seconds;

    internal virtual bool IsLost => Stopped || !Target.IsAlive();

    internal virtual void StopFor(SceneObject target, bool below)
    {
        if (Target == target || below && Target.IsBelow(target)) Stop();
    }

    /// <summary>Shows how things are so long after its start. While time stands, it writes nothing.</summary>
    internal void Show(double time)
    {
        if (IsLost || time < delay && !begun) return;
        time = Math.Clamp(time - delay, 0, Length - delay);
        if (begun && time == shown) return;
        if (!begun) Begin();
        begun = true;
        shown = time;
        Apply(time);
        if (then != null && time >= Length - delay) Application.State<Glides>().Arrived(this);
    }

    internal void TellArrival()
    {
        // It may have begun anew since.
        if (!IsLost && IsDone) then!();
    }

    private protected virtual void Begin() { }

    /// <summary>How things are so long after the start.</summary>
    private protected abstract void Apply(double time);
}
