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
}
