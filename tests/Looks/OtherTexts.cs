using System.Text.RegularExpressions;

/// <summary>
/// Lets all looks speak another language; without one a made-up language, English with accents and 40 % longer:
/// what has room for it has room for every translation.
/// </summary>
sealed partial class OtherTexts(IReadOnlyList<IAssetSource> content, LanguageType? language) : IAssetSource
{
    const string Manager = "Managers/LanguageManager";
    const string Vowels = "aeiouyAEIOUY", Accented = "åëïöûÿÅËÏÖÛŸ";

    /// <summary>All games from now on, if none has begun yet.</summary>
    public static void Speak(LanguageType? language) => Shared.Get<IReadOnlyList<IAssetSource>>(typeof(GameContent), () =>
    {
        var content = GameContent.Open(AppContext.BaseDirectory);
        return [new OtherTexts(content, language), .. content];
    });

    public IEnumerable<string> Paths => [Manager];

    /// <summary>It stands in for English, by which the pieces are still measured.</summary>
    public object? Load(string path, Type type)
    {
        if (path != Manager || type != typeof(SceneObject)) return null;
        var table = new LanguageData { language = LanguageType.English };
        foreach (var (key, text) in Assets.Get<LanguageData>($"Languages/{language ?? LanguageType.English}")!.currentLanguageStrings)
            table.currentLanguageStrings[key] = language == null ? Letters().Replace(text, Lengthen) : text;
        var manager = content.Select(source => source.Load(path, type)).OfType<SceneObject>().First();
        var languages = manager.Get<LanguageManager>()!;
        var font = languages.FontFor!(language ?? LanguageType.English);
        languages.FontFor = _ => font;
        if (language is { } spoken && languages.LanguageByPhrases.Contains(spoken)) languages.LanguageByPhrases = [LanguageType.English];
        languages.languageData = [table];
        languages.LanguageSupported = [LanguageType.English];
        return manager;
    }

    /// <summary>Each vowel twice: "Stage clear!" becomes "Ståagëe clëeåar!".</summary>
    static string Lengthen(Match found) => found.Length > 1
        ? found.Value
        : $"{Accented[Vowels.IndexOf(found.Value[0])]}{char.ToLowerInvariant(found.Value[0])}";

    /// <summary>Vowels; values, marks and pictures are found too, and stay.</summary>
    [GeneratedRegex(@"\{[^}]*\}|\[[^\]]*\]|:[a-z_]+:|[aeiouyAEIOUY]")]
    private static partial Regex Letters();
}
