using System.IO.Compression;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An image in the picture file: plain pixels, which load several times faster than PNG. They are packed in strips of so many
/// rows, so that all cores unpack them together.
/// </summary>
sealed class Page(ArtLibrary library, string file, int width, int height, int rows, long[] strips)
{
    /// <summary>So many scenes without it, and it is let go.</summary>
    const int Patience = 2;

    /// <summary>Pixels for one unit of the drawings.</summary>
    public float Density { get; set; }

    int Coarseness => Density >= 2 * library.Density ? 2 : 1;

    readonly Lock unpacking = new();
    Task? coming;
    volatile Image? image;
    bool seen;
    int unseen;

    /// <summary>Unpacked by whoever asks first. A game that a player watches doesn't wait for it.</summary>
    public Image Image
    {
        get
        {
            if (!seen) seen = true;
            if (IsReady) return image!;
            if (!Application.IsRunning || !Application.Current.Hurries) return Unpack();
            if (coming is not { IsCompleted: false }) coming = Task.Run(Unpack);
            return image ?? Image.Coming;
        }
    }

    bool IsReady => image?.Coarseness == Coarseness;

    /// <summary>A scene ends. Answers with the image if it is let go; whoever still holds it may go on using it.</summary>
    public Image? Age()
    {
        unseen = seen ? 0 : unseen + 1;
        seen = false;
        if (unseen < Patience) return null;
        var old = image;
        image = null;
        return old;
    }

    Image Unpack()
    {
        lock (unpacking) return IsReady ? image! : image = Decode(Coarseness);
    }

    Image Decode(int coarseness)
    {
        var format = new SKImageInfo((width + coarseness - 1) / coarseness, (height + coarseness - 1) / coarseness, SKColorType.Bgra8888, SKAlphaType.Premul);
        var pixels = new Slab<byte>(format.BytesSize);
        Parallel.For(0, strips.Length, strip =>
        {
            using var packed = File.OpenRead(file);
            packed.Position = strips[strip];
            using var plain = new BrotliStream(packed, CompressionMode.Decompress);
            var (first, last) = (strip * rows, Math.Min(strip * rows + rows, height));
            if (coarseness == 1) plain.ReadExactly(pixels.Span[(first * format.RowBytes)..(last * format.RowBytes)]);
            else Halve(plain, first, last, pixels.Span, format.RowBytes);
        });
        return new(SKImage.FromPixels(new SKPixmap(format, pixels.Address), (_, _) => pixels.Dispose()), coarseness);
    }

    /// <summary>Each pixel becomes the middle of four. Backdrops go on beyond their edges with their outermost rows: these stay as they are.</summary>
    void Halve(Stream from, int first, int last, Span<byte> to, int rowBytes)
    {
        var two = new byte[width * 8];
        Span<byte> upper = two.AsSpan(0, width * 4), lower = two.AsSpan(width * 4);
        for (var y = first; y < last; y += 2)
        {
            from.ReadExactly(upper);
            if (y + 1 < height) from.ReadExactly(lower);
            if (y == 0 || y + 1 == height) upper.CopyTo(lower);
            else if (y + 2 == height) lower.CopyTo(upper);
            var row = to.Slice(y / 2 * rowBytes, rowBytes);
            for (var i = 0; i < row.Length; i++)
            {
                var left = 2 * i - i % 4;
                var right = Math.Min(left + 4, upper.Length - 4 + i % 4);
                row[i] = (byte)((upper[left] + upper[right] + lower[left] + lower[right] + 2) / 4);
            }
        }
    }
}
