using SkiaSharp;

namespace Engine;

/// The font files that come with the game, by name.
public static class Fonts
{
    /// Wide for titles and numbers, narrow for everything else.
    public const string Wide = "OpenSans-ExtraBold", Narrow = "OpenSans_Condensed-ExtraBold";

    /// Sizes are told in parts of this one, in which all text is shaped.
    internal const float Em = 64;

    internal static SKTypeface Typeface(string name) => Shared.Get(name, static n => Open((string)n));

    static SKTypeface Open(string name) =>
        SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", name + ".ttf")) ?? SKTypeface.Default;
}
