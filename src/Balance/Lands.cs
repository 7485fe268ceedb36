namespace Balance;

static class Lands
{
    public const int StagesEach = 15;
    const int MonstersEach = 8;

    /// <summary>The letters by which roads call the monsters of a land, in the order of their ids: "o" is the elite, "x" the boss.</summary>
    static readonly string[] Letters = ["trsghwox", "bfnmpcox", "mhstgdox", "srtdfeox", "wchpabxg", "ghybsfxw"];

    /// <summary>A boss who doesn't stay.</summary>
    public const char Passing = 'X';

    public static int Count => Letters.Length;

    /// <summary>Lands count from 0.</summary>
    public static int Monster(int land, char letter) => Letters[land].IndexOf(char.ToLower(letter)) is >= 0 and var place
        ? land * MonstersEach + place
        : throw new ArgumentException($"Nobody in land {land + 1} is called {letter}");
}
