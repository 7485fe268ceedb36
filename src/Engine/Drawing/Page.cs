using System.IO.Compression;
using SkiaSharp;

namespace Engine;

/// <summary>
/// An image in the picture file: plain pixels, which load several times faster than PNG. They are deflated in strips of so many
/// rows, so that all cores unpack them together.
/// </summary>
sealed class Page(string file, int width, int height, int rows, long[] strips)
{
    /// <summary>So many scenes without it, and it is let go.</summary>
    const int Patience = 2;

    readonly Lock unpacking = new();
    volatile SKImage? image;
    bool seen;
    int unseen;

    /// <summary>Unpacked by whoever draws it first.</summary>
    public SKImage Image
    {
        get
        {
            if (!seen) seen = true;
            return image ?? Unpack();
        }
    }

    /// <summary>A scene ends. Answers with the image if it is let go; whoever still holds it may go on using it.</summary>
    public SKImage? Age()
    {
        unseen = seen ? 0 : unseen + 1;
        seen = false;
        if (unseen < Patience) return null;
        var old = image;
        image = null;
        return old;
    }

    SKImage Unpack()
    {
        lock (unpacking) return image ??= Decode();
    }

    SKImage Decode()
    {
        var format = new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        var pixels = new Slab<byte>(format.BytesSize);
        Parallel.For(0, strips.Length, strip =>
        {
            using var packed = File.OpenRead(file);
            packed.Position = strips[strip];
            using var plain = new DeflateStream(packed, CompressionMode.Decompress);
            var first = strip * rows;
            plain.ReadExactly(pixels.Span[(first * format.RowBytes)..(Math.Min(first + rows, height) * format.RowBytes)]);
        });
        return SKImage.FromPixels(new SKPixmap(format, pixels.Address), (_, _) => pixels.Dispose());
    }
}
