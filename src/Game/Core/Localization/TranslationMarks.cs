using System.Security.Cryptography;
using System.Text;

namespace Game;

/// <summary>Beside each language: by key, the hash of the English text that its line was translated from, and that of the line.</summary>
public sealed class TranslationMarks
{
    const int Digits = 8;

    readonly SortedDictionary<string, (string English, string Line)> marks = new(StringComparer.Ordinal);

    public TranslationMarks(string text = "")
    {
        foreach (var line in text.Split('\n'))
            if (line.Trim().Split('\t') is [var key, var english, var own]) marks[key] = (english, own);
    }

    public bool Has(string key) => marks.ContainsKey(key);

    public bool IsFrom(string key, string english) => marks.GetValueOrDefault(key).English == Hash(english);

    /// <summary>A line written since its last mark is translated; one that is English still, only if it is said to be right.</summary>
    public void Mark(string key, string english, string line, bool isRight)
    {
        var isWritten = marks.TryGetValue(key, out var mark) ? mark.Line != Hash(line) : line != english;
        if (isWritten || isRight) marks[key] = (Hash(english), Hash(line));
    }

    public override string ToString() => string.Concat(marks.Select(mark => $"{mark.Key}\t{mark.Value.English}\t{mark.Value.Line}\n"));

    static string Hash(string text) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(text)))[..Digits];
}
