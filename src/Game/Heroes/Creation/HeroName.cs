using System.Globalization;
using System.Text;
using static System.Globalization.UnicodeCategory;

namespace Game;

/// <summary>What others will read of a name that was typed.</summary>
static class HeroName
{
    /// <summary>Some scripts and pictures need them between their letters.</summary>
    const string Joiners = "\u200c\u200d";

    /// <summary>Letters that show nothing.</summary>
    const string Blanks = "\u115f\u1160\u2800\u3164\uffa0";

    /// <summary>Without hidden letters, which could turn the text around them. "" when there is nothing to see.</summary>
    public static string Read(string typed)
    {
        var letters = typed.EnumerateRunes().Where(static letter => !IsHidden(letter)).ToList();
        return letters.Exists(IsSeen) ? string.Concat(letters) : "";
    }

    static bool IsHidden(Rune letter) =>
        Rune.GetUnicodeCategory(letter) is Format && !Joiners.Contains($"{letter}") || Blanks.Contains($"{letter}");

    static bool IsSeen(Rune letter) =>
        Rune.GetUnicodeCategory(letter) is not (
            Format or Control or SpaceSeparator or LineSeparator or ParagraphSeparator or NonSpacingMark or EnclosingMark);
}
