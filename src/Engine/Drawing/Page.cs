using System.IO.Compression;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An image in the picture file: plain pixels, which load several times faster than PNG. They are deflated in strips of so many
/// rows, so that all cores unpack them together.
/// </summary>
sealed class Page(ArtLibrary library, string file, int width, int height, int rows, long[] strips)
{
    /// <summary>So many scenes without it, and it is let go.</summary>
    const int Patience = 2;

    /// <summary>Stands for an image that is on its way.</summary>
    public static readonly SKImage Nothing = SKImage.Create(new(1, 1));

    static readonly ConditionalWeakTable<SKImage, object> halved = [];

    readonly Lock unpacking = new();
    Task? coming;
    volatile SKImage? image;
    bool seen;
    int unseen;

    /// <summary>Unpacked by whoever draws it first.</summary>
    public SKImage Image
    {
        get
        {
            if (!seen) seen = true;
            if (image is { } ready) return ready;
            if (!Application.IsRunning || !Application.Current.Hurries) return Unpack();
            if (coming is not { IsCompleted: false }) coming = Task.Run(Unpack);
            return Nothing;
        }
    }

    /// <summary>A scene ends. Answers with the image if it is let go; whoever still holds it may go on using it.</summary>
    public SKImage? Age()
    {
        unseen = seen ? 0 : unseen + 1;
        seen = false;
        var old = image;
        var isTooFine = library.DrawsCoarsely && old != null && PixelsIn(old) == 1;
        if (unseen < Patience && !isTooFine) return null;
        image = null;
        return old;
    }

    SKImage Unpack()
    {
        lock (unpacking) return image ??= Decode();
    }

    /// <summary>How many pixels of the picture file are one of the image's, along each side.</summary>
    public static int PixelsIn(SKImage image) => halved.TryGetValue(image, out _) ? 2 : 1;

    SKImage Decode()
    {
        var halves = library.DrawsCoarsely;
        var format = new SKImageInfo(halves ? (width + 1) / 2 : width, halves ? (height + 1) / 2 : height, SKColorType.Bgra8888, SKAlphaType.Premul);
        var pixels = new Slab<byte>(format.BytesSize);
        Parallel.For(0, strips.Length, strip =>
        {
            using var packed = File.OpenRead(file);
            packed.Position = strips[strip];
            using var plain = new DeflateStream(packed, CompressionMode.Decompress);
            var (first, last) = (strip * rows, Math.Min(strip * rows + rows, height));
            if (halves) Halve(plain, first, last, pixels.Span, format.RowBytes);
            else plain.ReadExactly(pixels.Span[(first * format.RowBytes)..(last * format.RowBytes)]);
        });
        var image = SKImage.FromPixels(new SKPixmap(format, pixels.Address), (_, _) => pixels.Dispose());
        if (halves) halved.Add(image, this);
        return image;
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
