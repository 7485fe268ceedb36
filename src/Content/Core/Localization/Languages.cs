namespace Content;

static class Languages
{
    /// <summary>These have letters that the game's usual fonts lack: `Letters` has a font for each.</summary>
    static string? FontFor(LanguageType language) =>
        language is LanguageType.Japanese or LanguageType.Korean or LanguageType.ChineseSimplified or LanguageType.Thai ? $"{language}" : null;

    [Template("Managers/LanguageManager")]
    static SceneObject LanguageManager() => new SceneObject("LanguageManager").With(new LanguageManager
    {
        ReadLanguage = static language => Assets.Get<LanguageData>("Languages/" + language),
        FontFor = FontFor,
    });
}
