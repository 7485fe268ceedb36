using System.Text.RegularExpressions;

/// <summary>A made-up language: English with accents, 40 % longer. What has room for it has room for every translation.</summary>
sealed partial class LongTexts : IAssetSource
{
    const string Manager = "Managers/LanguageManager";
    const string Vowels = "aeiouyAEIOUY", Accented = "åëïöûÿÅËÏÖÛŸ";

    /// <summary>All games from now on, if none has begun yet.</summary>
    public static void Speak() => Shared.Get<IReadOnlyList<IAssetSource>>(typeof(GameContent),
        static () => [new LongTexts(), .. GameContent.Open(AppContext.BaseDirectory)]);

    public IEnumerable<string> Paths => [Manager];

    /// <summary>It stands in for English, by which the pieces are still measured.</summary>
    public object? Load(string path, Type type)
    {
        if (path != Manager || type != typeof(SceneObject)) return null;
        var table = new LanguageData { language = LanguageType.English };
        foreach (var (key, text) in Assets.Get<LanguageData>("Languages/English")!.currentLanguageStrings)
            table.currentLanguageStrings[key] = Letters().Replace(text, Lengthen);
        return new SceneObject("LanguageManager").With(new LanguageManager { languageData = [table], LanguageSupported = [LanguageType.English] });
    }

    /// <summary>Each vowel twice: "Stage clear!" becomes "Ståagëe clëeåar!".</summary>
    static string Lengthen(Match found) => found.Length > 1
        ? found.Value
        : $"{Accented[Vowels.IndexOf(found.Value[0])]}{char.ToLowerInvariant(found.Value[0])}";

    /// <summary>Vowels; values, marks and pictures are found too, and stay.</summary>
    [GeneratedRegex(@"\{[^}]*\}|\[[^\]]*\]|:[a-z_]+:|[aeiouyAEIOUY]")]
    private static partial Regex Letters();
}
