using System.Diagnostics;
using SDL;

namespace Desktop;

/// <summary>Measures the time between pictures and keeps their number down.</summary>
sealed class Pace
{
    const double Jitter = 0.003;
    /// <summary>What the screen's own clock is off is made up for in small parts, which nobody sees.</summary>
    const double Patience = 0.05;
    const double Lead = 0.95, Precise = 0.002;
    const int RestingMilliseconds = 50;

    /// <summary>Pictures a second, one for each step. Who wishes for as many gets all that his screen shows.</summary>
    public const int Usual = (int)(1 / Clock.Step + 0.5);

    /// <summary>Pictures a second while the player works in another window.</summary>
    public const int Aside = 12;

    long last = Stopwatch.GetTimestamp(), lastPicture = Stopwatch.GetTimestamp();
    double unpaid = Clock.Step;     // the first picture already shows something
    double due;

    /// <summary>
    /// Seconds since the last call. Close to whole beats of the screen it tells exactly these, and pays
    /// the difference later: however the calls tremble, the picture moves evenly.
    /// </summary>
    /// <param name="rate">Pictures a second.</param>
    public double Elapsed(double rate)
    {
        var now = Stopwatch.GetTimestamp();
        var since = Stopwatch.GetElapsedTime(last, now).TotalSeconds;
        last = now;
        var steps = WholeSteps(rate);
        var beat = steps > 0 ? steps * Clock.Step : 1 / rate;
        var whole = Math.Round((since + unpaid) / beat) * beat;
        var told = Math.Abs(since - whole) >= Jitter ? since + unpaid
            : steps > 0 ? whole
            : whole + (since + unpaid - whole) * Patience;
        unpaid += since - told;
        return told;
    }

    /// <summary>How many steps of the game each picture brings; 0 when they can't be the same number. Screens differ a little from what they say.</summary>
    public static int WholeSteps(double rate)
    {
        var steps = 1 / (rate * Clock.Step);
        return Math.Abs(steps - Math.Round(steps)) < 0.01 ? (int)Math.Round(steps) : 0;
    }

    /// <summary>Seconds between the picture that is shown now and the one before.</summary>
    public float PictureTime()
    {
        var before = lastPicture;
        lastPicture = Stopwatch.GetTimestamp();
        return (float)Stopwatch.GetElapsedTime(before, lastPicture).TotalSeconds;
    }

    /// <summary>Sleeps until the next picture may begin.</summary>
    /// <param name="isLed">The screen itself lets each picture wait for its turn. Two clocks that keep time would miss one now and then.</param>
    public void Wait(double picturesASecond, bool isLed)
    {
        var now = Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        due = Math.Max(due + (isLed ? Lead : 1) / picturesASecond, now);
        // To wake precisely the system wakes every millisecond: only for the last ones.
        if (due - now > Precise) SDL3.SDL_DelayNS((ulong)((due - now - Precise) * 1e9));
        now = Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        if (due > now) SDL3.SDL_DelayPrecise((ulong)((due - now) * 1e9));
    }

    /// <summary>Nobody looks: the game stands. Its real time finds the truth again with the next frame.</summary>
    public static void Rest() => SDL3.SDL_Delay(RestingMilliseconds);
}
