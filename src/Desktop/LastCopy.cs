using System.Diagnostics;
using Game;

namespace Desktop;

/// <summary>Whoever closes the game here may go on at another computer: he finds there what he leaves.</summary>
static class LastCopy
{
    /// <summary>For a slow stick. The window is gone already, so nobody waits.</summary>
    static readonly TimeSpan Longest = TimeSpan.FromSeconds(3), Frame = TimeSpan.FromMilliseconds(5);

    public static void Make(Application game)
    {
        var (isDone, watch) = (false, Stopwatch.StartNew());
        SaveCloudManager.Instance?.Leave(() => isDone = true);
        // A fight stands still meanwhile.
        for (Clock.Scale = 0; !isDone && watch.Elapsed < Longest; Thread.Sleep(Frame)) game.Step();
    }
}
