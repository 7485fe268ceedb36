namespace Bake;

/// <summary>Turns a folder of SVG drawings into the one file that the running game reads.</summary>
public static class Baker
{
    /// <summary>Begins the names of drawings that are nothing by themselves: others borrow their parts.</summary>
    const char OnlyLent = '_';

    public static void Run(string art, string output)
    {
        var bodies = new Bodies(Path.Combine(art, "Figures", "bodies.txt"));
        var files = Directory.GetFiles(art, "*.svg", SearchOption.AllDirectories).Where(file => !Path.GetFileName(file).StartsWith(OnlyLent)).Order(StringComparer.Ordinal);
        var sheets = Run(files, file => Cutter.Cut(new Source(art, file), bodies));
        var pages = Page.Fill(sheets);
        var pixels = Run(pages, page => page.Packed());

        // Two builds may bake at once: each writes its own file, and the last one stays.
        var draft = $"{output}.{Environment.ProcessId}";
        using (var to = new BinaryWriter(File.Create(draft))) PackFile.Write(to, pages, pixels);
        File.Move(draft, output, overwrite: true);
    }

    /// <summary>All at once, results in order; the first fault comes out as itself.</summary>
    internal static T[] Run<S, T>(IEnumerable<S> from, Func<S, T> make)
    {
        try
        {
            return [.. from.AsParallel().AsOrdered().Select(make)];
        }
        catch (AggregateException several) when (several.Flatten().InnerExceptions.OfType<BadArtException>().FirstOrDefault() is { } first)
        {
            throw first;
        }
    }
}
