namespace Balance;

static class Lands
{
    public const int StagesEach = 15;
    const int MonstersEach = 8;

    /// <summary>The letters for the monsters of each land, in the order of their ids. "o" is the elite, "x" the boss.</summary>
    static readonly string[] Letters = ["trsghwox", "bfnmpcox", "mhstgdox", "srtdfeox", "wchpabxg", "ghybsfxw"];

    /// <summary>A boss who only passes through.</summary>
    public const char Passing = 'X';

    public static int Count => Letters.Length;

    /// <summary>The id of the monster that this letter means. Lands count from 0.</summary>
    public static int Monster(int land, char letter) => Letters[land].IndexOf(char.ToLower(letter)) is >= 0 and var place
        ? land * MonstersEach + place
        : throw new ArgumentException($"Nobody in land {land + 1} is called {letter}");
}
