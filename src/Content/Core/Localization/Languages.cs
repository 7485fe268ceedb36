namespace Content;

static class Languages
{
    /// <summary>These have letters that the game's usual fonts lack: `Letters` has a font for each.</summary>
    static string? FontFor(LanguageType language) =>
        language is LanguageType.Japanese or LanguageType.Korean or LanguageType.ChineseSimplified or LanguageType.Thai ? $"{language}" : null;

    [Template("Managers/LanguageManager")]
    static SceneObject LanguageManager() => new SceneObject("LanguageManager").With(new LanguageManager
    {
        ReadLanguage = Read,
        FontFor = FontFor,
    });

    /// <summary>A language is offered when every English text is translated.</summary>
    static LanguageData? Read(LanguageType language)
    {
        var english = Assets.Get<LanguageData>("Languages/English")!;
        return language == LanguageType.English ? english
            : Assets.Get<LanguageData>("Languages/" + language) is { } table && table.Misses(english).Count == 0 ? table
            : null;
    }
}
