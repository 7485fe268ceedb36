/*
 * Turns text into positioned glyphs and their width, for one font and style. Shape answers from
 * `kept` or has Make cut the text into runs that a single font can draw, shape each and join them
 * in one blob. Letters that the wished font lacks go to a font from Fonts.Find.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Engine;

/// <summary>Shapes words in one font and style, and keeps them.</summary>
sealed class WordShaper(string font, bool bold, bool slanted)
{
    const int MostKept = 4096;
    const float Slant = -0.2f;

    readonly SKTypeface wished = Fonts.Typeface(font);
    readonly Dictionary<string, Word> kept = [];
    readonly Dictionary<SKTypeface, Tools> tools = [];

    sealed record Tools(SKFont Font, SKShaper Shaper);

    public Word Shape(ReadOnlySpan<char> text)
    {
        var lookup = kept.GetAlternateLookup<ReadOnlySpan<char>>();
        if (lookup.TryGetValue(text, out var word)) return word;
        // Emptied all at once when full; nothing is disposed, as labels may still hold these
        // words.
        if (kept.Count >= MostKept) kept.Clear();
        return kept[text.ToString()] = Make(text.ToString());
    }

    Word Make(string text)
    {
        using var builder = new SKTextBlobBuilder();
        var x = 0f;
        for (var start = 0; start < text.Length;)
        {
            var (end, tools) = SameFont(text, start);
            x += AddRun(builder, text[start..end], tools, x);
            start = end;
        }
        return new(builder.Build(), x);
    }

    /// <summary>As far as one font has all letters. Marks stay with the letter they stand on.</summary>
    (int End, Tools Tools) SameFont(string text, int start)
    {
        Tools? first = null;
        var at = start;
        while (at < text.Length)
        {
            // Half a surrogate pair counts as U+FFFD, one char long, so the loop still moves on.
            var rune = Rune.TryGetRuneAt(text, at, out var found) ? found : Rune.ReplacementChar;
            // A mark asks the run's font first, because For would prefer the wished font and could
            // part it from its letter.
            var own = Rune.GetUnicodeCategory(rune) == UnicodeCategory.NonSpacingMark && first?.Font.ContainsGlyph(rune.Value) == true
                ? first : For(rune.Value);
            // The first letter sets `first` and so can't fail here: a run has at least one letter,
            // and Make always gets further.
            if (own != (first ??= own)) break;
            at += rune.Utf16SequenceLength;
        }
        return (at, first!);
    }

    Tools For(int letter)
    {
        var usual = Of(wished);
        return usual.Font.ContainsGlyph(letter) || Fonts.Find(letter, wished.FontWeight) is not { } other ? usual : Of(other);
    }

    /// <summary>
    /// Kept per typeface, since SameFont compares these: new ones for each letter would end the run
    /// at each letter.
    /// </summary>
    Tools Of(SKTypeface face) => tools.TryGetValue(face, out var own) ? own : tools[face] = new(Font(face), new(face));

    static float AddRun(SKTextBlobBuilder builder, string text, Tools with, float x)
    {
        var shaped = with.Shaper.Shape(text, x, 0, with.Font);
        Span<ushort> glyphs = stackalloc ushort[shaped.Codepoints.Length];
        for (var i = 0; i < glyphs.Length; i++) glyphs[i] = (ushort)shaped.Codepoints[i];
        builder.AddPositionedRun(glyphs, with.Font, shaped.Points);
        return shaped.Width;
    }

    SKFont Font(SKTypeface face) => new(face, Fonts.Em)
    {
        Edging = SKFontEdging.Antialias, Subpixel = true, LinearMetrics = true, Hinting = SKFontHinting.None,
        Embolden = bold, SkewX = slanted ? Slant : 0,
    };
}
