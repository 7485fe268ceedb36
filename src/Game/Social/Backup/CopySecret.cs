using System.Security.Cryptography;

namespace Game;

/// <summary>The number that opens the player's copies. Nobody else hears it: it goes neither to servers nor into copies.</summary>
public static class CopySecret
{
    public const string Key = "CopySecret";

    /// <summary>None that look alike.</summary>
    const string Signs = "ABCDEFGHJKLMNPQRSTUVWXYZ23456789";
    const int Length = 16, Group = 4;

    /// <summary>Drawn for who has none yet.</summary>
    public static string Own
    {
        get
        {
            if (!Preferences.Has(Key)) Own = RandomNumberGenerator.GetString(Signs, Length);
            return Preferences.Text(Key);
        }
        set => Preferences.Set(Key, value);
    }

    /// <summary>As players write it down, in groups.</summary>
    public static string Shown => string.Join('-', Own.Chunk(Group).Select(static group => new string(group)));

    /// <summary>However they type it.</summary>
    public static string Tidy(string typed) => new([.. typed.ToUpperInvariant().Where(char.IsAsciiLetterOrDigit)]);
}
