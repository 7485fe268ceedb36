using System.Numerics;

namespace Engine;

public sealed class CircleShape : Shape
{
    [Stored] float radius = 0.5f;

    /// <summary>In units of the world; the larger scale of its object counts.</summary>
    public float Radius
    {
        get => radius;
        set { if (Finite.Accepts(this, "radius", value)) Change(ref radius, value); }
    }

    private protected override Outline Lay(in Matrix4x4 toScene)
    {
        var wide = new Vector2(toScene.M11, toScene.M12).Length();
        var high = new Vector2(toScene.M21, toScene.M22).Length();
        return Outline.Circle(Vector2.Transform(Offset, toScene), radius * Math.Max(wide, high));
    }
}
