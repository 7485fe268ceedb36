namespace LocalServer;

/// <summary>
/// One member of the league, as he is this week. Name, hero, costume and style never change. Distance and zeal change from
/// week to week, and all else grows with the player.
/// </summary>
/// <param name="Distance">The difference between his level and the player's.</param>
/// <param name="Zeal">How much he fights, from 0 to 1. 0 when he has taken the week off.</param>
public sealed record Member(int Number, int Distance, double Zeal)
{
    const int EachDistance = 4, FarFrom = 100, FarFactor = 3;

    /// <summary>The lowest and the highest distance.</summary>
    public const int Weakest = -25, Strongest = 24;

    /// <summary>How far his place may move up or down, and how many weeks that takes.</summary>
    const int Swing = 4, AMood = 4;

    /// <summary>The share of members who rest, and how much of their zeal is a lasting habit.</summary>
    const double Away = 0.08, Habit = 0.5;

    public static IReadOnlyList<Member> All => In(Calendar.Week);

    /// <summary>Each week has the same number of members at each distance, and as many keen ones. Only who they are changes.</summary>
    public static IReadOnlyList<Member> In(int week)
    {
        var all = Enumerable.Range(0, People.Names.Length).ToList();
        var zeal = new double[all.Count];
        foreach (var (place, number) in all.OrderBy(Keenness).Index())
            zeal[number] = Rests(number) ? 0 : (double)place / (all.Count - 1);
        return
        [
            .. all.OrderBy(number => (double)number / EachDistance + Swing * (2 * Mood("form", number, week) - 1))
                .Select((number, place) => new Member(number, place / EachDistance + Weakest, zeal[number])),
        ];

        double Keenness(int number) => Rests(number) ? -1 : Habit * Lot("zeal", 0, number) + (1 - Habit) * Mood("zeal", number, week);

        bool Rests(int number) => Lot("away", week, number) < Away;
    }

    public string Id => $"league{Number}";
    public string Name => People.Names[Number];

    /// <summary>His level, from 0. Above 100 levels mean less, so the distance counts three times.</summary>
    public int LevelFor(int player) =>
        Math.Clamp(player + Distance * (player >= FarFrom ? FarFactor : 1), 0, UtilityGame.MAX_HERO_LEVEL);

    /// <summary>His favourite among these. New choices leave most members with their old one.</summary>
    public int Favourite(string what, IEnumerable<int> choices) => ByLiking(what, choices).First();

    public IEnumerable<int> ByLiking(string what, IEnumerable<int> choices) => choices.OrderByDescending(choice => Lot(what, choice, Number));

    /// <summary>A fixed random number from 0 to 1, for a subject and a number within it.</summary>
    public double LotOf(string what, int turn) => Lot(what, turn, Number);

    /// <summary>A number from 0 to 1 that changes slowly from week to week.</summary>
    static double Mood(string what, int number, int week)
    {
        var (last, passed) = Math.DivRem(week + number % AMood, AMood);
        var way = (double)passed / AMood;
        return Lot(what, last, number) * (1 - way) + Lot(what, last + 1, number) * way;
    }

    /// <summary>A fixed random number from 0 to 1, the same on all machines.</summary>
    static double Lot(string what, int choice, int number)
    {
        const uint start = 2166136261, factor = 16777619;
        var mixed = start;
        foreach (var letter in $"{what} {choice} {number}") mixed = (mixed ^ letter) * factor;
        mixed = (mixed ^ mixed >> 15) * 2246822519;
        return (double)(mixed ^ mixed >> 13) / uint.MaxValue;
    }
}
