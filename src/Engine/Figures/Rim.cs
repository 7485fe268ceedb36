using SkiaSharp;

namespace Engine;

/// <summary>A line of one colour around whatever has been drawn. Those of one colour share it.</summary>
sealed class Rim
{
    /// <summary>In pixels of art.</summary>
    const float Width = 4;

    readonly Dictionary<Colour, SKImageFilter> made = [];

    public static SKImageFilter Filter(Colour colour)
    {
        var made = Application.State<Rim>().made;
        return made.TryGetValue(colour, out var filter) ? filter : made[colour] = Make(colour);
    }

    /// <summary>The same drawing in one colour, looking out behind it on all sides.</summary>
    static SKImageFilter Make(Colour colour)
    {
        using var around = SKImageFilter.CreateMerge([Aside(-1, -1), Aside(-1, 1), Aside(1, -1), Aside(1, 1)]);
        using var flat = SKColorFilter.CreateBlendMode((SKColor)colour.Skia, SKBlendMode.SrcIn);
        return SKImageFilter.CreateMerge(SKImageFilter.CreateColorFilter(flat, around), null);

        static SKImageFilter Aside(int x, int y) => SKImageFilter.CreateOffset(x * Width, y * Width);
    }
}
