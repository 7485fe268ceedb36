/*
 * Runs the game as a process of its own on a full account, lets it settle, then watches its
 * processor time and memory. Both figures come from one lazy run: the first to be asked for waits
 * some thirty seconds, the other is there at once.
 */
using System.Diagnostics;

/// <summary>The real program in a window, with the menu open and nobody touching it: what a player's fan hears.</summary>
static class MenuAtRest
{
    const int Settled = 20, Watched = 10;

    static readonly Lazy<(double Share, double Memory)> seen = new(Watch);

    /// <summary>Of one core.</summary>
    public static double Percent() => seen.Value.Share * 100;
    public static double Megabytes() => seen.Value.Memory / 1e6;

    /// <summary>
    /// Only Linux is asked for a display, and an empty variable counts as none.
    /// </summary>
    static bool HasDisplay => !OperatingSystem.IsLinux()
        || Environment.GetEnvironmentVariable("DISPLAY") is { Length: > 0 } || Environment.GetEnvironmentVariable("WAYLAND_DISPLAY") is { Length: > 0 };

    static (double, double) Watch()
    {
        // NaN means that nothing was measured; Measure.Holds answers false for it with either kind
        // of limit.
        if (!HasDisplay) return (double.NaN, double.NaN);
        var folder = Directory.CreateTempSubdirectory("rest");
        try
        {
            using (new Application(new Host { Content = GameContent.Sources, SaveFile = Path.Combine(folder.FullName, "save") })) FullAccount.Make();
            var start = new ProcessStartInfo("dotnet",
                [Path.Combine(AppContext.BaseDirectory, "Duskroad.dll"), "--data", folder.FullName, "--scene", nameof(NameScene.mainMenu)]);
            start.Environment["SDL_AUDIODRIVER"] = "dummy";     // sounds are mixed, and nobody hears them
            using var program = Process.Start(start)!;
            Thread.Sleep(TimeSpan.FromSeconds(Settled));
            var before = program.TotalProcessorTime;
            Thread.Sleep(TimeSpan.FromSeconds(Watched));
            program.Refresh();
            // Processor seconds by watched seconds: half a second in ten gives 0.05, or 5 percent.
            // Several busy cores can go beyond 100.
            var result = ((program.TotalProcessorTime - before).TotalSeconds / Watched, program.WorkingSet64);
            program.Kill();
            // Waits for the end, so that the program no longer uses the folder when it is deleted.
            program.WaitForExit();
            return result;
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
