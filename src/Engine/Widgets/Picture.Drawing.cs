using System.Numerics;
using System.Runtime.CompilerServices;
using SkiaSharp;

namespace Engine;

public partial class Picture
{
    const float NameSize = 16;

    internal override int Print =>
        HashCode.Combine(Image, RuntimeHelpers.GetHashCode(Region), Region?.Atlas.Image, Borders, Box, Colour, Way, Share) | 1;

    protected internal override void Draw(Painter painter)
    {
        var (low, high) = Box;
        if (Image != null)
            painter.Slices(Image.Pixels, new(0, 0, Image.Width, Image.Height), Borders ?? default, 1, low, high, Colour, Way, Share);
        else if (Region is { } shown)
            painter.Slices(shown.Atlas.Image, shown.Pixels, Borders ?? shown.Slice, shown.PixelsPerUnit, low, high, Colour, Way, Share);
        else if (Sprite != "") DrawName(painter, low, high);
    }

    void DrawName(Painter painter, Vector2 low, Vector2 high)
    {
        var paint = Application.State<Lettering>().Fill;
        var canvas = painter.Shapes();
        (paint.Shader, paint.ColorF) = (null, Colour.Of(0xff00ff, 0.6f * painter.Alpha).Skia);
        canvas.DrawRect(low.X, -high.Y, Width, Height, paint);
        var name = Application.State<Lettering>().Shaper(Fonts.Narrow, false, false).Shape(Sprite);
        paint.ColorF = Colour.White.Fade(painter.Alpha).Skia;
        var scale = Math.Min(NameSize / Fonts.Em, Width / name.Width);
        var middle = (low + high) / 2 / scale;
        painter.Shapes(scale).DrawText(name.Letters, middle.X - name.Width / 2, Lettering.Capital / 2 - middle.Y, paint);
    }
}
