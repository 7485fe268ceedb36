using SkiaSharp;

namespace Engine;

/// <summary>A picture in memory.</summary>
/// <param name="coarseness">So many pixels of the drawing have become one along each side. Places in it are told in the drawing's.</param>
[Asset]
public sealed class Image(SKImage pixels, int coarseness = 1)
{
    public SKImage Pixels => pixels;
    public int Coarseness => coarseness;
    public int Width => pixels.Width * coarseness;
    public int Height => pixels.Height * coarseness;

    /// <summary>It was shown much larger than it is, and should be opened finer.</summary>
    internal bool IsTooCoarse { get; set; }

    readonly Lazy<(bool First, bool Last)> clear = new(() => (IsClear(pixels, 0), IsClear(pixels, pixels.Height - 1)));

    /// <summary>Nothing is drawn on its first row, or on its last one.</summary>
    internal (bool First, bool Last) Clear => clear.Value;

    static bool IsClear(SKImage pixels, int row)
    {
        using var seen = pixels.PeekPixels();
        return seen != null && !seen.GetPixelSpan<uint>(0, row)[..pixels.Width].ContainsAnyExcept(0u);
    }

    /// <summary>Stands for an image that is on its way.</summary>
    internal static Image Coming => Shared.Get("coming", static _ => Drawn(1, static paint => paint.Color = SKColors.Transparent));

    /// <summary>One white pixel: stretched and tinted, it is a block of plain colour.</summary>
    public static Image White => Shared.Get("white", static _ => Drawn(1, static _ => { }));

    /// <summary>A soft round spot of light.</summary>
    public static Image Glow => Shared.Get("glow", static _ => Drawn(64, static paint =>
        paint.Shader = SKShader.CreateRadialGradient(new(32, 32), 32,
            [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp)));

    /// <summary>White around a round hole that reaches its sides.</summary>
    public static Image Hole => Shared.Get("hole", static _ => Drawn(256, static paint =>
        paint.Shader = SKShader.CreateRadialGradient(new(128, 128), 128,
            [SKColors.White.WithAlpha(0), SKColors.White.WithAlpha(0), SKColors.White], [0, 0.985f, 1], SKShaderTileMode.Clamp)));

    static Image Drawn(int side, Action<SKPaint> fill)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        using var paint = new SKPaint { Color = SKColors.White };
        fill(paint);
        surface.Canvas.DrawPaint(paint);
        return new(surface.Snapshot());
    }

    /// <summary>The middle of a picture file from outside, so large. Nothing when it is none, or far too large.</summary>
    public static Image? Square(byte[] file, int side)
    {
        const int largest = 4096;
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec is not { Info: { Width: > 0 and <= largest, Height: > 0 and <= largest } whole }) return null;
        using var pixels = SKBitmap.Decode(codec);
        using var picture = pixels == null ? null : SKImage.FromBitmap(pixels);
        if (picture == null) return null;
        var cut = Math.Min(whole.Width, whole.Height);
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        surface.Canvas.DrawImage(picture, SKRect.Create((whole.Width - cut) / 2, (whole.Height - cut) / 2, cut, cut),
            SKRect.Create(side, side), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return new(surface.Snapshot());
    }

    /// <summary>Where a place in the drawing lies among the `Pixels`.</summary>
    public SKRect Stored(SKRect place) => new(place.Left / coarseness, place.Top / coarseness, place.Right / coarseness, place.Bottom / coarseness);

    /// <summary>Of one pixel of the drawing.</summary>
    internal SKColor ColourAt(int x, int y) => pixels.PeekPixels()?.GetPixelColor(x / coarseness, y / coarseness) ?? default;

    public byte[] ToPng()
    {
        using var data = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
