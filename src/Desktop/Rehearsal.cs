using System.Diagnostics;
using Content;

namespace Desktop;

/// <summary>Runs the game without a window, as fast as the processor can, until it quits or the time is over.</summary>
static class Rehearsal
{
    /// <summary>Draws a small picture now and then, so that faults in drawing show, too.</summary>
    const int StepsAPicture = 60, Width = 320, Height = 180;

    /// <summary>Returns the program's exit code: 0 when nothing went wrong.</summary>
    public static int Run(Options options)
    {
        using var game = new Application(new Host { Content = GameContent.Sources, ForTests = options.Cheats, ForDevelopers = About.ForDevelopers });
        var failures = 0;
        game.Log.Output = Console.WriteLine;
        Log.Written.Add(entry => failures += entry.Level >= LogLevel.Error ? 1 : 0);
        Scenes.Loaded.Add(name => Console.WriteLine($"{Clock.Real,6:0.0} s  scene {name}"));
        DeveloperConsole.Open(game);
        StandIns.All.Begin(options.Data);
        if (!Opening.Begin(game, options.Scene)) return 2;
        var tour = options.Tour ? Tour.Begin() : null;
        Console.WriteLine($"Playing {options.Seconds} s without a window.");

        var watch = Stopwatch.StartNew();
        // On a slow machine the run goes on until at least one fight has ended.
        while (!game.Quitting && (watch.Elapsed.TotalSeconds < options.Seconds || tour is { Fights: 0, IsStuck: false }))
        {
            game.Step();
            if (Clock.Frame % StepsAPicture == 0) game.Capture(Width, Height);
        }
        Console.WriteLine($"{Clock.Real:0.0} s of the game took {watch.Elapsed.TotalSeconds:0.00} s.");
        if (tour is { Fights: 0 } or { IsStuck: true })
        {
            Console.WriteLine($"The tour came to a halt in {Scenes.Current}.");
            failures++;
        }
        Console.WriteLine($"{tour?.Fights ?? 0} fights, {failures} failures");
        return failures == 0 ? 0 : 1;
    }
}
