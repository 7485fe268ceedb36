using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>Large images in other colours. To a graphics card it's all the same; the processor reads a tinted copy three times as fast as it tints.</summary>
public sealed partial class Painter
{
    /// <summary>What each image was tinted with last.</summary>
    readonly ConditionalWeakTable<Image, Tinting> tintings = [];

    sealed record Tinting(SKColor Colour, SKColorFilter Filter)
    {
        public Image? Copy;
    }

    SKPaint Paint(Image from, Colour colour)
    {
        if (colour == Colour.White) return Paint(from);
        var tint = (SKColor)colour.Skia;
        if (!tintings.TryGetValue(from, out var last) || last.Colour != tint)
            tintings.AddOrUpdate(from, last = new(tint, SKColorFilter.CreateBlendMode(tint, SKBlendMode.Modulate)));
        var paint = Paint(OnCard ? from : last.Copy ??= Copy(from, tint));
        paint.ColorFilter = OnCard ? last.Filter : null;
        return paint;
    }

    static Image Copy(Image from, SKColor tint)
    {
        using var surface = SKSurface.Create(from.Pixels.Info);
        surface.Canvas.DrawImage(from.Pixels, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest));
        surface.Canvas.DrawColor(tint, SKBlendMode.Modulate);
        return new(surface.Snapshot(), from.Coarseness);
    }
}
