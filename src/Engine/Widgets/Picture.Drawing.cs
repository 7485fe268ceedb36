/*
 * Paints an image from memory if there is one, else the atlas region; a sprite name that finds no
 * region is written across a translucent box instead.
 */
using System.Numerics;

namespace Engine;

public partial class Picture
{
    const float NameSize = 16;

    protected internal override void Draw(Painter painter)
    {
        var (low, high) = Box;
        // `AlphaAt` picks source, borders and scale in this same order; if the two differ, it
        // reads other pixels than are seen here.
        if (Image != null)
            painter.Slices(Image, new(0, 0, Image.Width, Image.Height), Borders ?? default, 1, low, high, Colour, Way, Share);
        else if (Region is { } shown)
            painter.Slices(shown.Atlas.Image, shown.Pixels, Borders ?? shown.Slice, shown.PixelsPerUnit, low, high, Colour, Way, Share);
        else if (Sprite != "") DrawName(painter, low, high);
    }

    void DrawName(Painter painter, Vector2 low, Vector2 high)
    {
        painter.Stretch(null, default, low, high, Colour.Of(0xff00ff, 0.6f));
        var name = Application.State<Lettering>().Shaper(Fonts.Narrow, false, false).Shape(Sprite);
        // A name that would be 200 wide at `NameSize` gets half that scale in a box 100 wide.
        var scale = Math.Min(NameSize / Fonts.Em, Width / name.Width);
        // Writing starts at the left end of the baseline, so half the capitals' height below the
        // middle centres them.
        var start = (low + high) / 2 - new Vector2(name.Width, Lettering.Capital) / 2 * scale;
        if (name.Letters != null) painter.Write(name.Letters, start, scale, new(Colour.White));
    }
}
