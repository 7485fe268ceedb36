using System.IO.Compression;
using SkiaSharp;

namespace Engine;

/// <summary>An image in the picture file: plain pixels, deflated, which load several times faster than PNG.</summary>
sealed class Page(string file, long start, int width, int height)
{
    readonly Lazy<SKImage> image = new(() => Decode(file, start, width, height));

    public SKImage Image => image.Value;

    static SKImage Decode(string file, long start, int width, int height)
    {
        using var pixels = new SKBitmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        using var packed = File.OpenRead(file);
        packed.Position = start;
        using var plain = new DeflateStream(packed, CompressionMode.Decompress);
        plain.ReadExactly(pixels.GetPixelSpan());
        pixels.SetImmutable();
        return SKImage.FromBitmap(pixels);
    }
}
