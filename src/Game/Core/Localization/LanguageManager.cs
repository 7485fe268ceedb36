namespace Game;

/// <summary>Chooses the game's language and keeps the texts of all.</summary>
public sealed class LanguageManager : SingletonMonoDontDestroy<LanguageManager>
{
    public const string KeySelectedLanguage = "SelectedLanguage", KeyIsSelectedLanguage = "IsSelectedLanguage";

    /// <summary>What the current language is drawn with.</summary>
    public TypeFont typeFont;
    public LanguageType selectedLanguage = LanguageType.English;

    /// <summary>What players may choose.</summary>
    public List<LanguageType> LanguageSupported =
    [
        LanguageType.Vietnamese, LanguageType.English, LanguageType.French, LanguageType.German, LanguageType.Italian,
        LanguageType.Indonesian,
        LanguageType.Malaysia, LanguageType.Portuguese, LanguageType.Polish, LanguageType.Korean, LanguageType.Russian,
        LanguageType.ChineseSimplified, LanguageType.Thai, LanguageType.Japanese, LanguageType.Spanish, LanguageType.Turkish,
    ];

    /// <summary>Those whose letters the game's own fonts lack.</summary>
    public List<LanguageType> LanguageDynamicFont =
        [LanguageType.Korean, LanguageType.ChineseSimplified, LanguageType.Thai, LanguageType.Japanese];

    /// <summary>Those whose lines end between phrases, and not between any two letters.</summary>
    public List<LanguageType> LanguageByPhrases = [LanguageType.Japanese];

    /// <summary>Names the font for such a language.</summary>
    public Func<LanguageType, string?>? FontFor;

    /// <summary>The languages read so far; others follow when somebody asks for them.</summary>
    public List<LanguageData> languageData = [];

    /// <summary>Answers with nothing when a language can't be offered.</summary>
    public Func<LanguageType, LanguageData?>? ReadLanguage;

    /// <summary>The player's last choice; at first the language of his machine.</summary>
    public void InitLanguage()
    {
        if (!IsSelectedLanguage && CheckSupport(SystemLanguage.Now)) Keep(SystemLanguage.Now);
        LoadSelectedLanguage();
        Apply(selectedLanguage);
    }

    public bool IsSelectedLanguage => Preferences.Whole(KeyIsSelectedLanguage) == UtilityGame.TRUE;

    /// <summary>English stands in for a language that the game lacks. That is no choice: it isn't kept.</summary>
    public void LoadSelectedLanguage()
    {
        var chosen = (LanguageType)Preferences.Whole(KeySelectedLanguage);
        selectedLanguage = CheckSupport(chosen) ? chosen : LanguageType.English;
    }

    public bool CheckSupport(LanguageType language)
    {
        if (LanguageSupported.Contains(language) && ReadLanguage != null && TableOf(language) == null) LanguageSupported.Remove(language);
        return LanguageSupported.Contains(language);
    }

    /// <summary>Applies and keeps a language; every label follows at once.</summary>
    public void SetLanguage(LanguageType language)
    {
        Apply(language);
        Keep(language);
    }

    static void Keep(LanguageType language)
    {
        Preferences.Set(KeySelectedLanguage, (int)language);
        Preferences.Set(KeyIsSelectedLanguage, UtilityGame.TRUE);
    }

    void Apply(LanguageType language)
    {
        typeFont = LanguageDynamicFont.Contains(language) ? TypeFont.Dynamic : TypeFont.Bitmap;
        Fonts.Foreign = FontFor?.Invoke(language) ?? "";
        Fonts.ByPhrases = LanguageByPhrases.Contains(language);
        Localize.SetCurrentLanguage(language);
        selectedLanguage = language;
    }

    /// <summary>English for a language without a table.</summary>
    public IReadOnlyDictionary<string, string>? GetLanguage(LanguageType language) =>
        (TableOf(language) ?? TableOf(LanguageType.English))?.currentLanguageStrings;

    LanguageData? TableOf(LanguageType language)
    {
        if (languageData.Find(table => table.language == language) is { } known) return known;
        if (ReadLanguage?.Invoke(language) is not { } read) return null;
        languageData.Add(read);
        return read;
    }
}
