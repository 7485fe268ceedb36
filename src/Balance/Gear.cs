namespace Balance;

/// <summary>
/// One table for all gear: what a weapon, an armour, a ring and an amulet give at each level, and the price of the next.
/// Gold buys each level, and nothing else does: what gold is worth grows with a hero, and gems don't.
/// </summary>
static class Gear
{
    const int Levels = 500;

    /// <summary>The levels at which gear looks different. All of them are new pieces.</summary>
    static readonly int[] Looks = [4, 14, 49, 149];

    /// <summary>About half of what a hero is: who forgets his gear feels it.</summary>
    const double Attack = 45, Defence = 2, Health = 450, Critical = 0.002;

    /// <summary>
    /// Each fifth level is a new piece, which is felt: it brings more than the four before it together. On the average gear keeps pace with heroes.
    /// </summary>
    const int EachPiece = 5;
    const double NewPiece = 0.2, Polish = 0.1;
    const double Gold = 110, GoldTimes = 5, GoldHalf = 35;
    /// <summary>From this level on prices rise faster than gear, as late stages pay more and more.</summary>
    const int LateLevel = 50;
    const double LateTimes = 2.6, LateHalf = 6;
    const int Gems = 0;

    public static double AttackAt(int level) => Attack * At(level);
    public static double DefenceAt(int level) => Defence * level;
    public static double HealthAt(int level) => Health * At(level);

    static double At(int level)
    {
        var polished = (level + 1) % EachPiece;
        var piece = level - polished;
        if (piece < 0) return Growth.At(level);
        return Growth.At(piece) * Math.Pow(Growth.At(piece + EachPiece) / Growth.At(piece), NewPiece + Polish * polished);
    }

    static double GoldAt(int level) =>
        Gold * Growth.Rise(level, GoldTimes, GoldHalf) * Growth.Rise(Math.Max(level - LateLevel, 0), LateTimes, LateHalf)
            * Growth.At(level) * Growth.Long(level);

    public static void Write(string folder) =>
        Table.Write($"{folder}/Equipment/EquipmentCollection.csv", Enumerable.Range(0, Levels).Select(Row));

    static Cells Row(int level) =>
    [
        Looks.Count(begins => level >= begins), Table.Round(AttackAt(level), digits: 4), DefenceAt(level),
        Table.Round(HealthAt(level), digits: 4), Critical * level, Table.Round(GoldAt(level), digits: 2), Gems,
    ];
}
