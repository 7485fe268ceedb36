using System.Text;

namespace Game;

/// All texts of one language, by key.
[Asset]
public sealed class LanguageData
{
    /// A Japanese line may break before every character but these.
    const string JapanKey = "ヽヾーァィゥェォッャュョヮヵヶぁぃぅぇぉっゃゅょゎゕゖㇰㇱㇲㇳㇴㇵㇶㇷㇸㇹㇺㇻㇼㇽㇾㇿ々〻。・、}:.?!,;])";
    const char FirstJapanese = '\u3000', MayBreak = '\u200b';

    public LanguageType language;
    public readonly Dictionary<string, string> currentLanguageStrings = [];

    /// Reads lines of a key, a tab or "=", and its text, in which "\n" breaks the line. Other lines are remarks.
    public void SetData(TextAsset? file)
    {
        if (file == null) return;
        currentLanguageStrings.Clear();
        foreach (var line in file.Text.Split('\n'))
        {
            var end = line.AsSpan().IndexOfAny('\t', '=');
            if (end < 0 || line[..end].Trim() is not { Length: > 0 } key) continue;
            if (!currentLanguageStrings.TryAdd(key, Breakable(line[(end + 1)..].Trim().Replace("\\n", "\n"))))
                Log.Error($"Error Key: {key} {currentLanguageStrings[key]} {language}");
        }
    }

    /// The keys that only the other language has.
    public List<string> Misses(LanguageData other) => [.. other.currentLanguageStrings.Keys.Where(key => !currentLanguageStrings.ContainsKey(key))];

    string Breakable(string text)
    {
        if (language != LanguageType.Japanese) return text;
        var broken = new StringBuilder();
        foreach (var letter in text)
        {
            if (letter >= FirstJapanese && !JapanKey.Contains(letter)) broken.Append(MayBreak);
            broken.Append(letter);
        }
        return broken.ToString();
    }
}
