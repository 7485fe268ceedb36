namespace Engine;

/// <summary>Where a line may not end, though a blank or an invisible one stands there.</summary>
static class LineEnds
{
    const char FirstOfEast = '\u3000';
    const string Opening = "（【《〈「『〔［｛", Closing = "）】》〉」』〕］｝，、。．・：；！？％〜～ー";

    public static bool IsHeld(ReadOnlySpan<char> text, int blank) =>
        blank > 0 && blank + 1 < text.Length && (text[blank] == ' ' ? IsBeforeUnit(text, blank) : IsWithinEast(text, blank));

    /// <summary>"3 s" and "5 %" stay together.</summary>
    static bool IsBeforeUnit(ReadOnlySpan<char> text, int blank) =>
        char.IsAsciiDigit(text[blank - 1]) && (char.IsLetter(text[blank + 1]) || text[blank + 1] == '%')
        && (blank + 2 == text.Length || !char.IsLetterOrDigit(text[blank + 2]));

    /// <summary>Signs stay with what they open or close, and numbers with what they count, in whatever colour.</summary>
    static bool IsWithinEast(ReadOnlySpan<char> text, int blank)
    {
        if (text[blank + 1] < FirstOfEast) return false;
        var last = blank - 1;
        while (last > 0 && text[last] == ']' && text[..last].LastIndexOf('[') is > 0 and var tag) last = tag - 1;
        return Closing.Contains(text[blank + 1]) || Opening.Contains(text[last]) || char.IsAsciiDigit(text[last]);
    }
}
