using SkiaSharp;

namespace Engine;

/// <summary>The fonts of the player's machine, for letters that the game's own lack.</summary>
static class SystemFonts
{
    static readonly string[] Kinds = [".ttf", ".otf", ".ttc"];

    /// <summary>The first that has this letter, as near to the weight as there is.</summary>
    public static SKTypeface? Find(int letter, int weight) => Shared.Get((letter, weight), static k => Look(((int, int))k));

    static SKTypeface? Look((int Letter, int Weight) wish) =>
        SKFontManager.Default.MatchCharacter(null, wish.Weight, (int)SKFontStyleWidth.Normal, SKFontStyleSlant.Upright, null, wish.Letter)
        ?? Installed.Where(font => font.ContainsGlyph(wish.Letter))
            .MinBy(font => Math.Abs(font.Typeface.FontWeight - wish.Weight))?.Typeface;

    /// <summary>On Linux, Skia leaves the search to us.</summary>
    static SKFont[] Installed => Shared.Get("installed fonts", static _ => Open().ToArray());

    static IEnumerable<SKFont> Open()
    {
        if (!OperatingSystem.IsLinux()) yield break;
        var home = Environment.GetFolderPath(Environment.SpecialFolder.UserProfile);
        string[] folders = ["/usr/share/fonts", "/usr/local/share/fonts", home + "/.local/share/fonts", home + "/.fonts"];
        var options = new EnumerationOptions { RecurseSubdirectories = true, IgnoreInaccessible = true };
        foreach (var folder in folders.Where(Directory.Exists))
            foreach (var file in Directory.EnumerateFiles(folder, "*", options).Order(StringComparer.Ordinal))
                if (Kinds.Contains(Path.GetExtension(file)) && SKTypeface.FromFile(file) is { } face) yield return new(face);
    }
}
