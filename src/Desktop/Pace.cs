using System.Diagnostics;
using SDL;

namespace Desktop;

/// <summary>Measures the time between pictures and keeps their number down.</summary>
sealed class Pace
{
    const double Jitter = 0.003;
    const int RestingMilliseconds = 50;

    /// <summary>Pictures a second while the player works in another window.</summary>
    public const int Aside = 15;

    long last = Stopwatch.GetTimestamp(), lastPicture = Stopwatch.GetTimestamp();
    double unpaid = Clock.Step;     // the first picture already shows something
    double due;

    /// <summary>
    /// Seconds since the last call. Close to whole steps of the game it tells exactly these, and pays
    /// the difference later: a screen that trembles a little neither drops nor doubles a step.
    /// </summary>
    public double Elapsed()
    {
        var now = Stopwatch.GetTimestamp();
        var since = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
        last = now;
        var whole = Math.Round((since + unpaid) / Clock.Step) * Clock.Step;
        var told = Math.Abs(since - whole) < Jitter ? whole : since + unpaid;
        unpaid += since - told;
        return told;
    }

    /// <summary>Seconds between the picture that is shown now and the one before.</summary>
    public float PictureTime()
    {
        var before = lastPicture;
        lastPicture = Stopwatch.GetTimestamp();
        return (float)Stopwatch.GetElapsedTime(before, lastPicture).TotalSeconds;
    }

    /// <summary>Sleeps until the next picture may begin.</summary>
    public void Wait(int picturesASecond)
    {
        var now = Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        due = Math.Max(due + 1.0 / Math.Max(1, picturesASecond), now);
        if (due > now) SDL3.SDL_DelayPrecise((ulong)((due - now) * 1e9));
    }

    /// <summary>Nobody looks: the game stands. Its real time finds the truth again with the next frame.</summary>
    public static void Rest() => SDL3.SDL_Delay(RestingMilliseconds);
}
