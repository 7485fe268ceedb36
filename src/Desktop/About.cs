using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Desktop;

/// <summary>The names of the program, and what it says on the console.</summary>
static class About
{
    public const string Title = "Duskroad";

    /// <summary>The name by which servers know the game.</summary>
    public const string Bundle = "duskroad";

    /// <summary>This is a developers' build.</summary>
    public static readonly bool ForDevelopers =
#if DEBUG
        true;
#else
        false;
#endif

    /// <summary>Built with `-p:Paid=true`.</summary>
    public const bool IsPaid =
#if PAID
        true;
#else
        false;
#endif

    public const string Usage = """
        --data FOLDER         keeps the saved game in this folder (or set DUSKROAD_DATA)
        --headless [SECONDS]  runs without a window, as fast as it can, and saves nothing
        --tour                plays by itself, fight after fight
        --server ADDRESS      plays with this game server (or set DUSKROAD_SERVER); without one it brings its own
        --scene NAME          starts with this scene
        --cheats              opens all stages, and panels with all items, for who tests the game
        --measure-start       shows the first picture, tells how long it took and quits
        """;

    public const string RunsAlready = $"{Title} is already running. Look for its other window.";

    public const string SaveIsHeld = $"Another program has your saved game open. Wait a moment, or close it, and start {Title} again.";

    public const string SaveIsNewer = $"""
        Your saved game comes from a newer version of {Title}. It stays as it is.
        Get the newest version to go on with it.
        """;

    public const string Unsaved = """
        Your game can't be saved right now: what you have done since would be lost.
        Is the disk full, or locked?
        """;

    public const string Failed = $"Something went wrong, and {Title} has to close. What happened stands in this file:";

    public static string Machine =>
        $"{Title} {typeof(About).Assembly.GetName().Version!.ToString(3)}, {RuntimeInformation.OSDescription}, {RuntimeInformation.RuntimeIdentifier}";

    public static int NoDisplay()
    {
        Console.Error.WriteLine("There is no display to open a window on. To run without one: --headless");
        return 1;
    }

    public static void TellStart(Application game)
    {
        using var process = Process.GetCurrentProcess();
        Console.WriteLine($"first picture after {(DateTime.Now - process.StartTime).TotalMilliseconds:0} ms");
        game.Quit();
    }
}
