using System.Numerics;

namespace Engine;

public partial class Label
{
    /// <summary>The edge goes on a little further below: letters stand out from the ground.</summary>
    const float EdgeDrop = 0.6f;

    protected internal override void Draw(Painter painter)
    {
        if (text == "" || Size <= 0) return;
        LayOut();
        if (Edge > 0)
        {
            // The edge lies below the letters too: it fades faster, or they would grow dark.
            var edge = new Pen(EdgeColour.Fade(painter.Alpha * Colour.A), Edge: Edge);
            Letters(painter, 0, edge);
            Letters(painter, EdgeDrop * Edge, edge);
        }
        Letters(painter, 0);
        Pictures(painter);
    }

    /// <summary>Left end of the line that the letters stand on.</summary>
    Vector2 Start(int line)
    {
        var top = Box.Low.Y + TextHeight + (Height - TextHeight) * Align.Y;
        var middle = (0.5f + line * layout.Leading) * Fonts.Em;
        return new(Box.Low.X + (Width - layout.LineWidth(line) * Scale) * Align.X, top - (middle + Lettering.Capital / 2) * Scale);
    }

    /// <summary>Without a pen each word has its own colour.</summary>
    void Letters(Painter painter, float drop, Pen? pen = null)
    {
        foreach (ref readonly var piece in layout.Pieces)
            if (piece.Word?.Letters is { } letters)
                painter.Write(letters, Start(piece.Line) + new Vector2(piece.X * Scale, -drop), Scale, pen ?? Pen(piece.Colour));
    }

    Pen Pen(Colour? own) => own is { } colour ? new(colour.Fade(Colour.A)) : new(Colour, Foot);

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
