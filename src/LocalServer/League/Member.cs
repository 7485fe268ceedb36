namespace LocalServer;

/// <summary>
/// One of the league, as he is this week. Name, hero, costume and way to play never change; level and zeal come and go, and
/// the rest grows with the player.
/// </summary>
/// <param name="Distance">To the player's level.</param>
/// <param name="Zeal">How much he fights, from 0 to 1. None where he has taken the week off.</param>
public sealed record Member(int Number, int Distance, double Zeal)
{
    const int EachDistance = 4, FarFrom = 100, FarFactor = 3;

    /// <summary>Distances to the player.</summary>
    public const int Weakest = -25, Strongest = 24;

    /// <summary>Levels that he may come to stand above or below his usual place, and the weeks from one mood to the next.</summary>
    const int Swing = 4, AMood = 4;

    /// <summary>The share of those who rest, and how much of his zeal is habit.</summary>
    const double Away = 0.08, Habit = 0.5;

    public static IReadOnlyList<Member> All => In(Calendar.Week);

    /// <summary>Always as many at each distance, and as many who are keen. Who they are changes from week to week.</summary>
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

    /// <summary>Levels count from 0. Beyond 100 they mean less, so the distance counts three times.</summary>
    public int LevelFor(int player) =>
        Math.Clamp(player + Distance * (player >= FarFrom ? FarFactor : 1), 0, UtilityGame.MAX_HERO_LEVEL);

    /// <summary>What he likes best of these. Whatever is added to them, most people stay with their choice.</summary>
    public int Favourite(string what, IEnumerable<int> choices) => ByLiking(what, choices).First();

    public IEnumerable<int> ByLiking(string what, IEnumerable<int> choices) => choices.OrderByDescending(choice => Lot(what, choice, Number));

    /// <summary>From 0 to 1, for a thing and a turn of it.</summary>
    public double LotOf(string what, int turn) => Lot(what, turn, Number);

    /// <summary>From 0 to 1, and never far from what it was a week ago.</summary>
    static double Mood(string what, int number, int week)
    {
        var (last, passed) = Math.DivRem(week + number % AMood, AMood);
        var way = (double)passed / AMood;
        return Lot(what, last, number) * (1 - way) + Lot(what, last + 1, number) * way;
    }

    /// <summary>From 0 to 1, the same on every machine, for good.</summary>
    static double Lot(string what, int choice, int number)
    {
        const uint start = 2166136261, factor = 16777619;
        var mixed = start;
        foreach (var letter in $"{what} {choice} {number}") mixed = (mixed ^ letter) * factor;
        mixed = (mixed ^ mixed >> 15) * 2246822519;
        return (double)(mixed ^ mixed >> 13) / uint.MaxValue;
    }
}
