using System.IO.Compression;

namespace Bake;

/// One image with the pieces of several sheets of a folder, so that neighbours are drawn in one go.
sealed class Page(string name)
{
    const int Side = 2048;
    /// Clear pixels between pieces, against bleeding.
    const int Gap = 2;

    public string Name => name;
    public int Width { get; private set; }
    public int Height { get; private set; }
    public List<Sheet> Sheets { get; } = [];

    /// Every sheet lies on one page as a whole.
    public static List<Page> Fill(IEnumerable<Sheet> sheets)
    {
        var pages = new List<Page>();
        foreach (var folder in sheets.GroupBy(s => s.Alone ? s.Path : s.Folder))
        {
            var count = 0;
            var page = new Page(folder.Key);
            pages.Add(page);
            foreach (var sheet in folder)
            {
                page.Sheets.Add(sheet);
                if (page.Arrange(Side) || page.Sheets.Count == 1) continue;
                page.Sheets.Remove(sheet);
                page.Arrange(Side);
                pages.Add(page = new(folder.Key + ++count));
                page.Sheets.Add(sheet);
                page.Arrange(Side);
            }
        }
        return pages;
    }

    /// Lays the pieces out in rows, tallest first. False when they need more than the height.
    bool Arrange(int height)
    {
        var gap = Sheets[0].Alone ? 0 : Gap;
        var pieces = Sheets.SelectMany(s => s.Pieces).OrderByDescending(p => p.Pixels.Height).ToList();
        var limit = Math.Max(Side, pieces.Max(p => p.Pixels.Width) + 2 * gap);
        int x = gap, y = gap, row = 0;
        Width = 0;
        foreach (var piece in pieces)
        {
            if (x + piece.Pixels.Width + gap > limit) (x, y, row) = (gap, y + row + gap, 0);
            piece.Place = new(x, y);
            x += piece.Pixels.Width + gap;
            row = Math.Max(row, piece.Pixels.Height);
            Width = Math.Max(Width, x);
        }
        Height = y + row + gap;
        return Height <= height;
    }

    /// The pixels, deflated.
    public byte[] Packed()
    {
        var all = new byte[Width * Height * 4];
        foreach (var piece in Sheets.SelectMany(s => s.Pieces))
            for (var y = 0; y < piece.Pixels.Height; y++)
                piece.Pixels.GetPixelSpan().Slice(y * piece.Pixels.RowBytes, piece.Pixels.Width * 4)
                    .CopyTo(all.AsSpan(((piece.Place.Y + y) * Width + piece.Place.X) * 4));
        var packed = new MemoryStream();
        using (var deflate = new DeflateStream(packed, CompressionLevel.Optimal)) deflate.Write(all);
        return packed.ToArray();
    }
}
