// Ends the game again and again at some moment, and looks what the next start finds.
// `play`, `fight`, `look`, `sleep` and `evening` are the games that this happens to.
switch (args)
{
    // Victim.Play loops without an end of its own, so this process runs until somebody kills it or
    // an exception ends it. Thief starts it through Games.Start and reads the lines it prints.
    case ["play", var file]: Victim.Play(file); return 0;
    case ["fight", var file, var mode, var isWin]: Fighter.Fight(file, Enum.Parse<TypeMode>(mode), bool.Parse(isWin)); return 0;
    case ["look", var file]: Fighter.Look(file); return 0;
    case ["sleep", var file, var mode]: Sleeper.Play(file, Enum.Parse<TypeMode>(mode)); return 0;
    // TwoComputers passes the day and the flag as text, "3" and "True", and the parsers turn them
    // back. Text that doesn't parse throws here, before any game is started.
    case ["evening", var folder, var stick, var day, var moment, var isKilled]: Commuter.Play(folder, stick, int.Parse(day), moment, bool.Parse(isKilled)); return 0;
    case []: return Killer.Run(100);
    // A lone word that isn't a number, such as "play" without its file, matches nothing and falls
    // to the usage text.
    case [var times] when int.TryParse(times, out var kills): return Killer.Run(kills);
    case [var times, "--close"] when int.TryParse(times, out var rounds): return Closer.Run(rounds);
    // This has to stand before the next case, which would match the same arguments on Windows. Its
    // 0 lets a script go on as after a run without losses.
    case [_, "--asleep"] when OperatingSystem.IsWindows(): Console.WriteLine("Windows has no signal that halts a program"); return 0;
    case [var times, "--asleep"] when int.TryParse(times, out var nights): return Nights.Run(nights);
    case [var times, "--taken"] when int.TryParse(times, out var thefts): return Thief.Run(thefts);
    case [var times, "--paid"] when int.TryParse(times, out var fights): return Payer.Run(fights);
    case [var times, "--press"] when int.TryParse(times, out var presses): return Presser.Run(presses);
    case [var times, "--commute"] when int.TryParse(times, out var weeks): return TwoComputers.Run(weeks);
    case [var times, "--rough"] when int.TryParse(times, out var fortnights): return Fortnights.Run(fortnights);
    default:
        Console.Error.WriteLine("""
            100            kills the game so many times while it saves and buys
            50 --close     closes its window in a fight, or after it
            20 --asleep    lets the machine sleep past midnight
            30 --taken     removes or replaces its saved game while it plays, and fills the disk
            24 --paid      kills it when it has just paid for a fight
            4000 --press   presses anything in the menu, and kills it whenever that does something
            5 --commute    plays ten evenings at two computers in turn, so many times
            40 --rough     fortnights at two computers, with bad sticks, wrong dates, and any answer to any question
            """);
        // Not 0, so a mistyped call can't pass for a run that lost nothing.
        return 1;
}
