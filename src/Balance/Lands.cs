namespace Balance;

/// <summary>Who lives in a land, by monster id: its ordinary kinds in the order in which they are met, its elite and its boss.</summary>
/// <param name="StrongElite">The elite comes strengthened.</param>
/// <param name="BossPasses">The boss is seen once before his own stage.</param>
record Land(int[] Kinds, int Elite, int Boss, bool StrongElite = true, bool BossPasses = true);

static class Lands
{
    public const int StagesEach = 15;

    static readonly IReadOnlyList<Land> All =
    [
        new([0, 1, 2, 3, 4, 5], Elite: 6, Boss: 7),
        new([8, 9, 10, 11, 12, 13], Elite: 14, Boss: 15),
        new([16, 17, 18, 19, 20, 21], Elite: 22, Boss: 23, StrongElite: false, BossPasses: false),
        new([24, 25, 26, 27, 28, 29], Elite: 30, Boss: 31, StrongElite: false),
        // Here the commonest kind is the elite, too.
        new([32, 33, 34, 35, 36, 37, 39], Elite: 32, Boss: 38),
        new([40, 41, 42, 43, 44, 45, 47], Elite: 40, Boss: 46),
    ];

    public static int Count => All.Count;

    public static Land At(int index) => All[index];
}
