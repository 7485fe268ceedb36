namespace Game;

/// <summary>The languages that the game knows of. Saves keep their numbers.</summary>
public enum LanguageType
{
    Afrikaans, Arabic, Basque, Belarusian, Bulgarian, Catalan, Chinese, Czech, Danish, Dutch, English, Estonian, Faroese,
    Finnish, French, German, Greek, Hebrew, Hungarian, Icelandic, Indonesian, Italian, Japanese, Korean, Latvian, Lithuanian,
    Norwegian, Polish, Portuguese, Romanian, Russian, SerboCroatian, Slovak, Slovenian, Spanish, Swedish, Thai, Turkish,
    Ukrainian, Vietnamese, ChineseSimplified, ChineseTraditional, Unknown, Malaysia,
}

/// <summary>What a language is drawn with: a font of the system, or one that comes with the game.</summary>
public enum TypeFont { None, Dynamic, Bitmap }
