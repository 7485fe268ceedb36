using System.IO.Compression;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An image in the picture file: plain pixels, which load several times faster than PNG. They are packed in strips of so many
/// rows, so that all cores unpack them together.
/// </summary>
sealed class Page(ArtLibrary library, string file, int width, int height, int rows, long[] strips)
{
    /// <summary>A game lets an image go that so many of its scenes in a row didn't show.</summary>
    const int Patience = 2;

    readonly ConditionalWeakTable<Application, Use> uses = [];

    /// <summary>What one of the running games wants of the image.</summary>
    sealed class Use
    {
        public bool Seen;
        public int Unseen;
        public bool IsWanted => Seen || Unseen < Patience;
    }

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

    /// <summary>Unpacked by whoever asks first. A game that a player watches waits for it only as a scene begins.</summary>
    public Image Image
    {
        get
        {
            if (Application.Served is { } game) UseOf(game).Seen = true;
            if (Ready is { } ready) return ready;
            if (!Application.IsRunning || !Application.Current.Hurries) return Unpack();
            if (coming is not { IsCompleted: false }) coming = Task.Run(Unpack);
            return image ?? Image.Coming;
        }
    }

    /// <summary>The image, if it is as fine as it should be now. The end of a scene may take it away at any moment.</summary>
    Image? Ready => image is { } now && now.Coarseness == Coarseness ? now : null;

    Use UseOf(Application game) => uses.GetValue(game, static _ => new());

    /// <summary>
    /// A scene of this game ends. Answers with the image if the game lets it go; whoever still holds it may go on using it.
    /// It stays here as long as another game wants it.
    /// </summary>
    public Image? Age(Application game)
    {
        var use = UseOf(game);
        use.Unseen = use.Seen ? 0 : use.Unseen + 1;
        use.Seen = false;
        if (use.IsWanted) return null;
        var old = image;
        if (!uses.Any(static other => !other.Key.Quitting && other.Value.IsWanted)) image = null;
        return use.Unseen == Patience ? old : null;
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
