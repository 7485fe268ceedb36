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
    internal void BeginLayer(Vector2 low, Vector2 high, float alpha)
    {
        Flush();
        var middle = Vector2.Transform((low + high) / 2, ToScreen);
        var half = (high - low) / 2;
        var wide = MathF.Abs(half.X * ToScreen.M11) + MathF.Abs(half.Y * ToScreen.M21);
        var tall = MathF.Abs(half.X * ToScreen.M12) + MathF.Abs(half.Y * ToScreen.M22);
        layer.Color = SKColors.White.WithAlpha(Byte(alpha));
        canvas.SaveLayer(new(middle.X - wide, middle.Y - tall, middle.X + wide, middle.Y + tall), layer);
    }

    internal void EndLayer()
    {
        Flush();
        canvas.Restore();
    }
}
