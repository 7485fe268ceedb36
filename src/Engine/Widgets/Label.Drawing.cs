using System.Numerics;
using SkiaSharp;

namespace Engine;

public partial class Label
{
    /// <summary>The edge goes on a little further below: letters stand out from the ground.</summary>
    const float EdgeDrop = 0.6f;

    internal override int Print
    {
        get
        {
            LayOut();
            var print = HashCode.Combine(laidOut, Align, Box, Colour, Foot, Edge, EdgeColour);
            foreach (ref readonly var piece in layout.Pieces)
                if (piece.Picture is { } picture) print = HashCode.Combine(print, picture.Atlas.Image);
            return print | 1;
        }
    }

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

    /// <summary>Left end of the line that the letters stand on.</summary>
    Vector2 Start(int line)
    {
        var top = Box.Low.Y + TextHeight + (Height - TextHeight) * Align.Y;
        var middle = (0.5f + line * layout.Leading) * Fonts.Em;
        return new(Box.Low.X + (Width - layout.LineWidth(line) * Scale) * Align.X, top - (middle + Lettering.Capital / 2) * Scale);
    }

    /// <summary>Without an alpha the paint is taken as it is.</summary>
    void Letters(SKCanvas canvas, SKPaint paint, float drop, float? alpha = null)
    {
        var (line, foot) = (-1, 0f);
        foreach (ref readonly var piece in layout.Pieces)
        {
            if (piece.Word?.Letters is not { } letters) continue;
            var at = Start(piece.Line) / Scale;
            // The canvas moves from line to line, and the gradient with it.
            if (piece.Line != line) canvas.Translate(0, -foot - at.Y);
            line = piece.Line;
            foot = -at.Y;
            if (alpha is { } a) Fill(paint, piece.Colour, a);
            canvas.DrawText(letters, at.X + piece.X, drop, paint);
        }
        canvas.Translate(0, -foot);
    }

    void Fill(SKPaint paint, Colour? own, float alpha)
    {
        paint.Shader = own == null && Foot is { } foot ? Application.State<Lettering>().Gradient(Colour, foot) : null;
        paint.ColorF = (own == null ? Colour : own.Value.Fade(Colour.A)).Fade(alpha).Skia;
    }

    void Pictures(Painter painter)
    {
        var height = Fonts.Em * Scale;
        foreach (ref readonly var piece in layout.Pieces)
        {
            if (piece.Picture is not { } picture) continue;
            var low = Start(piece.Line) + new Vector2(piece.X * Scale, (Lettering.Capital * Scale - height) / 2);
            painter.Stretch(picture.Atlas.Image, picture.Pixels, low, low + new Vector2(piece.Width * Scale, height),
                Colour.White.Fade(Colour.A));
        }
    }
}
