using System.Globalization;

namespace Engine;

/// <summary>What a tag says. Neither text nor pictures are among its kinds: those are no tags.</summary>
enum TagKind { Colour, EndColour, Bold, EndBold, Slanted, EndSlanted, Picture }

readonly record struct Tag(TagKind Kind, int Length, Colour Colour = default);

/// <summary>[RRGGBB], [RRGGBBAA] and [-]; [b] and [i]; :name: for a picture. Everything else is text.</summary>
static class Markup
{
    const int LongestName = 32;

    /// <summary>The tag that begins this text, if one does.</summary>
    public static Tag? Read(ReadOnlySpan<char> text) => text[0] switch
    {
        '[' when text.IndexOf(']') is > 1 and var end => Bracket(text[1..end]),
        ':' => Picture(text),
        _ => null,
    };

    static Tag? Bracket(ReadOnlySpan<char> word) => word switch
    {
        "-" => new(TagKind.EndColour, 3),
        "b" => new(TagKind.Bold, 3),
        "/b" => new(TagKind.EndBold, 4),
        "i" => new(TagKind.Slanted, 3),
        "/i" => new(TagKind.EndSlanted, 4),
        { Length: 6 } when Hex(word, out var rgb) => new(TagKind.Colour, 8, Colour.Of((int)rgb)),
        { Length: 8 } when Hex(word, out var rgba) => new(TagKind.Colour, 10, Colour.Of((int)(rgba >> 8), (rgba & 255) / 255f)),
        _ => null,
    };

    static bool Hex(ReadOnlySpan<char> digits, out uint value) =>
        uint.TryParse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out value);

    static Tag? Picture(ReadOnlySpan<char> text)
    {
        var end = text[1..Math.Min(text.Length, LongestName)].IndexOf(':');
        return end > 0 && Application.State<Lettering>().Picture(text.Slice(1, end)) != null ? new(TagKind.Picture, end + 2) : null;
    }
}
