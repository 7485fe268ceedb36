namespace Engine;

/// <summary>Game time can run slow or stand still; real time runs on.</summary>
public sealed class Clock
{
    /// <summary>One logic step.</summary>
    public const double Step = 1.0 / 60;
    internal const double Slack = 0.0005;

    internal double GameNow, RealNow;
    internal float GameStep, RealStep, NextScale = 1;
    internal long FrameNumber;

    static Clock Current => Application.Current.Clock;

    /// <summary>Seconds since the game started.</summary>
    public static double Game => Current.GameNow;
    public static double Real => Current.RealNow;
    public static DateTime Utc => Application.Current.Host.Utc;
    public static DateTime Local => Application.Current.Host.Local;
    /// <summary>Seconds of game time that this frame is long; 0 while it stands.</summary>
    public static float Delta => Current.GameStep;
    public static float RealDelta => Current.RealStep;
    public static long Frame => Current.FrameNumber;

    /// <summary>Speed of game time, from the next frame on.</summary>
    public static float Scale
    {
        get => Current.NextScale;
        set => Current.NextScale = float.IsFinite(value) ? Math.Max(0, value) : 1;
    }

    /// <summary>Times compare with half a millisecond of slack, so a wait of one frame's time is one frame.</summary>
    public static bool Reached(double now, double due) => now + Slack >= due;

    /// <summary>A time to wait; what is no number is no time.</summary>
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
