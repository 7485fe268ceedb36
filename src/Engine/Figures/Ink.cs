using SkiaSharp;

namespace Engine;

/// <summary>Changes the colours of a whole figure at once. All that flash alike share one filter.</summary>
sealed class Ink
{
    /// <summary>Finer ones can't be told apart.</summary>
    const int Shares = 255;

    readonly Dictionary<(Colour Dark, Colour Fill, int Share), SKColorFilter> made = [];

    /// <summary>Nothing when the colours stay as they are.</summary>
    public static SKColorFilter? Filter(Colour dark, Colour fill, float share)
    {
        var step = (int)MathF.Round(Math.Clamp(share, 0, 1) * Shares);
        if (step == 0 && dark == Colour.Black) return null;
        var made = Application.State<Ink>().made;
        return made.TryGetValue((dark, fill, step), out var filter) ? filter
            : made[(dark, fill, step)] = Make(dark, fill, (float)step / Shares);
    }

    static SKColorFilter Make(Colour dark, Colour fill, float share)
    {
        var black = Colour.Mix(dark, fill, share);
        var white = Colour.Mix(Colour.White, fill, share);
        return SKColorFilter.CreateColorMatrix(
        [
            white.R - black.R, 0, 0, 0, black.R,
            0, white.G - black.G, 0, 0, black.G,
            0, 0, white.B - black.B, 0, black.B,
            0, 0, 0, 1, 0,
        ]);
    }
}
