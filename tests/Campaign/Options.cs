/// <summary>What the command line asks for.</summary>
sealed class Options
{
    public const string Help = """
        [first land] [last land]     from 1 to 6; land 1 when nothing is said
        --hero 0,1 | all             0 when nothing is said
        --difficulty Hard,Hell | all Normal when nothing is said
        --beginner                   played by hand, badly, instead of by the hero himself
        --ahead 3                    after so many stages more than he had to fight; in duels with so many levels more
        --bare                       spends nothing: no gear, no skills
        --raids                      the raids instead of the campaign, by a hero of the level that each stage asks for
        --treasures                  what a player owns after 1, 5 and 20 hours, instead of fights
        --purse                      what he earns and spends on his way, instead of fights
        --duels                      heroes of one level against each other, instead of monsters
        --arena                      weeks of 25 fights in the arena against the local league
        --ladder                     a week on the ladder against the real server, by heroes of several levels
        --ranks                      how often heroes of several levels win on the ladder, by rank
        --odds                       100,000 draws on each wheel and board, and what stands on its wall
        --days 30                    what quests and gifts bring him day by day, instead of fights
        --year                       which windows open by themselves in a year of evenings, and what he has won by then
        --curve                      a year of three players: how far they come, and what comes, goes and lies idle
        --tries 8                    how often each stage is played; 4 when nothing is said
        """;

    public int FirstLand = 1, LastLand, Tries = 4, Ahead, Days;
    public bool ByBeginner, Bare, Treasures, Raids, Purse, Duels, Ladder, Ranks, Odds, Arena, Year, Curve;
    public IReadOnlyList<int> Heroes = [0];
    public IReadOnlyList<TypeLevelMap> Difficulties = [TypeLevelMap.Normal];

    public static bool TryRead(string[] args, out Options options)
    {
        options = new();
        List<int> lands = [];
        try
        {
            for (var i = 0; i < args.Length; i++)
                switch (args[i])
                {
                    case "--hero":
                        options.Heroes = args[++i] == "all"
                            ? [.. Enumerable.Range(0, UtilityGame.MAX_HERO).Where(IsThere)]
                            : [.. args[i].Split(',').Select(int.Parse)];
                        break;
                    case "--difficulty":
                        options.Difficulties = args[++i] == "all"
                            ? UtilityGame.listTypeMap
                            : [.. args[i].Split(',').Select(name => Enum.Parse<TypeLevelMap>(name, ignoreCase: true))];
                        break;
                    case "--beginner":
                        options.ByBeginner = true;
                        break;
                    case "--bare":
                        options.Bare = true;
                        break;
                    case "--ahead":
                        options.Ahead = int.Parse(args[++i]);
                        break;
                    case "--raids":
                        options.Raids = true;
                        break;
                    case "--treasures":
                        options.Treasures = true;
                        break;
                    case "--purse":
                        options.Purse = true;
                        break;
                    case "--duels":
                        options.Duels = true;
                        break;
                    case "--ladder":
                        options.Ladder = true;
                        break;
                    case "--ranks":
                        options.Ranks = true;
                        break;
                    case "--arena":
                        options.Arena = true;
                        break;
                    case "--year":
                        options.Year = true;
                        break;
                    case "--curve":
                        options.Curve = true;
                        break;
                    case "--odds":
                        options.Odds = true;
                        break;
                    case "--days":
                        options.Days = int.Parse(args[++i]);
                        break;
                    case "--tries":
                        options.Tries = int.Parse(args[++i]);
                        break;
                    default:
                        lands.Add(int.Parse(args[i]));
                        break;
                }
        }
        catch (Exception error) when (error is FormatException or ArgumentException or IndexOutOfRangeException)
        {
            return false;
        }
        if (lands.Count > 0) options.FirstLand = lands[0];
        options.LastLand = lands.Count > 1 ? lands[1] : options.FirstLand;
        return lands.Count <= 2 && options is { Tries: > 0, FirstLand: > 0, LastLand: <= 6 } && options.FirstLand <= options.LastLand;
    }

    static bool IsThere(int hero) => GameContent.Sources.Any(source => source.Paths.Contains($"Player/Player{hero}"));
}
