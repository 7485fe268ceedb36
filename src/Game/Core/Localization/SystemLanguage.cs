/*
 * Turns the host's language code into a LanguageType by its position in a list, so the codes must
 * keep that enum's order.
 */
namespace Game;

/// <summary>The language of the player's machine.</summary>
static class SystemLanguage
{
    /// <summary>By number of the language type.</summary>
    static readonly string[] Codes =
        ("af ar eu be bg ca - cs da nl en et fo fi fr de el he hu is id it ja ko " +
         "lv lt no pl pt ro ru sh sk sl es sv th tr uk vi zh").Split(' ');

    /// <summary>
    /// Region decides first: "zh" with "TW" is ChineseTraditional, any other "zh" falls through to
    /// index 40, ChineseSimplified.
    /// </summary>
    public static LanguageType Now => Application.Current.Host switch
    {
        { Language: "zh", Region: "TW" or "HK" or "MO" } => LanguageType.ChineseTraditional,
        { Language: "nb" or "nn" } => LanguageType.Norwegian,
        { Language: "sr" or "hr" or "bs" } => LanguageType.SerboCroatian,
        var host => Array.IndexOf(Codes, host.Language) is >= 0 and var number ? (LanguageType)number : LanguageType.Unknown,
    };
}
