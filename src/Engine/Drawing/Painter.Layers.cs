using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    readonly SKPaint layer = new();

    /// <summary>
    /// What is drawn from here to `EndLayer` fades as one piece: its parts don't show through each other.
    /// The box, in the space of the object being drawn, holds all of it.
    /// </summary>
    /// <param name="rim">Goes around the whole piece.</param>
    internal void BeginLayer(Vector2 low, Vector2 high, float alpha, SKImageFilter? rim = null)
    {
        if (Hashed((low, high, alpha, rim))) return;
        Flush();
        layer.Color = SKColors.White.WithAlpha(Byte(alpha));
        layer.ImageFilter = rim;
        Place(ToScreen);
        canvas.SaveLayer(new(low.X, low.Y, high.X, high.Y), layer);
        Flush();
    }

    internal void EndLayer()
    {
        if (Hashed("end")) return;
        Flush();
        canvas.Restore();
        canvas.SetMatrix(below);
    }

    /// <summary>Cuts off what is drawn outside a panel, until `EndClip`.</summary>
    internal void Clip(Panel panel)
    {
        var ((low, high), corner) = (panel.Box, panel.Corner);
        if (Hashed((low, high, corner))) return;
        Flush();
        canvas.Save();
        Place(ToScreen);
        var box = new SKRect(low.X, low.Y, high.X, high.Y);
        if (corner == 0) canvas.ClipRect(box, SKClipOperation.Intersect, antialias: false);
        else
        {
            round.SetRect(box, corner, corner);
            canvas.ClipRoundRect(round, SKClipOperation.Intersect, antialias: true);
        }
    }

    internal void EndClip()
    {
        if (Hashed("end")) return;
        Flush();
        canvas.Restore();
    }
}
