/// <summary>Every language says all that the game says now: one that lacks a line is no longer offered to its players.</summary>
class Translations : ContentRule
{
    public override IEnumerable<string> Breaches() => Breaches(GameContent.Sources.OfType<LanguageLibrary>().Single());

    public static IEnumerable<string> Breaches(LanguageLibrary library)
    {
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
