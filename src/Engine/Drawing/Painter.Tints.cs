using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

/// <summary>Large images in other colours. To a graphics card it's all the same; the processor reads a tinted copy three times as fast as it tints.</summary>
public sealed partial class Painter
{
    /// <summary>What each image was tinted with last.</summary>
    readonly ConditionalWeakTable<Image, Tinting> tintings = [];

    sealed record Tinting(Colour Colour, SKColorFilter Filter)
    {
        public Image? Copy;
    }

    SKPaint Paint(Image from, Colour tint)
    {
        if (tint == Colour.White) return Paint(from);
        if (!tintings.TryGetValue(from, out var last) || last.Colour != tint)
            tintings.AddOrUpdate(from, last = new(tint, SKColorFilter.CreateBlendMode((SKColor)tint.Skia, SKBlendMode.Modulate)));
        var paint = Paint(OnCard ? from : last.Copy ??= Copy(from, last.Filter));
        paint.ColorFilter = OnCard ? last.Filter : null;
        return paint;
    }

    static Image Copy(Image from, SKColorFilter filter)
    {
        using var surface = SKSurface.Create(from.Pixels.Info);
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        surface.Canvas.DrawImage(from.Pixels, 0, 0, new SKSamplingOptions(SKFilterMode.Nearest), paint);
        return new(surface.Snapshot(), from.Coarseness);
    }
}
