using System.Numerics;

namespace Engine;

public partial class Picture
{
    /// <summary>How opaque it is at a point of its object's space. Nothing lies beside it.</summary>
    public float AlphaAt(Vector2 place)
    {
        var (low, high) = Box;
        if (Vector2.Clamp(place, low, high) != place) return 0;
        var (from, pixels, slice, scale) = Image != null
            ? (Image, new(0, 0, Image.Width, Image.Height), Borders ?? default, 1)
            : Region is { } shown ? (shown.Atlas.Image, shown.Pixels, Borders ?? shown.Slice, shown.PixelsPerUnit) : default;
        if (from == null) return 0;
        var x = pixels.Left + Along(place.X - low.X, high.X - low.X, slice.Left, slice.Right, pixels.Width, scale);
        var y = pixels.Top + Along(high.Y - place.Y, high.Y - low.Y, slice.Top, slice.Bottom, pixels.Height, scale);
        return from.ColourAt(x, y).Alpha / 255f;
    }

    /// <summary>The pixel at a distance from the side. The borders keep their size.</summary>
    static int Along(float at, float length, float first, float last, int pixels, float scale)
    {
        var shrink = first + last > length ? length / (first + last) : 1;
        var (begin, end) = (first * shrink, length - last * shrink);
        var pixel = at < begin ? at / shrink * scale
            : at > end ? pixels - (length - at) / shrink * scale
            : first * scale + (at - begin) / (end - begin) * (pixels - (first + last) * scale);
        return Math.Clamp((int)pixel, 0, pixels - 1);
    }
}
