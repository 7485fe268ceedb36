using System.Diagnostics;
using System.Globalization;
using Content;

/// <summary>A game at its usual pace, in the menu or in a fight. Each second it tells what its clocks say.</summary>
static class Sleeper
{
    public const string Calendar = ".calendar";

    /// <summary>A machine whose calendar somebody moves, while its other clock stands still.</summary>
    sealed class Machine(string file) : Host
    {
        TimeSpan ahead;

        public override DateTime Utc => base.Utc + ahead;
        public override DateTime Local => Utc;

        public void LookAtCalendar()
        {
            if (File.Exists(file)) ahead = TimeSpan.Parse(File.ReadAllText(file), CultureInfo.InvariantCulture);
        }
    }

    /// <summary>Seconds between two frames: longer ones were spent asleep.</summary>
    const double LongestFrame = 0.2;

    public static void Play(string file, TypeMode mode)
    {
        var machine = new Machine(file + Calendar) { Content = GameContent.Sources, SaveFile = file };
        machine.LookAtCalendar();
        using var game = new Application(machine);
        Fighter.Enter(game);
        if (mode != TypeMode.None) AnyFight.Begin(mode);
        Hub.dataCreatePlayer!.TurnRaid[0] = 0;
        var watch = Stopwatch.StartNew();
        for (var told = -1; ; Thread.Sleep(5))
        {
            machine.LookAtCalendar();
            game.Advance(Math.Min(watch.Elapsed.TotalSeconds, LongestFrame));
            watch.Restart();
            if (told == (int)Clock.Real) continue;
            told = (int)Clock.Real;
            // Who sits in a window stays in the old day until he closes it.
            if (mode == TypeMode.None && !SceneMainMenu.IsNull) Navigator.CloseToNonePopup();
            var journey = Hub.dataAccount!.dataEventNewJourney.timeEvent.EndTime - Today.Now;
            Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"clocks {Today.OfServer:yyyyMMdd} {Hub.dataCreatePlayer.TurnRaid[0]} {Today.Left.TotalSeconds:0} {journey.TotalSeconds:0}"));
        }
    }
}
