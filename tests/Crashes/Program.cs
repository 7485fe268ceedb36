// Ends the game again and again at some moment, and looks what the next start finds.
// `100`: it saves and buys meanwhile. `50 --close`: its window is closed in a fight, or after it. `20 --asleep`: the machine sleeps.
// `play`, `fight`, `look` and `sleep` are the games that this happens to.
switch (args)
{
    case ["play", var file]: Victim.Play(file); return 0;
    case ["fight", var file, var mode, var isWin]: Fighter.Fight(file, Enum.Parse<TypeMode>(mode), bool.Parse(isWin)); return 0;
    case ["look", var file]: Fighter.Look(file); return 0;
    case ["sleep", var file, var mode]: Sleeper.Play(file, Enum.Parse<TypeMode>(mode)); return 0;
    case [var rounds, "--close"]: return Closer.Run(int.Parse(rounds));
    case [var rounds, "--asleep"]: return Nights.Run(int.Parse(rounds));
    default: return Killer.Run(args is [var kills] ? int.Parse(kills) : 100);
}
