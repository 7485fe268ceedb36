using System.Text.RegularExpressions;

/// <summary>
/// No text shows a key, a brace or the name of a picture that isn't there,
/// and all languages are filled with the same values.
/// </summary>
partial class TextsFit : ContentRule
{
    const int MostValues = 4;

    public override IEnumerable<string> Breaches()
    {
        var library = GameContent.Sources.OfType<LanguageLibrary>().Single();
        var languages = library.Paths.Select(library.Read).ToList();
        var english = languages.Single(language => language.language == LanguageType.English).currentLanguageStrings;
        var faults =
            from language in languages
            from entry in language.currentLanguageStrings
            let fault = Fault(entry.Value, english.GetValueOrDefault(entry.Key))
            where fault != ""
            select $"{language.language}, {entry.Key}: {fault}";
        return languages.SelectMany(static language => language.Skipped).Concat(faults);
    }

    static string Fault(string text, string? english) =>
        text == "" ? "is empty"
        : english == null ? "is no text of the game"
        : UtilityGame.Format(text, new object[MostValues]) == "Error Content!" ? "can't be filled"
        : !Values(text).SequenceEqual(Values(english)) ? "takes other values than in English"
        : Pictures().Matches(text).FirstOrDefault(picture => new Picture { Sprite = picture.Groups[1].Value }.Missing) is { } lost
            ? $"there is no picture {lost}"
        : "";

    /// <summary>Which values it takes, without gaps from 0 on.</summary>
    static IEnumerable<string> Values(string text) => Places().Matches(text).Select(place => place.Value).Distinct().Order();

    [GeneratedRegex(@"\{\d")]
    private static partial Regex Places();

    [GeneratedRegex(":([a-z_]+):")]
    private static partial Regex Pictures();
}
