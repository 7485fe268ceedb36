/*
 * Plain arithmetic on colours without clamping: a result may leave 0 to 1 when what goes in does.
 */
using SkiaSharp;

namespace Engine;

/// <summary>Red, green, blue and opacity, 0 to 1.</summary>
public readonly record struct Colour(float R, float G, float B, float A = 1)
{
    /// <summary>
    /// Clear is white without opacity, so a mix of White and Clear changes only A.
    /// </summary>
    public static readonly Colour White = new(1, 1, 1), Black = new(0, 0, 0), Clear = new(1, 1, 1, 0);

    /// <summary>0xRRGGBB.</summary>
    public static Colour Of(int hex, float alpha = 1) =>
        new((hex >> 16 & 255) / 255f, (hex >> 8 & 255) / 255f, (hex & 255) / 255f, alpha);

    public Colour Fade(float alpha) => this with { A = A * alpha };

    /// <summary>
    /// Share 0 gives a and 1 gives b; from 1 to 0, a share of 0.25 gives 0.75.
    /// </summary>
    public static Colour Mix(Colour a, Colour b, float share) =>
        new(a.R + (b.R - a.R) * share, a.G + (b.G - a.G) * share, a.B + (b.B - a.B) * share, a.A + (b.A - a.A) * share);

    public static Colour operator *(Colour a, Colour b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public SKColorF Skia => new(R, G, B, A);
}
