namespace Balance;

/// <summary>Who comes where and when, and what it looks like there: as the roads say.</summary>
static class Spawns
{
    const string Title = "zone turn monster strengthened level count next";
    const double LevelsAStage = 0.75;

    /// <summary>The range of levels. Its upper end is never drawn.</summary>
    const int LevelsApart = 2;

    /// <summary>From this stage on the lamps are out.</summary>
    const int FirstDark = 7;

    public static void Write(string folder)
    {
        for (var land = 0; land < Lands.Count; land++)
        {
            var roads = Roads.All[land];
            if (roads.Length != Lands.StagesEach) throw new ArgumentException($"Land {land + 1} has {roads.Length} stages. All have {Lands.StagesEach}, as saves and the map count on it.");
            for (var stage = 0; stage < roads.Length; stage++)
            {
                var level = LevelOf(land * Lands.StagesEach + stage);
                Write($"{folder}/Spawns/Map{land + 1}/Stage{stage + 1}.csv", Zones(roads[stage].Turns, (turn, next) => Turn(land, turn, level, next)));
            }
            WriteDresses($"{folder}/Spawns/Map{land + 1}", roads.Select((road, stage) => stage + 1 < FirstDark ? road : road with { Dark = Road.Unlit }));
        }
    }

    /// <summary>The level of the weakest monsters there. `stage` counts through all lands.</summary>
    public static int LevelOf(int stage) => (int)(stage * LevelsAStage);

    public static void Write(string file, IEnumerable<string> stage) => Table.Write(file, Title, stage);

    /// <summary>What each stage looks like.</summary>
    public static void WriteDresses(string folder, IEnumerable<Road> stages) =>
        Table.Write($"{folder}/Dresses.csv", "sides,sky,dark,light,traps,air,hour,without,things,field", stages.Select(Dress));

    /// <summary>A word is a zone, "/" parts its turns, and the number behind one says how few may be left when the next begins.</summary>
    public static IEnumerable<string> Zones(string turns, Func<string, int, IEnumerable<string>> read) =>
        from zone in turns.Split(' ', StringSplitOptions.RemoveEmptyEntries).Index()
        from turn in zone.Item.Split('/').Index()
        let letters = turn.Item.TrimEnd("0123456789".ToCharArray())
        from monsters in read(letters, letters.Length < turn.Item.Length ? int.Parse(turn.Item[letters.Length..]) : 0)
        select $"{zone.Index + 1},{turn.Index + 1},{monsters}";

    static IEnumerable<string> Turn(int land, string letters, int level, int next)
    {
        for (int i = 0, same; i < letters.Length; i += same)
        {
            var letter = letters[i];
            same = letters[i..].TakeWhile(other => other == letter).Count();
            var isStrong = char.IsUpper(letter) || letter is 'o' or 'x';
            yield return Line(Lands.Monster(land, letter), char.IsUpper(letter), isStrong ? $"{level + 1}" : About(level), $"{same}", next);
        }
    }

    /// <summary>True if a passing boss would be gone at once. He runs from one side to the other, so both must be there.</summary>
    static bool LosesItsBoss(Road road) => road.Turns.Split(' ').Zip(road.Sides).Any(zone => zone is { First: var turns, Second: not '=' } && turns.Contains(Lands.Passing));

    static string Dress(Road road) => LosesItsBoss(road) ? throw new ArgumentException($"{road.Idea}: nobody can pass there")
        : $"{road.Sides},{road.Sky},{road.Dark},{road.Light},{road.Traps},{road.Air},{road.Hour},{road.Without},{road.Things},{road.Field}";

    public static string About(int level) => $"{level}~{level + LevelsApart}";

    public static string Line(int monster, bool strengthened, string level, string count, int next) =>
        $"{monster},{strengthened},{level},{count},{next}";
}
