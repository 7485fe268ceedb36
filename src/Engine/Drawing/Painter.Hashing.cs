using SkiaSharp;

namespace Engine;

/// <summary>
/// Between `BeginHash` and `EndHash` nothing is drawn. All that would be drawn becomes one number, which tells whether something looks as it did before.
/// Each method that a drawable calls begins with `Hashed`: without it there is no canvas to draw on.
/// </summary>
public sealed partial class Painter
{
    SKCanvas? covered;
    int hash;

    internal void BeginHash()
    {
        Flush();
        (covered, canvas, hash) = (canvas, null!, 0);
    }

    internal int EndHash()
    {
        (canvas, covered) = (covered!, null);
        return hash;
    }

    /// <summary>True when nothing is to be drawn. `what` is all that decides the look, beside place, alpha and filter.</summary>
    bool Hashed<T>(in T what)
    {
        if (covered == null) return false;
        hash = HashCode.Combine(hash, what, ToScreen, Alpha, filter);
        return true;
    }
}
