using SkiaSharp;

namespace Engine;

/// <summary>
/// Instead of drawing it can take a print: a number made of all that would be drawn, so whatever looks different has another one.
/// Each method that a drawable calls begins with `Notes`. One that doesn't finds no canvas.
/// </summary>
public sealed partial class Painter
{
    SKCanvas? covered;
    int print;

    internal void BeginPrint()
    {
        Flush();
        (covered, canvas, print) = (canvas, null!, 0);
    }

    internal int EndPrint()
    {
        (canvas, covered) = (covered!, null);
        return print;
    }

    /// <summary>True when it was only for the print. `what` is all that decides the look, beside place, alpha and filter.</summary>
    bool Notes<T>(in T what)
    {
        if (covered == null) return false;
        print = HashCode.Combine(print, what, ToScreen, Alpha, filter);
        return true;
    }
}
