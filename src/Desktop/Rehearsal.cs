using System.Diagnostics;
using Content;

namespace Desktop;

/// <summary>The game without a window: as fast as the processor allows, until it quits or the time is over.</summary>
static class Rehearsal
{
    public static int Run(Options options)
    {
        using var game = new Application(new Host { Content = GameContent.Sources });
        game.Log.Output = Console.WriteLine;
        Scenes.Loaded.Add(name => Console.WriteLine($"{Clock.Real,6:0.0} s  scene {name}"));
        Opening.Begin(game, options.Scene);
        Console.WriteLine($"Playing {options.Seconds} s without a window.");

        var watch = Stopwatch.StartNew();
        while (!game.Quitting && Clock.Real < options.Seconds) game.Step();
        Console.WriteLine($"{Clock.Real:0.0} s of the game took {watch.Elapsed.TotalSeconds:0.00} s.");
        return 0;
    }
}
