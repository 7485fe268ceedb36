using SkiaSharp;

namespace Engine;

/// <summary>The font files that come with the game, by name.</summary>
public static class Fonts
{
    /// <summary>Wide for titles and numbers, narrow for everything else.</summary>
    public const string Wide = "OpenSans-ExtraBold", Narrow = "OpenSans_Condensed-ExtraBold";

    /// <summary>Sizes are told in parts of this one, in which all text is shaped.</summary>
    internal const float Em = 64;

    internal static SKTypeface Typeface(string name) => Shared.Get(name, static n => Open((string)n));

    static SKTypeface Open(string name) =>
        SKTypeface.FromFile(Path.Combine(AppContext.BaseDirectory, "Fonts", name + ".ttf")) ?? SKTypeface.Default;
}
