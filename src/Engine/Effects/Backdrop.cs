using System.Numerics;

namespace Engine;

/// <summary>
/// A layer of a map: its picture repeats sideways across the whole view. Its object stands where the drawing's upper
/// edge is. Of its colour only the opacity counts: to tint a whole screen takes a processor too long.
/// </summary>
public class Backdrop : Drawable
{
    public Atlas? Atlas;
    public string Sprite = "";

    /// <summary>How far the picture is shifted to the left, in its own widths.</summary>
    public Vector2 Offset;

    /// <summary>Its share of the camera's way: 0 stays with the camera, 1 stands in the world.</summary>
    public float Speed;

    Vector2 before;

    internal override void Remember()
    {
        base.Remember();
        before = Offset;
    }

    internal override IEnumerable<Atlas> Atlases => Atlas is { } own ? [own] : [];

    protected internal override void Draw(Painter painter)
    {
        if (Atlas?.Find(Sprite) is not { } picture || !Matrix3x2.Invert(painter.ToScreen, out var back)) return;
        // The view in the layer's own space. Beyond the drawing its outermost rows go on: tall screens show more.
        var (first, last) = (Vector2.Transform(new(0, painter.Size.Y), back), Vector2.Transform(new(painter.Size.X, 0), back));
        var (high, low) = (picture.Origin.Y, picture.Origin.Y - picture.Size.Y);
        var shift = (Remembers ? Interpolation.At(painter.Share, before.X, Offset.X) : Offset.X) * picture.Size.X + (Speed - 1) * (first.X + last.X) / 2;
        var (from, to) = ((first.X + shift) * picture.PixelsPerUnit, (last.X + shift) * picture.PixelsPerUnit);
        var (top, bottom) = (picture.Pixels.Top, picture.Pixels.Bottom);
        Rows(high, low, top, bottom);
        // Without it a row of the screen may belong to neither.
        const float overlap = 0.03f;
        var clear = picture.Atlas.Image.Clear;
        if (last.Y > high && !clear.First) Rows(last.Y, high - overlap, top, top + 0.5f);
        if (first.Y < low && !clear.Last) Rows(low + overlap, first.Y, bottom - 0.5f, bottom);

        void Rows(float upper, float lower, float upperRow, float lowerRow) =>
            painter.Repeat(picture.Atlas.Image, new(from, upperRow, to, lowerRow), new(first.X, lower), new(last.X, upper), Colour.A);
    }
}
