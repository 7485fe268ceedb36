using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

/// <summary>Pages that explain names mislead once a name is gone.</summary>
public partial class SignpostTests
{
    static readonly string[] Pages = ["docs/words.md", "docs/battle.md", "docs/saves.md", "docs/server.md", "src/Game/README.md"];
    static readonly string[] Endings = [".cs", ".csv", ".txt"];

    [Fact]
    public void Every_name_on_these_pages_is_still_there()
    {
        var words = Words();
        Assert.Equal("", string.Join('\n',
            from page in Pages
            from name in Quoted().Matches(File.ReadAllText(Path.Combine(Root(), page))).Select(static quote => quote.Groups[1].Value).Distinct()
            where !IsThere(name)
            select $"{page}: {name}"));

        bool IsThere(string name) =>
            name.EndsWith('…') ? words.Any(word => word.StartsWith(name[..^1], StringComparison.Ordinal))
            : Word().Matches(name).All(part => words.Contains(part.Value)) || Path.Exists(Path.Combine(Root(), name));
    }

    /// <summary>All that code, tables, texts and clips say, and how their files are called.</summary>
    static HashSet<string> Words()
    {
        HashSet<string> words = [];
        var known = words.GetAlternateLookup<ReadOnlySpan<char>>();
        foreach (var part in new[] { "src/Engine", "src/Game", "src/Content", "src/LocalServer", "tests/Tests" })
            foreach (var file in Files(new(Path.Combine(Root(), part))))
            {
                Add(file.FullName);
                Add(File.ReadAllText(file.FullName));
            }
        return words;

        void Add(ReadOnlySpan<char> text)
        {
            foreach (var word in Word().EnumerateMatches(text)) known.Add(text.Slice(word.Index, word.Length));
        }
    }

    static IEnumerable<FileInfo> Files(DirectoryInfo folder) =>
        folder.EnumerateFiles().Where(static file => Endings.Contains(file.Extension) && file.Name != nameof(SignpostTests) + ".cs")
            .Concat(folder.EnumerateDirectories().Where(static inner => inner.Name is not ("bin" or "obj")).SelectMany(Files));

    static string Root([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../..");

    /// <summary>Commands have spaces.</summary>
    [GeneratedRegex(@"`([^`\s]+)`")]
    private static partial Regex Quoted();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
