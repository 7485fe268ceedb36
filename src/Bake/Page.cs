using System.IO.Compression;

namespace Bake;

/// <summary>One image with the pieces of several sheets of a folder, so that neighbours are drawn in one go.</summary>
sealed class Page
{
    /// <summary>Small pages: a battle with six kinds of monsters needn't hold all the others in memory.</summary>
    const int Side = 1024;
    /// <summary>Clear pixels between pieces, against bleeding. Small screens open four as one: pieces begin at whole ones.</summary>
    const int Gap = 4;

    /// <summary>Of 0 to 11. The last saves another sixth, and takes minutes.</summary>
    const int Effort = 9;

    /// <summary>The game unpacks the strips of a page side by side.</summary>
    public const int StripRows = 256;

    public int Width { get; private set; }
    public int Height { get; private set; }
    public List<Sheet> Sheets { get; }

    Page(Sheet first)
    {
        Sheets = [first];
        Arrange();
    }

    /// <summary>Every sheet lies on one page as a whole.</summary>
    public static List<Page> Fill(IEnumerable<Sheet> sheets)
    {
        var pages = new List<Page>();
        foreach (var folder in sheets.GroupBy(s => s.Alone ? s.Path : s.Folder))
        {
            Page? page = null;
            foreach (var sheet in folder)
                if (page?.TryAdd(sheet) != true) pages.Add(page = new(sheet));
        }
        return pages;
    }

    bool TryAdd(Sheet sheet)
    {
        Sheets.Add(sheet);
        Arrange();
        if (Height <= Side) return true;
        Sheets.Remove(sheet);
        Arrange();
        return false;
    }

    /// <summary>Lays the pieces out in rows, tallest first.</summary>
    void Arrange()
    {
        var gap = Sheets[0].Alone ? 0 : Gap;
        var pieces = Sheets.SelectMany(s => s.Pieces).OrderByDescending(p => p.Pixels.Height).ToList();
        var limit = Math.Max(Side, pieces.Max(p => p.Pixels.Width) + 2 * gap);
        int x = gap, y = gap, row = 0;
        Width = 0;
        foreach (var piece in pieces)
        {
            if (x + piece.Pixels.Width + gap > limit) (x, y, row) = (gap, Whole(y + row) + gap, 0);
            piece.Place = new(x, y);
            Width = Math.Max(Width, x + piece.Pixels.Width + gap);
            x += Whole(piece.Pixels.Width) + gap;
            row = Math.Max(row, piece.Pixels.Height);
        }
        Height = y + row + gap;
    }

    static int Whole(int length) => (length + Gap - 1) / Gap * Gap;

    /// <summary>The pixels, packed in strips.</summary>
    public byte[][] Packed()
    {
        var all = new byte[Width * Height * 4];
        foreach (var piece in Sheets.SelectMany(s => s.Pieces))
            for (var y = 0; y < piece.Pixels.Height; y++)
                piece.Pixels.GetPixelSpan().Slice(y * piece.Pixels.RowBytes, piece.Pixels.Width * 4)
                    .CopyTo(all.AsSpan(((piece.Place.Y + y) * Width + piece.Place.X) * 4));
        return [.. all.Chunk(StripRows * Width * 4).Select(Pack)];
    }

    static byte[] Pack(byte[] strip)
    {
        var packed = new MemoryStream();
        using (var brotli = new BrotliStream(packed, new BrotliCompressionOptions { Quality = Effort })) brotli.Write(strip);
        return packed.ToArray();
    }
}
