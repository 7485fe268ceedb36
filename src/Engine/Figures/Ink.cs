using SkiaSharp;

namespace Engine;

/// <summary>Changes the colours of a whole figure at once. Kept as long as they stay the same.</summary>
sealed class Ink
{
    (Colour Dark, Colour Fill, float Share) made = (Colour.Black, default, 0);
    SKColorFilter? filter;

    /// <summary>Nothing when the colours stay as they are.</summary>
    public SKColorFilter? Filter(Colour dark, Colour fill, float share)
    {
        if (made == (dark, fill, share)) return filter;
        made = (dark, fill, share);
        if (share <= 0 && dark == Colour.Black) return filter = null;
        var black = Colour.Mix(dark, fill, share);
        var white = Colour.Mix(Colour.White, fill, share);
        return filter = SKColorFilter.CreateColorMatrix(
        [
            white.R - black.R, 0, 0, 0, black.R,
            0, white.G - black.G, 0, 0, black.G,
            0, 0, white.B - black.B, 0, black.B,
            0, 0, 0, 1, 0,
        ]);
    }
}
