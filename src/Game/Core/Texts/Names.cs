using System.Buffers;

namespace Game;

/// <summary>What players call themselves and their heroes.</summary>
public static class Names
{
    public static readonly SearchValues<char> Letters =
        SearchValues.Create("abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ0123456789. -_()'[]");

    /// <summary>What is left of a name that came from elsewhere.</summary>
    public static string Plain(string name) => string.Concat(name.Where(Letters.Contains).Take(UtilityGame.LongestName));

    /// <summary>Keeps what players wrote from being read as markup within a message.</summary>
    public static string AsWritten(string text) => text.Replace("[", "[\u200b").Replace(":", ":\u200b");

    /// <summary>Asked before a hero goes for good.</summary>
    public static string Farewell(string hero, int level) => UtilityGame.Format(UtilityGame.NotiDeleteHero, AsWritten(hero), level);
}
