/*
 * Fails when a Markdown page quotes, between backticks, a name that the repository no longer has.
 * The files below the root are listed once, and two sets are made from that list: places for
 * paths, and words for names in code. IsThere looks each quoted name up in the set that suits its
 * form, and what isn't found is reported with its page.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

/// <summary>Pages that explain names mislead once a name is gone.</summary>
public partial class SignpostTests
{
    /// <summary>What the program writes while it runs.</summary>
    static readonly string[] Written = ["log.txt", "log.previous.txt", "controls.txt", "account/", "artifacts/looks", "artifacts/listen"];
    /// <summary>
    /// Pages (.md) are missing here on purpose: otherwise a name would be known because a page
    /// mentions it.
    /// </summary>
    static readonly string[] Endings = [".cs", ".csv", ".txt", ".yml"];

    [Fact]
    public void Every_name_on_our_pages_is_still_there()
    {
        // Slashes are made the same on all systems, since pages and both sets use "/".
        var files = Files(new(Root())).Select(static file => Path.GetRelativePath(Root(), file.FullName).Replace('\\', '/')).ToList();
        var places = Places(files);
        var words = Words(files);
        var gone =
            from page in files
            where page.EndsWith(".md", StringComparison.Ordinal)
            from name in Quoted().Matches(File.ReadAllText(Path.Combine(Root(), page))).Select(static quote => quote.Groups[1].Value).Distinct()
            where !IsThere(name)
            select $"{page}: {name}";
        Assert.True(!gone.Any(), string.Join('\n', gone));

        // && binds before ||. What looks like a path must be a place or be in Written. With "…" at
        // its end, any beginning fits. Otherwise each word counts alone: `Config.Instance` needs
        // both "Config" and "Instance".
        bool IsThere(string name) =>
            places.Contains(name.Replace("../", "").Trim('/')) || Written.Contains(name) || !IsPlace().IsMatch(name) && (name.EndsWith('…')
                ? (name.Contains('/') ? places : words).Any(known => known.StartsWith(name[..^1], StringComparison.Ordinal))
                : Word().Matches(name).All(part => words.Contains(part.Value)));
    }

    /// <summary>Files, with and without their endings, and folders: from any folder above them on.</summary>
    static HashSet<string> Places(IEnumerable<string> files)
    {
        HashSet<string> places = [];
        foreach (var file in files)
        {
            Add(Path.ChangeExtension(file, null));
            for (var place = file; place != ""; place = Path.GetDirectoryName(place)!.Replace('\\', '/')) Add(place);
        }
        return places;

        // "tests/Tests" also adds "Tests". A place already known ends the loop, because its
        // shorter forms came in with it.
        void Add(string place)
        {
            while (places.Add(place) && place.IndexOf('/') is >= 0 and var slash) place = place[(slash + 1)..];
        }
    }

    /// <summary>All that code, tables, texts and clips say, and how their files are called.</summary>
    static HashSet<string> Words(IEnumerable<string> files)
    {
        HashSet<string> words = [];
        // Looks words up as spans, so that a string is made only for a new one.
        var known = words.GetAlternateLookup<ReadOnlySpan<char>>();
        foreach (var file in files)
            if (Endings.Contains(Path.GetExtension(file)) && !file.EndsWith(nameof(SignpostTests) + ".cs", StringComparison.Ordinal))
            {
                Add(file);
                Add(File.ReadAllText(Path.Combine(Root(), file)));
            }
        return words;

        void Add(ReadOnlySpan<char> text)
        {
            foreach (var word in Word().EnumerateMatches(text)) known.Add(text.Slice(word.Index, word.Length));
        }
    }

    static IEnumerable<FileInfo> Files(DirectoryInfo folder) =>
        folder.EnumerateFiles().Concat(folder.EnumerateDirectories().Where(static inner => inner.Name is not ("bin" or "obj" or ".git" or "artifacts")).SelectMany(Files));

    /// <summary>
    /// The compiler fills in the path of this file, and two folders up is the root. If the file
    /// moves to another depth, "../.." must change with it.
    /// </summary>
    static string Root([CallerFilePath] string here = "") => Path.GetFullPath(Path.Combine(Path.GetDirectoryName(here)!, "../.."));

    /// <summary>Commands have spaces. Colours, and folders of Windows, aren't ours.</summary>
    [GeneratedRegex(@"`([^`\s#%][^`\s]*)`")]
    private static partial Regex Quoted();

    [GeneratedRegex(@"^[\w./-]+(/[\w./-]*|\.(cs|csv|svg|txt|md|py))$")]
    private static partial Regex IsPlace();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();
}
