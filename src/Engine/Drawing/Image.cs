using SkiaSharp;

namespace Engine;

/// A picture in memory.
[Asset]
public sealed class Image(SKImage pixels)
{
    public SKImage Pixels => pixels;
    public int Width => pixels.Width;
    public int Height => pixels.Height;

    /// One white pixel: stretched and tinted, it is a block of plain colour.
    public static Image White => Shared.Get("white", static _ => new Image(Plain()));

    static SKImage Plain()
    {
        using var pixel = new SKBitmap(1, 1);
        pixel.SetPixel(0, 0, SKColors.White);
        return SKImage.FromBitmap(pixel);
    }

    /// Nothing when the bytes are no picture.
    public static Image? Read(ReadOnlySpan<byte> file) => SKImage.FromEncodedData(file) is { } pixels ? new(pixels) : null;

    public byte[] ToPng()
    {
        using var data = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
