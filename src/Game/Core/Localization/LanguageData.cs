using System.Text;

namespace Game;

/// <summary>All texts of one language, by key.</summary>
[Asset]
public sealed class LanguageData
{
    /// <summary>A Japanese line may break before every letter but these.</summary>
    const string JapanKey = "ヽヾーァィゥェォッャュョヮヵヶぁぃぅぇぉっゃゅょゎゕゖㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇺㇻㇼㇽㇾㇿ々〻。・、}:.?!,;])";

    /// <summary>Nor does a Chinese line begin with these.</summary>
    const string ChineseClosing = "，！？：；）】》〉」』";

    const char FirstOfEast = '\u3000', MayBreak = '\u200b';

    public LanguageType language;
    public readonly Dictionary<string, string> currentLanguageStrings = [];

    /// <summary>Where a line was skipped, and why.</summary>
    public readonly List<string> Skipped = [];

    /// <summary>Reads lines of a key, a tab or "=", and its text, in which "\n" breaks the line. Other lines are remarks.</summary>
    public void SetData(params IEnumerable<TextAsset> files)
    {
        currentLanguageStrings.Clear();
        foreach (var file in files)
            foreach (var (number, line) in file.Text.Split('\n').Index()) Read(line, file.Name, number + 1);
    }

    void Read(string line, string file, int number)
    {
        var end = line.AsSpan().IndexOfAny('\t', '=');
        if (end < 0 && line is [>= 'a' and <= 'z' or >= '0' and <= '9', ..])
        {
            Skipped.Add($"{file}, line {number}: there must be a tab behind the key in \"{line.Trim()}\". A remark begins with \"#\".");
            Log.Error(Skipped[^1]);
        }
        if (end < 0 || line[..end].Trim() is not { Length: > 0 } key) return;
        if (!currentLanguageStrings.TryAdd(key, Breakable(line[(end + 1)..].Trim().Replace("\\n", "\n"))))
            Log.Error($"Error Key: {key} {currentLanguageStrings[key]} {language}");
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
        foreach (var letter in text.EnumerateRunes())
        {
            if (letter.Value >= FirstOfEast && !together.Contains(letter.ToString())) broken.Append(MayBreak);
            broken.Append(letter.ToString());
        }
        return broken.ToString();
    }
}
