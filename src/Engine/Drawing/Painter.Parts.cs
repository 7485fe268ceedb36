using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    /// <summary>From pixels of the picture to those of the canvas.</summary>
    internal SKMatrix Below => below;

    /// <summary>Draws what belongs to a part of the canvas on another one, until `TurnBack`.</summary>
    internal SKCanvas Turn(SKCanvas to, SKPointI corner)
    {
        var screen = canvas;
        Change(to, -corner.X, -corner.Y);
        return screen;
    }

    internal void TurnBack(SKCanvas screen, SKPointI corner) => Change(screen, corner.X, corner.Y);

    void Change(SKCanvas to, float x, float y)
    {
        Flush();
        canvas = to;
        below = SKMatrix.CreateTranslation(x, y).PreConcat(below);
        canvas.SetMatrix(below);
    }

    /// <summary>A part as it is, pixel for pixel.</summary>
    internal void Put(SKImage part, SKPointI corner)
    {
        Flush();
        canvas.SetMatrix(SKMatrix.Identity);
        canvas.DrawImage(part, corner.X, corner.Y, new SKSamplingOptions(SKFilterMode.Nearest));
        canvas.SetMatrix(below);
    }
}
