using System.Numerics;

namespace Engine;

/// <summary>Lets its object appear and vanish. It can't tell whether a window is open: windows keep a flag for that.</summary>
public class Reveal : Component
{
    public float Seconds = 0.2f;

    /// <summary>How it looks when it begins to appear: its scale, and its way from where it belongs. What doesn't grow keeps its own scale.</summary>
    public float FromSize = 0.8f;
    public Vector2 FromShift;

    /// <summary>Its scale when it is all there.</summary>
    public float Size = 1;

    /// <summary>Told when it has fully appeared, and when it has been switched off.</summary>
    public readonly Notice Opened = new(), Closed = new();

    Glide? running;
    float seen = 1, from, to;

    /// <summary>On its way out: nothing below it takes taps.</summary>
    public bool Leaving { get; private set; }

    /// <summary>Switches an object on or off, however often it is told. One that has a `Reveal` appears and vanishes.</summary>
    public static void Switch(SceneObject target, bool on)
    {
        if (target.Get<Reveal>() is not { } reveal) target.On = on;
        else if (on == (target.On && !reveal.Leaving)) return;
        else if (on) reveal.Show();
        else reveal.Hide();
    }

    /// <summary>Switches its object on and plays in.</summary>
    public void Show()
    {
        Leaving = false;
        if (!Object.On)
        {
            Look(0);
            Object.On = true;
        }
        Play(1, Curve.Over);
    }

    /// <summary>Plays out, then switches its object off.</summary>
    public void Hide()
    {
        if (!Object.On) return;
        Leaving = true;
        Play(0, Curve.Out);
    }

    void Arrive()
    {
        var told = Leaving ? Closed : Opened;
        if (Leaving) Object.On = false;
        told.Send();
    }

    /// <summary>An object that is switched off and on again by hand is shown whole.</summary>
    protected internal override void OnHidden()
    {
        if (Object.On) return;
        running?.Stop();
        Leaving = false;
        Look(1);
    }

    void Play(float end, Curve course)
    {
        (from, to) = (seen, end);
        if (running == null)
        {
            running = Glide.Value(this, 0, 1, 0, share => Look(from + (to - from) * share)).Then(Arrive);
            running.RealTime = true;
        }
        running.Ease(course).Again(Seconds * Math.Abs(to - from));
    }

    internal Vector2 Away => FromShift * (1 - seen);

    void Look(float share)
    {
        if (FromSize != Size) Object.Scale = new(FromSize + (Size - FromSize) * share);
        Object.Place -= new Vector3(Away, 0);
        seen = share;
        Object.Place += new Vector3(Away, 0);
        if (Get<Widget>() is { } widget) widget.Alpha = share;
    }
}
