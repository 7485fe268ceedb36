namespace LocalServer;

/// <summary>
/// One of the league. Name, hero, costume, way to play and distance to the player's level never change;
/// the rest grows with the player.
/// </summary>
public sealed record Member(int Number)
{
    const int EachDistance = 4, FarFrom = 100, FarFactor = 3;

    /// <summary>Distances to the player.</summary>
    public const int Weakest = -25, Strongest = 24;

    public static IEnumerable<Member> All => Enumerable.Range(0, People.Names.Length).Select(number => new Member(number));

    public string Id => $"league{Number}";
    public string Name => People.Names[Number];
    public int Distance => Number / EachDistance + Weakest;

    /// <summary>How much he fights, from 0 to 1.</summary>
    public double Zeal => (double)Liking("zeal", 0) / uint.MaxValue;

    /// <summary>Levels count from 0. Beyond 100 they mean less, so the distance counts three times.</summary>
    public int LevelFor(int player) =>
        Math.Clamp(player + Distance * (player >= FarFrom ? FarFactor : 1), 0, UtilityGame.MAX_HERO_LEVEL);

    /// <summary>What he likes best of these. Whatever is added to them, most people stay with their choice.</summary>
    public int Favourite(string what, IEnumerable<int> choices) => ByLiking(what, choices).First();

    public IEnumerable<int> ByLiking(string what, IEnumerable<int> choices) => choices.OrderByDescending(choice => Liking(what, choice));

    /// <summary>The same on every machine, for good.</summary>
    uint Liking(string what, int choice)
    {
        const uint start = 2166136261, factor = 16777619;
        var mixed = start;
        foreach (var letter in $"{what} {choice} {Number}") mixed = (mixed ^ letter) * factor;
        mixed = (mixed ^ mixed >> 15) * 2246822519;
        return mixed ^ mixed >> 13;
    }
}
