using System.Numerics;
using SkiaSharp;

namespace Engine;

public partial class Label
{
    /// The edge goes on a little further below: letters stand out from the ground.
    const float EdgeDrop = 0.6f;

    protected internal override void Draw(Painter painter)
    {
        if (text == "" || Size <= 0) return;
        LayOut();
        var lettering = Application.State<Lettering>();
        var canvas = painter.Shapes(Scale);
        if (Edge > 0)
        {
            var edge = lettering.Edge;
            edge.StrokeWidth = 2 * Edge / Scale;
            // The edge lies below the letters too: it fades faster, or they would grow dark.
            edge.ColorF = EdgeColour.Fade(painter.Alpha * painter.Alpha * Colour.A).Skia;
            Letters(canvas, edge, 0);
            Letters(canvas, edge, EdgeDrop * Edge / Scale);
        }
        Letters(canvas, lettering.Fill, 0, painter.Alpha);
        Pictures(painter);
    }

    /// Left end of a line's foot, in the widget's units.
    Vector2 Start(int line)
    {
        var top = Box.Low.Y + TextHeight + (Height - TextHeight) * Align.Y;
        return new(Box.Low.X + (Width - layout.LineWidth(line) * Scale) * Align.X, top - CapitalHeight - line * LineStep);
    }

    float TextHeight => CapitalHeight + (layout.Lines - 1) * LineStep;

    /// Without an alpha the paint is taken as it is.
    void Letters(SKCanvas canvas, SKPaint paint, float drop, float? alpha = null)
    {
        foreach (ref readonly var piece in layout.Pieces)
        {
            if (piece.Word?.Letters is not { } letters) continue;
            var at = Start(piece.Line) / Scale;
            if (alpha is { } a) Fill(paint, piece.Colour, a);
            canvas.DrawText(letters, at.X + piece.X, drop - at.Y, paint);
        }
    }

    void Fill(SKPaint paint, Colour? own, float alpha)
    {
        paint.ColorF = (own ?? Colour).Fade(alpha * (own == null ? 1 : Colour.A)).Skia;
    }

    void Pictures(Painter painter)
    {
        foreach (ref readonly var piece in layout.Pieces)
        {
            if (piece.Picture is not { } picture) continue;
            var height = Fonts.Em * Scale;
            var low = Start(piece.Line) + new Vector2(piece.X * Scale, (CapitalHeight - height) / 2);
            painter.Stretch(picture.Atlas.Image, picture.Pixels, low, low + new Vector2(piece.Width * Scale, height), Colour.White.Fade(Colour.A));
        }
    }
}
