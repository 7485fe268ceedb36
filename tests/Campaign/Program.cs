// Lets heroes play through the campaign by themselves: dotnet run -c Release --project tests/Campaign [first land] [last land] [options]
if (!Options.TryRead(args, out var options))
{
    Console.Error.WriteLine(Options.Help);
    return 1;
}
foreach (var hero in options.Heroes)
    foreach (var difficulty in options.Difficulties)
    {
        Console.WriteLine($"hero {hero}, {difficulty}, each stage {options.Tries} times");
        Console.WriteLine(Playthrough.Title);
        foreach (var stage in Playthrough.Of(hero, difficulty, options.FirstLand, options.LastLand, options.Tries)) Console.WriteLine(stage);
        Console.WriteLine();
    }
return 0;
