namespace Engine;

/// <summary>Where a line may not end, though a blank or an invisible one stands there.</summary>
static class LineEnds
{
    const char FirstOfEast = '\u3000', FirstKanji = '\u4e00', Invisible = '\u200b';
    const string Opening = "（【《〈「『〔［｛", Closing = "）】》〉」』〕］｝，、。．・：；！？％〜～ー";

    /// <summary>A Japanese phrase with more letters may end its line anywhere behind them.</summary>
    const int LongestPhrase = 8;

    /// <param name="byPhrases">The text is Japanese.</param>
    public static bool IsHeld(ReadOnlySpan<char> text, int blank, bool byPhrases) =>
        blank > 0 && blank + 1 < text.Length
        && (text[blank] == ' ' ? IsBeforeUnit(text, blank) : IsWithinEast(text, blank) || byPhrases && IsWithinPhrase(text, blank + 1));

    /// <summary>"3 s" and "5 %" stay together.</summary>
    static bool IsBeforeUnit(ReadOnlySpan<char> text, int blank) =>
        char.IsAsciiDigit(text[blank - 1]) && (char.IsLetter(text[blank + 1]) || text[blank + 1] == '%')
        && (blank + 2 == text.Length || !char.IsLetterOrDigit(text[blank + 2]));

    /// <summary>Signs stay with what they open or close, and numbers with what they count, in whatever colour. Behind a blank nothing is left to part.</summary>
    static bool IsWithinEast(ReadOnlySpan<char> text, int blank)
    {
        if (text[blank + 1] < FirstOfEast || LetterBefore(text, blank) is not (>= 0 and var last)) return false;
        return Closing.Contains(text[blank + 1]) || Opening.Contains(text[last]) || text[last] == ' ' || char.IsAsciiDigit(text[last]);
    }

    /// <summary>A number has no blank before it, though a phrase may begin with it.</summary>
    public static bool IsBeforeNumber(ReadOnlySpan<char> text, int at) =>
        char.IsAsciiDigit(text[at]) && LetterBefore(text, at) is >= 0 and var last && BeginsPhrase(text, last, at);

    static int LetterBefore(ReadOnlySpan<char> text, int at)
    {
        for (at--; at >= 0; at--)
            if (text[at] == ']' && text[..at].LastIndexOf('[') is >= 0 and var tag) at = tag;
            else if (text[at] != Invisible) break;
        return at;
    }

    static bool IsWithinPhrase(ReadOnlySpan<char> text, int letter)
    {
        for (var before = 0; before <= LongestPhrase; before++)
        {
            var last = LetterBefore(text, letter);
            if (last < 0 || text[last] == ' ' || BeginsPhrase(text, last, letter)) return before > 0;
            letter = last;
        }
        return false;
    }

    /// <summary>A phrase ends with hiragana or a sign, and the next one begins with other letters or a polite one.</summary>
    static bool BeginsPhrase(ReadOnlySpan<char> text, int last, int next) =>
        text[last] is '\n' or '、' or '。' or '！' or '？'
        || (text[last] == '」' || IsHiragana(text[last])) && !IsPolite(text, last) && (!IsHiragana(text[next]) || IsPolite(text, next));

    /// <summary>The first letter of お宝 and ご用, which an invisible blank parts from the second.</summary>
    static bool IsPolite(ReadOnlySpan<char> text, int at) =>
        text[at] is 'お' or 'ご' && at + 2 < text.Length && text[at + 2] >= FirstKanji;

    static bool IsHiragana(char letter) => letter is >= 'ぁ' and <= 'ゖ';
}
