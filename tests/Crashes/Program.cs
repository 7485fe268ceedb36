// Kills a game again and again while it saves: `dotnet run --project tests/Crashes 100`.
// `play FILE` is the game that gets killed; it also shows what a full disk does.
if (args is ["play", var file]) Victim.Play(file);
else return Killer.Run(args is [var rounds] ? int.Parse(rounds) : 100);
return 0;
