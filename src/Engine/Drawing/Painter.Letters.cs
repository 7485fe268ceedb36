using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    readonly SKPaint letterFill = new() { IsAntialias = true };
    readonly SKPaint letterEdge = new() { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>A shaped word. It begins at a place in the own space of the object, and `scale` is one unit of the shaped text there.</summary>
    internal void Write(SKTextBlob word, Vector2 at, float scale, in Pen pen)
    {
        if (Hashed((word, at, scale, pen))) return;
        Flush();
        Place(new Matrix3x2(scale, 0, 0, -scale, at.X, at.Y) * ToScreen);
        var paint = pen.Edge > 0 ? letterEdge : letterFill;
        paint.StrokeWidth = 2 * pen.Edge / scale;
        paint.Shader = pen.Foot is { } foot ? Application.State<Lettering>().Gradient(pen.Colour, foot) : null;
        paint.ColorF = pen.Colour.Fade(Alpha).Skia;
        canvas.DrawText(word, 0, 0, paint);
    }
}

/// <summary>How letters are written.</summary>
/// <param name="Foot">They run from `Colour` at their top to this at their foot.</param>
/// <param name="Edge">Width of a line around them in the same colour, in units of the object.</param>
readonly record struct Pen(Colour Colour, Colour? Foot = null, float Edge = 0);
