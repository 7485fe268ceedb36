using System.IO.Compression;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An image in the picture file: plain pixels, which load several times faster than PNG. They are packed in strips of so many
/// rows, so that all cores unpack them together.
/// </summary>
sealed class Page(ArtLibrary library, string file, int width, int height, int rows, long[] strips)
{
    /// <summary>An image that so many scenes in a row didn't show is let go.</summary>
    const int Patience = 2;

    /// <summary>Pixels for one unit of the drawings.</summary>
    public float Density { get; set; }

    /// <summary>The share of the pixels on the screen that an image must have: nobody sees that a few are missing.</summary>
    const float Enough = 0.75f;

    /// <summary>So many pixels along each side may become one; fewer once the image was shown enlarged.</summary>
    int most = 4;

    int Coarseness
    {
        get
        {
            if (image is { IsTooCoarse: true } blurred) most = Math.Min(most, blurred.Coarseness / 2);
            var wanted = most;
            while (wanted > 1 && Density < wanted * Enough * library.Density) wanted /= 2;
            return wanted;
        }
    }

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
            if (Ready is { } ready) return ready;
            if (!Application.IsRunning || !Application.Current.Hurries) return Unpack();
            if (coming is not { IsCompleted: false }) coming = Task.Run(Unpack);
            return image ?? Image.Coming;
        }
    }

    /// <summary>The image, if it is as fine as it should be now. The end of a scene may take it away at any moment.</summary>
    Image? Ready => image is { } now && now.Coarseness == Coarseness ? now : null;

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
        lock (unpacking) return Ready ?? (image = Decode(Coarseness));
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
            else Shrink(plain, first, last, coarseness, pixels.Span, format.RowBytes);
        });
        return new(SKImage.FromPixels(new SKPixmap(format, pixels.Address), (_, _) => pixels.Dispose()), coarseness);
    }

    /// <summary>Each pixel becomes the average of several. The outermost rows stay as they are: backdrops go on with them beyond their edges.</summary>
    void Shrink(Stream from, int first, int last, int coarseness, Span<byte> to, int rowBytes)
    {
        var (row, sums) = (new byte[width * 4], new int[rowBytes]);
        for (var y = first; y < last; y += coarseness)
        {
            Array.Clear(sums);
            var (rows, added) = (Math.Min(coarseness, last - y), 0);
            for (var i = 0; i < rows; i++)
            {
                from.ReadExactly(row);
                if (y == 0 ? i > 0 : y + rows == height && i < rows - 1) continue;
                Add(row, sums, coarseness);
                added += coarseness;
            }
            var into = to.Slice(y / coarseness * rowBytes, rowBytes);
            for (var i = 0; i < rowBytes; i++) into[i] = (byte)((sums[i] + added / 2) / added);
        }
    }

    void Add(byte[] row, int[] sums, int coarseness)
    {
        for (var x = 0; x * 4 < sums.Length; x++)
            for (var i = 0; i < coarseness; i++)
                for (var (at, channel) = (Math.Min(x * coarseness + i, width - 1) * 4, 0); channel < 4; channel++)
                    sums[x * 4 + channel] += row[at + channel];
    }
}
