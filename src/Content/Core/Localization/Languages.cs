namespace Content;

static class Languages
{
    /// <summary>A language is offered when its file has every text that the English one has.</summary>
    [Template("Managers/LanguageManager")]
    static SceneObject LanguageManager()
    {
        var english = Assets.Get<LanguageData>("Languages/English")!;
        LanguageData[] complete = [.. Assets.All<LanguageData>("Languages").Where(table => table.Misses(english).Count == 0)];
        return new SceneObject("LanguageManager").With(new LanguageManager
        {
            languageData = [english, .. complete.Except([english])],
            LanguageSupported = [.. complete.Select(table => table.language)],
        });
    }
}
