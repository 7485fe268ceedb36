using System.Buffers;

namespace Game;

public static partial class UtilityGame
{
    const int ShortestName = 4, LongestName = 15;

    static readonly SearchValues<char> NameLetters =
        SearchValues.Create("abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789. -_()'[]");

    /// <summary>What is left of a name that came from elsewhere.</summary>
    public static string PlainName(string name) => string.Concat(name.Where(NameLetters.Contains).Take(LongestName));

    /// <summary>What a player may be called in the arena.</summary>
    public static bool IsNameValid(string name) =>
        name.Length is >= ShortestName and <= LongestName && !name.AsSpan().ContainsAnyExcept(NameLetters);
}
