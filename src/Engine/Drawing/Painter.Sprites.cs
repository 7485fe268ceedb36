using System.Numerics;
using SkiaSharp;

namespace Engine;

public sealed partial class Painter
{
    const float MostEnlarged = 1.4f;

    /// <summary>
    /// A picture of an atlas where the matrix puts it:
    /// from its units (y up, 0 at its pin) to the own space of the object.
    /// </summary>
    public void Sprite(Region region, in Matrix3x2 place, Colour tint)
    {
        var image = region.Atlas.Image;
        if (Hashed((image, region.Pixels, region.Origin, place, tint))) return;
        Judge(image, region.Pixels.Width, region.Size.X, place * ToScreen);
        Quad(image, region.Pixels, region.Low, region.Low + region.Size, place * ToScreen, Tint(tint));
    }

    /// <summary>Part of an image (none: plain colour), stretched over a box in the own space of the object.</summary>
    public void Stretch(Image? from, SKRect pixels, Vector2 low, Vector2 high, Colour tint)
    {
        if (!Hashed((from, pixels, low, high, tint))) Quad(from, pixels, low, high, ToScreen, Tint(tint));
    }

    /// <summary>Triangles of plain colours. Places are in the own space of the object.</summary>
    internal void Mesh(ReadOnlySpan<Vector2> at, ReadOnlySpan<Colour> tints, ReadOnlySpan<ushort> triangles)
    {
        for (var i = 0; i < at.Length; i++) Hashed((at[i], tints[i]));
        if (Hashed(at.Length)) return;
        var first = Reserve(null, at.Length, triangles.Length);
        for (var i = 0; i < at.Length; i++) Vertex(Vector2.Transform(at[i], ToScreen), default, Tint(tints[i]));
        foreach (var corner in triangles) corners[cornerCount++] = (ushort)(first + corner);
    }

    /// <summary>Finds out when an image has fewer pixels than are shown of it.</summary>
    void Judge(Image image, float pixels, float width, in Matrix3x2 place)
    {
        if (image.Coarseness == 1) return;
        var shown = width * new Vector2(place.M11, place.M12).Length() * below.ScaleX;
        if (shown > MostEnlarged * pixels / image.Coarseness) image.IsTooCoarse = true;
    }

    void Quad(Image? from, SKRect pixels, Vector2 low, Vector2 high, in Matrix3x2 place, SKColor tint)
    {
        if (from == Image.Coming) return;
        if (from == Image.White) from = null;
        if (!OnCard && (from == null || tint.WithAlpha(255) == SKColors.White && pixels is { Width: >= 1, Height: >= 1 }))
        {
            Box(from, pixels, low, high, place, tint);
            return;
        }
        var first = Reserve(from, 4, 6);
        Vertex(Vector2.Transform(new(low.X, high.Y), place), new(pixels.Left, pixels.Top), tint);
        Vertex(Vector2.Transform(high, place), new(pixels.Right, pixels.Top), tint);
        Vertex(Vector2.Transform(new(high.X, low.Y), place), new(pixels.Right, pixels.Bottom), tint);
        Vertex(Vector2.Transform(low, place), new(pixels.Left, pixels.Bottom), tint);
        ReadOnlySpan<byte> two = [0, 1, 2, 0, 2, 3];
        foreach (var corner in two) corners[cornerCount++] = (ushort)(first + corner);
    }

    void Vertex(Vector2 place, Vector2 texel, SKColor tint)
    {
        places[vertexCount] = new(place.X, place.Y);
        texels[vertexCount] = new(texel.X, texel.Y);
        colours[vertexCount++] = tint;
    }

    SKColor Tint(Colour colour) => new(Byte(colour.R), Byte(colour.G), Byte(colour.B), Byte(colour.A * Alpha));

    static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}
