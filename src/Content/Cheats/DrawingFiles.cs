using System.Text.RegularExpressions;

namespace Content;

/// <summary>The SVG files of the drawings. A change leaves everything else in a file as it was.</summary>
public sealed partial class DrawingFiles(string folder)
{
    const string End = "</svg>";
    static readonly string[] Folders = ["Icons", "Ui"];

    /// <summary>The files that this program was built from, if they can still be found.</summary>
    public static DrawingFiles? OfThisBuild()
    {
        for (var above = new DirectoryInfo(AppContext.BaseDirectory); above != null; above = above.Parent)
        {
            var art = Path.Combine(above.FullName, "src", "Content", "Art");
            if (Directory.Exists(art)) return new(art);
        }
        return null;
    }

    /// <summary>The file in which a piece of the interface is drawn, such as "Ui/kit".</summary>
    public string? DrawingOf(string piece) =>
        (from inside in Folders
         from file in Directory.EnumerateFiles(Path.Combine(folder, inside), "*.svg")
         select $"{inside}/{Path.GetFileNameWithoutExtension(file)}").FirstOrDefault(drawing => Head(Read(drawing), piece) != "");

    public bool Has(string drawing) => File.Exists(PathOf(drawing));

    /// <summary>Moves a piece to another file. Returns what it uses that the other file lacks; then nothing has changed.</summary>
    public string[] Move(string piece, string from, string to)
    {
        if (from == to) return [];
        var (source, target) = (Read(from), Read(to));
        var place = Find(source, piece);
        var drawn = source[place];
        string[] lacking =
        [
            .. Borrowed().Matches(drawn).Select(id => id.Groups[1].Value).Distinct().Where(id => !(target + drawn).Contains($"id=\"{id}\"")),
        ];
        if (lacking.Length > 0) return lacking;
        // Written there before it is removed here, so that it is never lost.
        Write(to, target.Insert(target.LastIndexOf(End, StringComparison.Ordinal), drawn + "\n"));
        Write(from, source[..place.Start] + source[place.End..].TrimStart('\n'));
        return [];
    }

    /// <summary>Copies the border, so that the piece stretches like the model.</summary>
    public void CopyBorder(string model, string itsFile, string piece, string file)
    {
        var border = Border().Match(Head(Read(itsFile), model)).Value;
        var text = Read(file);
        var head = Head(text, piece);
        Write(file, text.Replace(head, Border().Replace(head, "").TrimEnd('>') + border + ">"));
    }

    static string Head(string text, string piece) => Regex.Match(text, $"""<g\b[^>]*\bid="{piece}"[^>]*>""").Value;

    static Range Find(string text, string piece)
    {
        var (start, depth) = (text.IndexOf(Head(text, piece), StringComparison.Ordinal), 0);
        var tag = Group().Match(text, start);
        for (; tag.Success; tag = tag.NextMatch())
        {
            if (!tag.Value.EndsWith("/>")) depth += tag.Value.StartsWith("</") ? -1 : 1;
            if (depth == 0) break;
        }
        return start..(tag.Index + tag.Length);
    }

    string PathOf(string drawing) => Path.Combine(folder, drawing + ".svg");
    string Read(string drawing) => File.ReadAllText(PathOf(drawing));
    void Write(string drawing, string text) => File.WriteAllText(PathOf(drawing), text);

    [GeneratedRegex("""(?:href="|url\()#([^")]+)""")]
    private static partial Regex Borrowed();

    [GeneratedRegex(@" data-slice=""[^""]*""")]
    private static partial Regex Border();

    [GeneratedRegex(@"</?g\b[^>]*>")]
    private static partial Regex Group();
}
