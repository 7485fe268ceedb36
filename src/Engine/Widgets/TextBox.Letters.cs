/*
 * Limits what the box accepts, counted in text elements, so that an accented letter or a joined
 * picture is one letter however many characters it has. Fit drops control characters, then passes
 * each element through Letter.
 */
using System.Globalization;
using System.Text;

namespace Engine;

public partial class TextBox
{
    /// <summary>Most accents over one letter, and most parts of one joined picture: more would fill the screen.</summary>
    const int MostMarks = 3, MostParts = 10;

    static int Letters(string text) => new StringInfo(text).LengthInTextElements;

    protected override string Fit(string value)
    {
        var (fitting, count) = (new StringBuilder(), 0);
        // Null becomes an empty text. With Longest at 0 or below, the count has no limit.
        var letters = StringInfo.GetTextElementEnumerator(string.Concat((value ?? "").Where(letter => !char.IsControl(letter))));
        while ((Longest <= 0 || count++ < Longest) && letters.MoveNext()) fitting.Append(Letter(letters.GetTextElement()));
        return fitting.ToString();
    }

    static string Letter(string letter)
    {
        if (letter.Length <= MostMarks) return letter;
        var marks = 0;
        // Marks past the third go before parts are counted: a letter with five accents keeps
        // itself and three.
        return string.Concat(letter.EnumerateRunes().Where(part => !IsMark(part) || ++marks <= MostMarks).Take(MostParts));
    }

    static bool IsMark(Rune part) =>
        Rune.GetUnicodeCategory(part) is UnicodeCategory.NonSpacingMark or UnicodeCategory.EnclosingMark;
}
