using System.Diagnostics;

namespace Game;

/// <summary>Whoever closes the game here may go on at another computer: he finds there what he leaves.</summary>
public sealed partial class SaveCloudManager
{
    /// <summary>For a slow stick. The window is gone by then, so nobody waits.</summary>
    static readonly TimeSpan Longest = TimeSpan.FromSeconds(3), Breath = TimeSpan.FromMilliseconds(2);

    /// <summary>Makes the last copy, when no more frames will come. A fight stands still meanwhile.</summary>
    public void Leave()
    {
        if (!IsRenewing) return;
        var (isDone, watch) = (false, Stopwatch.StartNew());
        AutoBackupData(() => isDone = true, () => isDone = true);
        for (Clock.Scale = 0; !isDone && watch.Elapsed < Longest; Thread.Sleep(Breath)) Application.Current.Step();
    }
}
