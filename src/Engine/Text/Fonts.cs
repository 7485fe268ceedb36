using SkiaSharp;

namespace Engine;

/// <summary>The font files that come with the game, by name.</summary>
public static class Fonts
{
    /// <summary>Wide for titles and numbers, narrow for everything else.</summary>
    public const string Wide = "OpenSans-ExtraBold", Narrow = "OpenSans_Condensed-ExtraBold";

    /// <summary>Sizes are told in parts of this one, in which all text is shaped.</summary>
    internal const float Em = 64;

    static readonly string Folder = Path.Combine(AppContext.BaseDirectory, "Fonts");

    /// <summary>
    /// Writes the letters that a label's own font lacks, before all others: Chinese and Japanese draw the same sign differently.
    /// "" for none.
    /// </summary>
    public static string Foreign
    {
        get => Application.State<Lettering>().Foreign;
        set => Application.State<Lettering>().Foreign = value;
    }

    /// <summary>Lines end between phrases, as they do in Japanese, and not between any two letters.</summary>
    public static bool ByPhrases
    {
        get => Application.State<Lettering>().ByPhrases;
        set => Application.State<Lettering>().ByPhrases = value;
    }

    internal static SKTypeface Typeface(string name) => Font(name).Typeface;

    /// <summary>For a letter that the wished font lacks.</summary>
    internal static SKTypeface? Find(int letter, int weight)
    {
        if (Foreign != "" && Font(Foreign) is var foreign && foreign.ContainsGlyph(letter)) return foreign.Typeface;
        return Shipped.FirstOrDefault(font => font.ContainsGlyph(letter))?.Typeface ?? SystemFonts.Find(letter, weight);
    }

    static SKFont Font(string name) => Shared.Get(name, static n => new SKFont(Open((string)n) ?? SKTypeface.Default));

    static SKFont[] Shipped => Shared.Get("shipped fonts", static _ => Names().Select(Font).ToArray());

    static IEnumerable<string> Names() =>
        Directory.EnumerateFiles(Folder).Select(static file => Path.GetFileNameWithoutExtension(file)).Order(StringComparer.Ordinal);

    static SKTypeface? Open(string name) =>
        Directory.EnumerateFiles(Folder).FirstOrDefault(file => Path.GetFileNameWithoutExtension(file) == name) is { } file
            ? SKTypeface.FromFile(file)
            : null;
}
