namespace Engine;

/// <summary>
/// Leads a property to an end value. What hangs in the interface glides in real time, the rest in game time.
/// It goes on while its object is hidden, and ends with it.
/// </summary>
public abstract partial class Glide : IWaitable
{
    double delay, passes = 1, pass, shown;
    bool back, begun;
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

    /// <summary>So many times in all, endlessly without a number; every second time backwards if asked.</summary>
    public Glide Repeat(int times = 0, bool back = false)
    {
        passes = times > 0 ? times : double.PositiveInfinity;
        this.back = back;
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

    internal readonly long Since;
    internal double Time;
    /// <summary>Shown by a group, not by its own time.</summary>
    internal bool Grouped;
    internal bool Paused;

    private protected double Seconds { get; }
    private protected bool Stopped { get; private set; }

    internal double Length => delay + (Seconds > 0 ? Seconds * passes : 0);

    internal virtual bool IsLost => Stopped || !Target.IsAlive();

    internal virtual bool Moves(SceneObject target) => Target == target;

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
        var now = Seconds > 0 ? Math.Min(Math.Floor((time + Clock.Slack) / Seconds), passes - 1) : 0;
        if (now > pass) ApplyIn(pass, Seconds);
        ApplyIn(pass = now, now == 0 ? time : Math.Max(time - now * Seconds, 0));
        if (then != null && time >= Length - delay) Application.State<Glides>().Arrived(this);
    }

    void ApplyIn(double pass, double time) => Apply(back && pass % 2 == 1 ? Seconds - time : time);

    internal void TellArrival()
    {
        if (!IsLost) then!();
    }

    private protected virtual void Begin() { }

    /// <summary>How things are so long after the start of a pass.</summary>
    private protected abstract void Apply(double time);
}
