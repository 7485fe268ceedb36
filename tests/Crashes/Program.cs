// Ends the game again and again at some moment, and looks what the next start finds.
// `play`, `fight`, `look` and `sleep` are the games that this happens to.
switch (args)
{
    case ["play", var file]: Victim.Play(file); return 0;
    case ["fight", var file, var mode, var isWin]: Fighter.Fight(file, Enum.Parse<TypeMode>(mode), bool.Parse(isWin)); return 0;
    case ["look", var file]: Fighter.Look(file); return 0;
    case ["sleep", var file, var mode]: Sleeper.Play(file, Enum.Parse<TypeMode>(mode)); return 0;
    case []: return Killer.Run(100);
    case [var times] when int.TryParse(times, out var kills): return Killer.Run(kills);
    case [var times, "--close"] when int.TryParse(times, out var rounds): return Closer.Run(rounds);
    case [var times, "--asleep"] when int.TryParse(times, out var nights): return Nights.Run(nights);
    default:
        Console.Error.WriteLine("""
            100            kills the game so many times while it saves and buys
            50 --close     closes its window in a fight, or after it
            20 --asleep    lets the machine sleep past midnight
            """);
        return 1;
}
