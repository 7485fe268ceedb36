using System.Diagnostics;
using SDL;

namespace Desktop;

/// <summary>Measures the time between frames, and limits their number.</summary>
sealed class Pace
{
    const double Jitter = 0.003;
    /// <summary>How quickly a difference to the screen's own clock is made up for: in parts too small to be seen.</summary>
    const double Patience = 0.05;
    const double Lead = 0.95, Precise = 0.002;
    const int RestingMilliseconds = 50;

    /// <summary>The usual number of frames a second, one for each step of the game. Players who choose it get as many as their screen shows.</summary>
    public const int Usual = (int)(1 / Clock.Step + 0.5);

    /// <summary>Frames a second while the player works in another window.</summary>
    public const int Aside = 12;

    long last = Stopwatch.GetTimestamp(), lastPicture = Stopwatch.GetTimestamp();
    double unpaid = Clock.Step;     // the first picture already shows something
    double due;

    /// <summary>
    /// Seconds since the last call. If that is close to a whole number of the screen's frames, it returns exactly these and
    /// makes up for the difference later, so that movements look even.
    /// </summary>
    /// <param name="rate">Frames a second.</param>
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

    /// <summary>How many steps of the game there are for each frame; 0 when their number would change. Screens only roughly keep the rate that they name.</summary>
    public static int WholeSteps(double rate)
    {
        var steps = 1 / (rate * Clock.Step);
        return Math.Abs(steps - Math.Round(steps)) < 0.01 ? (int)Math.Round(steps) : 0;
    }

    /// <summary>Seconds between this frame and the one before.</summary>
    public float PictureTime()
    {
        var before = lastPicture;
        lastPicture = Stopwatch.GetTimestamp();
        return (float)Stopwatch.GetElapsedTime(before, lastPicture).TotalSeconds;
    }

    /// <summary>Sleeps until the next frame may begin.</summary>
    /// <param name="isLed">The screen makes each frame wait itself. A second clock would miss one now and then.</param>
    public void Wait(double picturesASecond, bool isLed)
    {
        var now = Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        due = Math.Max(due + (isLed ? Lead : 1) / picturesASecond, now);
        // An exact sleep wakes the system each millisecond, so only the last ones are slept exactly.
        if (due - now > Precise) SDL3.SDL_DelayNS((ulong)((due - now - Precise) * 1e9));
        now = Stopwatch.GetTimestamp() / (double)Stopwatch.Frequency;
        if (due > now) SDL3.SDL_DelayPrecise((ulong)((due - now) * 1e9));
    }

    /// <summary>Sleeps for a while, as nobody looks at the game.</summary>
    public static void Rest() => SDL3.SDL_Delay(RestingMilliseconds);
}
