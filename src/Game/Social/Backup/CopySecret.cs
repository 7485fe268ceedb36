using System.Security.Cryptography;

namespace Game;

/// <summary>The secret number that opens the player's copies. It is never sent to a server, and stands in no copy.</summary>
public static class CopySecret
{
    public const string Key = "CopySecret";

    /// <summary>Signs that can't be mistaken for each other.</summary>
    const string Signs = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int Length = 16, Group = 4;

    /// <summary>Drawn when it is first needed.</summary>
    public static string Own
    {
        get
        {
            if (!Preferences.Has(Key)) Own = RandomNumberGenerator.GetString(Signs, Length);
            return Preferences.Text(Key);
        }
        set => Preferences.Set(Key, value);
    }

    /// <summary>Whoever knew the old one can't open what is copied from now on.</summary>
    public static void Renew() => Preferences.Delete(Key);

    /// <summary>In groups, as players write it down.</summary>
    public static string Shown => string.Join('-', Own.Chunk(Group).Select(static group => new string(group)));

    /// <summary>Takes away whatever the player has typed between the signs.</summary>
    public static string Tidy(string typed) => new([.. typed.ToUpperInvariant().Where(char.IsAsciiLetterOrDigit)]);
}
