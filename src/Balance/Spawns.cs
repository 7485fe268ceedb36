namespace Balance;

/// <summary>
/// How a stage goes. A word is a zone, a letter one of its turns:
/// `a` and `b` bring the land's two common kinds, `.` the one whose turn it is;
/// `n` the newcomer alone, `m` one of each other kind that is known;
/// `s` one strengthened monster instead of the crowd, `d` one of each common kind, both strengthened;
/// `e` the elite, `g` the elite with two guards, `p` the boss passing through, `x` the boss.
/// </summary>
/// <param name="Crowd">How many common monsters a turn brings.</param>
/// <param name="Spice">How many others come with them.</param>
/// <param name="Next">The next turn comes when so few are left.</param>
record Plan(string Turns, string Crowd, int Spice, int Next);

/// <summary>Who comes where and when: one text a stage, all from the same plans.</summary>
static class Spawns
{
    const string Title = "zone turn monster strengthened level count next";
    const int Common = 2, Newcomers = 2, AtOnce = 9;
    const double LevelsAStage = 0.75;
    /// <summary>Levels and counts are drawn below their upper end.</summary>
    const int LevelsApart = 2;

    static readonly IReadOnlyList<Plan> Plans =
    [
        new("aa bb ab", "3~5", Spice: 0, Next: 0),
        new("n. .. ..", "3~5", 1, 1),
        // The first champion.
        new("n. .s ..", "3~5", 1, 1),
        // The boss is seen for the first time.
        new("n. p. ..", "3~5", 1, 1),
        new(".. .. .e", "3~5", 1, 1),
        new("n. ... ...", "2~4", 1, 1),
        new("n. ... ...", "2~4", 1, 1),
        // A champion guards each zone.
        new(".s .s .s", "2~4", 1, 1),
        // A parade of all who are no common ones.
        new("mm m mm", "1", 0, 1),
        new(".. p. ..e", "2~4", 2, 2),
        // One long siege, then the way is nearly free.
        new("..... . .", "2~4", 1, 2),
        // Two champions at once.
        new(".. .. .d", "2~4", 2, 2),
        new(".. .. ..", "5~7", 0, 3),
        // The elite has guards.
        new(".. .. ..g", "2~4", 2, 2),
        new(".. .. x", "2~4", 1, 2),
    ];

    public static void Write(string folder)
    {
        for (var land = 0; land < Lands.Count; land++)
            for (var stage = 0; stage < Plans.Count; stage++)
            {
                var level = (int)((land * Plans.Count + stage) * LevelsAStage);
                Write($"{folder}/Spawns/Map{land + 1}/Stage{stage + 1}.csv", Stage(Lands.At(land), Plans[stage], stage, level));
            }
    }

    public static void Write(string file, IEnumerable<string> stage) => Table.Write(file, Title, stage);

    static IEnumerable<string> Stage(Land land, Plan plan, int stage, int level)
    {
        var zones = plan.Turns.Split(' ');
        var turn = 0;
        for (var zone = 0; zone < zones.Length; zone++)
            for (var i = 0; i < zones[zone].Length; i++)
                foreach (var monsters in Turn(land, plan, zones[zone][i], stage, ++turn, level))
                    yield return $"{zone + 1},{i + 1},{monsters}";
    }

    static IEnumerable<string> Turn(Land land, Plan plan, char turnKind, int stage, int turn, int level)
    {
        var usual = About(level);
        var known = land.Kinds[Common..Math.Min(Common + Met(stage), land.Kinds.Length)];
        var isFirstKind = turnKind == 'a' || turnKind != 'b' && turn % 2 == 1;
        var crowd = land.Kinds[isFirstKind ? 0 : 1];
        switch (turnKind)
        {
            case 'n' when Common + Met(stage) <= land.Kinds.Length:
                yield return Line(known[^1], false, usual, $"{Newcomers}", plan.Next);
                yield break;
            case 'e':
                yield return Line(land.Elite, land.StrongElite, $"{level + 1}", "1", 0);
                yield break;
            case 'g':
                yield return Line(crowd, false, usual, "2", 0);
                yield return Line(land.Elite, land.StrongElite, $"{level + 1}", "1", 0);
                yield break;
            case 'x':
                yield return Line(land.Boss, false, $"{level + 1}", "1", 0);
                yield break;
            case 'p' when land.BossPasses:
                yield return Line(land.Boss, true, $"{level + 1}", "1", AtOnce);
                yield break;
            case 'm':
                foreach (var kind in known) yield return Line(kind, false, usual, "1", plan.Next);
                yield break;
            case 'd':
                foreach (var kind in land.Kinds[..Common]) yield return Line(kind, true, $"{level}", "1", 0);
                yield break;
            case 's':
                yield return Line(crowd, true, $"{level + 1}", "1", plan.Next);
                break;
            default:
                yield return Line(crowd, false, usual, plan.Crowd, plan.Next);
                break;
        }
        for (var k = 0; k < plan.Spice; k++)
            yield return Line(known[(stage + 1 + turn + 2 * k) % known.Length], false, usual, "1", plan.Next);
    }

    /// <summary>So many newcomers have come by this stage.</summary>
    static int Met(int stage) => Plans.Take(stage + 1).Count(plan => plan.Turns.Contains('n'));

    public static string About(int level) => $"{level}~{level + LevelsApart}";

    public static string Line(int monster, bool strengthened, string level, string count, int next) =>
        $"{monster},{strengthened},{level},{count},{next}";
}
