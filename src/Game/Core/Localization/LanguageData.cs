using System.Text;

namespace Game;

/// <summary>All texts of one language, by key.</summary>
[Asset]
public sealed class LanguageData
{
    /// <summary>No Japanese line begins with these.</summary>
    const string JapanKey = "ヽヾーァィゥェォッャュョヮヵヶぁぃぅぇぉっゃゅょゎゕゖㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇺㇻㇼㇽㇾㇿ々〻。・、}:.?!,;])";

    /// <summary>Nor does a Chinese line begin with these.</summary>
    const string ChineseClosing = "，！？：；）】》〉」』";

    const char FirstOfEast = '\u3000', FirstKanji = '\u4e00', MayBreak = '\u200b';

    /// <summary>A Japanese line breaks between phrases, and anywhere in those that are longer.</summary>
    const int LongestPhrase = 8;

    public LanguageType language;
    public readonly Dictionary<string, string> currentLanguageStrings = [];

    /// <summary>Reads lines of a key, a tab or "=", and its text, in which "\n" breaks the line. Other lines are remarks.</summary>
    public void SetData(TextAsset? file)
    {
        if (file == null) return;
        currentLanguageStrings.Clear();
        foreach (var line in file.Text.Split('\n'))
        {
            var end = line.AsSpan().IndexOfAny('\t', '=');
            if (end < 0 && line is [>= 'a' and <= 'z' or >= '0' and <= '9', ..])
                throw new FormatException($"{file.Name}: there must be a tab behind the key in \"{line.Trim()}\". A remark begins with \"#\".");
            if (end < 0 || line[..end].Trim() is not { Length: > 0 } key) continue;
            if (!currentLanguageStrings.TryAdd(key, Breakable(line[(end + 1)..].Trim().Replace("\\n", "\n"))))
                Log.Error($"Error Key: {key} {currentLanguageStrings[key]} {language}");
        }
    }

    /// <summary>What each line was translated from. Nothing for the language that the game is written in.</summary>
    public TranslationMarks? Marks;

    /// <summary>The keys that nobody has translated yet; a copied line is no translation.</summary>
    public List<string> Misses(LanguageData english) =>
        [.. english.currentLanguageStrings.Keys.Where(key => !currentLanguageStrings.ContainsKey(key) || Marks?.Has(key) != true)];

    /// <summary>The keys whose English text has changed since.</summary>
    public List<string> Stale(LanguageData english) =>
        [
            .. from entry in english.currentLanguageStrings
               where Marks?.Has(entry.Key) == true && !Marks.IsFrom(entry.Key, entry.Value)
               select entry.Key,
        ];

    public void FillFrom(LanguageData other)
    {
        foreach (var (key, text) in other.currentLanguageStrings) currentLanguageStrings.TryAdd(key, text);
    }

    string Breakable(string text)
    {
        var together = language switch
        {
            LanguageType.Japanese => JapanKey,
            LanguageType.Chinese or LanguageType.ChineseSimplified or LanguageType.ChineseTraditional => JapanKey + ChineseClosing,
            _ => null,
        };
        if (together == null) return text;
        var broken = new StringBuilder();
        // A rare letter is two characters.
        Rune[] letters = [.. text.EnumerateRunes()];
        for (var (at, phrase) = (0, 0); at < letters.Length; at++, phrase++)
        {
            var letter = letters[at].ToString();
            var begins = language == LanguageType.Japanese && BeginsPhrase(letters, at);
            if (begins) phrase = 0;
            var mayWithin = language != LanguageType.Japanese || at == 0 || phrase > LongestPhrase;
            if ((begins || mayWithin && letters[at].Value >= FirstOfEast) && !together.Contains(letter)) broken.Append(MayBreak);
            broken.Append(letter);
        }
        return broken.ToString();
    }

    /// <summary>A Japanese phrase ends with hiragana or a sign, and the next one begins with other letters or a polite one.</summary>
    static bool BeginsPhrase(ReadOnlySpan<Rune> letters, int at)
    {
        if (at == 0) return false;
        var (last, next) = (letters[at - 1].Value, letters[at].Value);
        if (last is '、' or '。' or '！' or '？') return true;
        return (last is '」' || IsHiragana(last)) && !IsPolite(letters, at - 1)
            && (IsPolite(letters, at) || next is '{' or >= '0' and <= '9' || next >= FirstOfEast && !IsHiragana(next));
    }

    /// <summary>The first letter of お宝 and ご用.</summary>
    static bool IsPolite(ReadOnlySpan<Rune> letters, int at) =>
        letters[at].Value is 'お' or 'ご' && at + 1 < letters.Length && letters[at + 1].Value >= FirstKanji;

    static bool IsHiragana(int letter) => letter is >= 'ぁ' and <= 'ゖ';
}
