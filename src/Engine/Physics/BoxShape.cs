/*
 * Carries half a width and half a height through the object's matrix as vectors, so turn, scale
 * and mirroring all reach the outline.
 */
using System.Numerics;

namespace Engine;

public sealed class BoxShape : Shape
{
    [Stored] Vector2 size = Vector2.One;

    /// <summary>Width and height in units of the world.</summary>
    public Vector2 Size
    {
        get => size;
        set { if (Finite.Accepts(this, "size", value)) Change(ref size, value); }
    }

    private protected override Outline Lay(in Matrix4x4 toScene)
    {
        // Size 0 still leaves half sides of 0.001; a negative size counts by its amount.
        var half = Vector2.Max(Vector2.Abs(size) / 2, new(0.001f));
        return Outline.Box(
            Vector2.Transform(Offset, toScene),
            Vector2.TransformNormal(new(half.X, 0), toScene),
            Vector2.TransformNormal(new(0, half.Y), toScene));
    }
}
