using System.Numerics;

namespace Engine;

/// <summary>
/// The part of the window that holds the picture. Wider and taller windows show more,
/// from 4:3 to 21:9; beyond that there are bars.
/// </summary>
public readonly record struct Viewport(int X, int Y, int Width, int Height)
{
    /// <summary>Units of the interface that are always in view.</summary>
    public const float UnitsWide = 1280, UnitsHigh = 720;

    const float Narrowest = 4f / 3, Widest = 21f / 9;

    public static Viewport In(int windowWidth, int windowHeight)
    {
        var width = Math.Max(1, Math.Min(windowWidth, (int)MathF.Round(windowHeight * Widest)));
        var height = Math.Max(1, Math.Min(windowHeight, (int)MathF.Round(windowWidth / Narrowest)));
        return new((windowWidth - width) / 2, (windowHeight - height) / 2, width, height);
    }

    /// <summary>Pixels that one unit of the interface takes.</summary>
    public float Scale => Math.Min(Width / UnitsWide, Height / UnitsHigh);

    /// <summary>What it shows of the interface.</summary>
    public Vector2 Units => new Vector2(Width, Height) / Scale;

    /// <summary>From a pixel of the window, y down, to the interface: y up, 0 in the middle.</summary>
    public Vector2 ToInterface(float x, float y) =>
        new Vector2(x - X - Width / 2f, Y + Height / 2f - y) / Scale;

    /// <summary>The way back, to a pixel of the window.</summary>
    public Vector2 ToWindow(Vector2 place) =>
        new(X + Width / 2f + place.X * Scale, Y + Height / 2f - place.Y * Scale);
}
