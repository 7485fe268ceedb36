using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

/// <summary>The pages that explain names lead nowhere once a name is gone.</summary>
public partial class SignpostTests
{
    static readonly string[] Endings = [".cs", ".csv", ".txt"];

    [Fact]
    public void Every_name_on_the_page_of_words_is_still_there()
    {
        var words = Words();
        var root = Root();
        Assert.Equal("", string.Join(", ", Quoted().Matches(File.ReadAllText(Path.Combine(root, "docs/words.md")))
            .Select(static quote => quote.Groups[1].Value).Distinct().Where(name => !IsThere(name))));

        bool IsThere(string name) =>
            name.EndsWith('…') ? words.Any(word => word.StartsWith(name[..^1], StringComparison.Ordinal))
            : Word().Matches(name).All(part => words.Contains(part.Value))
                || Path.Exists(Path.Combine(root, name)) || Path.Exists(Path.Combine(root, "src/Game/Events", name));
    }

    /// <summary>All that code, tables, texts and clips say.</summary>
    static HashSet<string> Words()
    {
        HashSet<string> words = [];
        var known = words.GetAlternateLookup<ReadOnlySpan<char>>();
        foreach (var part in new[] { "src/Game", "src/Content" })
            foreach (var folder in Directory.GetDirectories(Path.Combine(Root(), part)).Where(static folder => Path.GetFileName(folder) is not ("bin" or "obj")))
                foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories).Where(static file => Endings.Contains(Path.GetExtension(file))))
                {
                    var text = File.ReadAllText(file).AsSpan();
                    foreach (var word in Word().EnumerateMatches(text)) known.Add(text.Slice(word.Index, word.Length));
                }
        return words;
    }

    static string Root([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../..");

    [GeneratedRegex("`([^`]+)`")]
    private static partial Regex Quoted();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
