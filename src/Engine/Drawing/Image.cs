using SkiaSharp;

namespace Engine;

/// <summary>A picture in memory.</summary>
[Asset]
public sealed class Image(SKImage pixels)
{
    public SKImage Pixels => pixels;
    public int Width => pixels.Width;
    public int Height => pixels.Height;

    /// <summary>One white pixel: stretched and tinted, it is a block of plain colour.</summary>
    public static Image White => Shared.Get("white", static _ => Drawn(1, static _ => { }));

    /// <summary>A soft round spot of light.</summary>
    public static Image Glow => Shared.Get("glow", static _ => Drawn(64, static paint =>
        paint.Shader = SKShader.CreateRadialGradient(new(32, 32), 32,
            [SKColors.White, SKColors.White.WithAlpha(0)], SKShaderTileMode.Clamp)));

    static Image Drawn(int side, Action<SKPaint> fill)
    {
        using var surface = SKSurface.Create(new SKImageInfo(side, side));
        using var paint = new SKPaint { Color = SKColors.White };
        fill(paint);
        surface.Canvas.DrawPaint(paint);
        return new(surface.Snapshot());
    }

    public byte[] ToPng()
    {
        using var data = pixels.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
