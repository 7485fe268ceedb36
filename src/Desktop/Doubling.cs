using System.Runtime.CompilerServices;
using SDL;
using static SDL.SDL3;

namespace Desktop;

/// <summary>Shows a picture at twice its size, with soft edges. SDL takes several times as long.</summary>
static unsafe class Doubling
{
    /// <summary>So many pixels are taken at once. The picture has as many more columns at its right, which aren't shown.</summary>
    public static int Step => Vector<uint>.Count;

    public static void Show(SDL_Surface* picture, SDL_Surface* on)
    {
        var width = picture->w - Step;
        // A row with one more pixel at each end, and the same at twice its width.
        var row = stackalloc uint[width + 2 * Step];
        var wide = stackalloc uint[2 * (width + Step)];
        for (var y = 0; y < on->h; y++)
        {
            Blend(Row(picture, y / 2), Row(picture, y % 2 == 0 ? y / 2 - 1 : y / 2 + 1), width, row + 1);
            (row[0], row[width + 1]) = (row[1], row[width]);
            Widen(row + 1, width, wide);
            SDL_ConvertPixels(Math.Min(on->w, 2 * width), 1, picture->format, (nint)wide, 2 * width * sizeof(uint),
                on->format, on->pixels + y * on->pitch, on->pitch);
        }
    }

    static uint* Row(SDL_Surface* of, int y) => (uint*)(of->pixels + Math.Clamp(y, 0, of->h - 1) * of->pitch);

    static void Blend(uint* near, uint* far, int width, uint* to)
    {
        for (var x = 0; x < width; x += Step) Vector.Store(Blend(Vector.Load(near + x), Vector.Load(far + x)), to + x);
    }

    static void Widen(uint* row, int width, uint* to)
    {
        for (var x = 0; x < width; x += Step)
        {
            var here = Vector.Load(row + x);
            var (left, right) = (Blend(here, Vector.Load(row + x - 1)), Blend(here, Vector.Load(row + x + 1)));
            Vector.Store((Vector.WidenLower(left) | Vector.WidenLower(right) << 32).As<ulong, uint>(), to + 2 * x);
            Vector.Store((Vector.WidenUpper(left) | Vector.WidenUpper(right) << 32).As<ulong, uint>(), to + 2 * x + Step);
        }
    }

    /// <summary>Three parts of the near pixels and one of the far ones, byte by byte.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    static Vector<uint> Blend(Vector<uint> near, Vector<uint> far)
    {
        var lowBits = new Vector<uint>(0x7F7F7F7F);
        var middle = (near | far) - ((near ^ far) >> 1 & lowBits);      // rounded up, and the result down
        return (near & middle) + ((near ^ middle) >> 1 & lowBits);
    }
}
