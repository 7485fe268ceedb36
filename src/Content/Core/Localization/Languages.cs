namespace Content;

static class Languages
{
    static string? FontFor(LanguageType language) => language switch
    {
        LanguageType.Japanese => "NotoSansJP-Bold",
        LanguageType.Korean => "NotoSansKR-Bold",
        LanguageType.ChineseSimplified => "NotoSansHans-Bold",
        LanguageType.Thai => "NotoSansThai_800ExtraBold",
        _ => null,
    };

    [Template("Managers/LanguageManager")]
    static SceneObject LanguageManager() => new SceneObject("LanguageManager").With(new LanguageManager
    {
        ReadLanguage = Read,
        FontFor = FontFor,
    });

    /// <summary>A language is offered when every English text is translated, and can be written on this machine.</summary>
    static LanguageData? Read(LanguageType language)
    {
        var english = Assets.Get<LanguageData>("Languages/English")!;
        return language == LanguageType.English ? english
            : Assets.Get<LanguageData>("Languages/" + language) is { } table && table.Misses(english).Count == 0 && CanWrite(table) ? table
            : null;
    }

    /// <summary>Some of its texts tell enough: a font has all letters of a language, or none.</summary>
    static bool CanWrite(LanguageData table) =>
        FontFor(table.language) == null || table.currentLanguageStrings.Values.Take(20).All(Fonts.CanWrite);
}
