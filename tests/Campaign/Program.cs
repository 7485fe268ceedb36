// Lets heroes play through the campaign by themselves: dotnet run -c Release --project tests/Campaign [first land] [last land] [options]
if (args is [ServerProcess.Command, var file])
{
    ServerProcess.Serve(file);
    return 0;
}
if (!Options.TryRead(args, out var options))
{
    Console.Error.WriteLine(Options.Help);
    return 1;
}
if (options.Treasures)
{
    foreach (var line in Hoard.After(1, 5, 20)) Console.WriteLine(line);
    return 0;
}
if (options.Days > 0)
{
    foreach (var line in Month.Lines(options.Days)) Console.WriteLine(line);
    return 0;
}
if (options.Year)
{
    foreach (var line in Year.Lines()) Console.WriteLine(line);
    return 0;
}
if (options.Curve)
{
    foreach (var line in Curve.Lines()) Console.WriteLine(line);
    return 0;
}
if (options.Purse)
{
    foreach (var line in Purse.Lines()) Console.WriteLine(line);
    foreach (var difficulty in options.Difficulties)
        foreach (var line in Worth.Lines(difficulty).Prepend("")) Console.WriteLine(line);
    return 0;
}
if (options.Odds)
{
    foreach (var line in Odds.Lines()) Console.WriteLine(line);
    return 0;
}
if (options.Duels)
{
    foreach (var level in Duels.Levels)
        foreach (var line in Duels.Lines(level, options.Tries, options.Ahead)) Console.WriteLine(line);
    foreach (var level in Duels.Levels)
        foreach (var line in JewelDuels.Lines(level, options.Tries)) Console.WriteLine(line);
    return 0;
}
if (options.Ladder)
{
    foreach (var line in LadderWeek.Levels.AsParallel().AsOrdered().SelectMany(LadderWeek.Lines)) Console.WriteLine(line);
    return 0;
}
if (options.Ranks)
{
    foreach (var line in LadderWeek.Levels.SelectMany(level => LadderOdds.Lines(level, options.Tries))) Console.WriteLine(line);
    return 0;
}
if (options.Arena)
{
    foreach (var level in Duels.Levels) Console.WriteLine(ArenaWeek.Line(level, options.Tries));
    return 0;
}
if (options.Raids)
{
    foreach (var hero in options.Heroes)
    {
        Console.WriteLine($"hero {hero}, each stage {options.Tries} times{(options.ByBeginner ? " by a beginner" : "")}");
        Console.WriteLine(Playthrough.Title);
        foreach (var stage in Playthrough.OfRaids(hero, options.Tries, options.ByBeginner)) Console.WriteLine(stage);
        Console.WriteLine();
    }
    return 0;
}
while (options.LastLand >= options.FirstLand && !Playthrough.IsBuilt(options.LastLand))
    Console.WriteLine($"Land {options.LastLand--} isn't built yet.");
if (options.LastLand < options.FirstLand) return 0;
foreach (var hero in options.Heroes)
    foreach (var difficulty in options.Difficulties)
    {
        var how = (options.ByBeginner ? " by a beginner" : "") + (options.Bare ? ", with nothing bought" : "");
        Console.WriteLine($"hero {hero}, {difficulty}, each stage {options.Tries} times{how}");
        Console.WriteLine(Playthrough.Title);
        var played = Playthrough.Of(
            hero, difficulty, options.FirstLand, options.LastLand, options.Tries, options.ByBeginner, options.Ahead, options.Bare);
        foreach (var stage in played) Console.WriteLine(stage);
        Console.WriteLine();
    }
return 0;
