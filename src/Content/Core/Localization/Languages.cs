namespace Content;

static class Languages
{
    /// <summary>A language is offered when every English text is translated.</summary>
    [Template("Managers/LanguageManager")]
    static SceneObject LanguageManager()
    {
        var english = Assets.Get<LanguageData>("Languages/English")!;
        var others = Assets.All<LanguageData>("Languages").Where(table => table != english);
        LanguageData[] complete = [english, .. others.Where(table => table.Misses(english).Count == 0)];
        return new SceneObject("LanguageManager").With(new LanguageManager
        {
            languageData = [.. complete],
            LanguageSupported = [.. complete.Select(table => table.language)],
        });
    }
}
