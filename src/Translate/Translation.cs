namespace Translate;

public static class Translation
{
    /// <summary>Answers with what is still to be translated: the key, a tab and the English text.</summary>
    public static List<string> Mark(string folder, string language, params IReadOnlyCollection<string> right)
    {
        var library = new LanguageLibrary(folder);
        var (english, own) = (library.Read("Languages/English"), library.Read("Languages/" + language));
        own.Marks ??= new();
        foreach (var (key, text) in english.currentLanguageStrings)
            if (own.currentLanguageStrings.TryGetValue(key, out var line)) own.Marks.Mark(key, text, line, right.Contains(key));
        File.WriteAllText(Path.Combine(folder, language + ".txt"), own.Marks.ToString());
        return [.. own.Misses(english).Concat(own.Stale(english)).Select(key => $"{key}\t{english.currentLanguageStrings[key].Replace("\n", "\\n")}")];
    }

    /// <summary>Every line that keeps a release waiting. Until it is translated, players read it in English, or as it was.</summary>
    public static IEnumerable<string> Open(string folder)
    {
        var library = new LanguageLibrary(folder);
        var languages = library.Paths.Select(library.Read).ToList();
        var english = languages.Single(language => language.language == LanguageType.English);
        return
            from language in languages
            where language != english
            from fault in language.Misses(english).Select(key => $"{key} isn't translated")
                .Concat(language.Stale(english).Select(key => $"{key} was translated from an older text"))
            select $"{language.language}: {fault}";
    }
}
