using Cast = System.Collections.Generic.Dictionary<char, int>;

namespace Balance;

static class Lands
{
    public const int StagesEach = UtilityGame.MAX_STAGE_IN_MAP;

    /// <summary>The monsters of each land: a letter for the roads, and the id. "o" is the elite, "x" the boss.</summary>
    static readonly Cast[] Casts =
    [
        Read("t0 r1 s2 g3 h4 w5 o6 x7"),
        Read("b8 f9 n10 m11 p12 c13 o14 x15"),
        Read("m16 h17 s18 t19 g20 d21 o22 x23"),
        Read("s24 r25 t26 d27 f28 e29 o30 x31"),
        Read("w32 c33 h34 p35 a36 b37 x38 g39"),
        Read("g40 h41 y42 b43 s44 f45 x46 w47"),
    ];

    static Cast Read(string cast) => cast.Split(' ').ToDictionary(static monster => monster[0], static monster => int.Parse(monster.AsSpan(1)));

    /// <summary>A boss who only passes through.</summary>
    public const char Passing = 'X';

    public static int Count => Casts.Length;

    /// <summary>The id of the monster that this letter means. Lands count from 0.</summary>
    public static int Monster(int land, char letter) => Casts[land].TryGetValue(char.ToLowerInvariant(letter), out var id)
        ? id : throw new ArgumentException($"Nobody in land {land + 1} is called {letter}");

    /// <summary>Where this monster lives, which decides what it drops.</summary>
    public static int Of(int monster)
    {
        var land = Array.FindIndex(Casts, cast => cast.ContainsValue(monster));
        return land >= 0 ? land : Raids.LandOf(monster) ?? throw new ArgumentException($"Monster {monster} lives nowhere: it has no letter in {nameof(Lands)} or {nameof(Raids)}");
    }
}
