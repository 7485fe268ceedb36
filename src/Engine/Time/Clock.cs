namespace Engine;

/// Game time can run slow or stand still; real time runs on.
public sealed class Clock
{
    /// One logic step.
    public const double Step = 1.0 / 60;
    internal const double Slack = 0.0005;

    internal double GameNow, RealNow;
    internal float GameStep, RealStep, NextScale = 1;
    internal long FrameNumber;

    static Clock Current => Application.Current.Clock;

    /// Seconds since the game started.
    public static double Game => Current.GameNow;
    public static double Real => Current.RealNow;
    public static DateTime Utc => Application.Current.Host.Utc;
    public static DateTime Local => Application.Current.Host.Local;
    /// Seconds of game time that this frame is long; 0 while it stands.
    public static float Delta => Current.GameStep;
    public static float RealDelta => Current.RealStep;
    public static long Frame => Current.FrameNumber;

    /// Speed of game time, from the next frame on.
    public static float Scale
    {
        get => Current.NextScale;
        set => Current.NextScale = float.IsFinite(value) ? Math.Max(0, value) : 1;
    }

    /// Times compare with half a millisecond of slack, so a wait of one frame's time is one frame.
    public static bool Reached(double now, double due) => now + Slack >= due;

    /// A time to wait; what is no number is no time.
    internal static double Span(float seconds) => seconds > 0 ? seconds : 0;

    internal void Advance(double leap)
    {
        FrameNumber++;
        GameStep = (float)Step * NextScale;
        RealStep = (float)Step;
        GameNow += Step * NextScale;
        RealNow += Step + leap;
    }
}
