using System.Numerics;

namespace Engine;

/// <summary>A part of the interface with a size. Its place is where the pivot stands.</summary>
public class Widget : Drawable
{
    [Stored] float width = 100, height = 100;

    public float Width
    {
        get => width;
        set { if (width != value) { width = value; Resized(); } }
    }

    public float Height
    {
        get => height;
        set { if (height != value) { height = value; Resized(); } }
    }

    /// <summary>(0, 0) is the lower left corner, (1, 1) the upper right one.</summary>
    public Vector2 Pivot = new(0.5f, 0.5f);

    /// <summary>Among the widgets of its panel: higher lies on top.</summary>
    public int Depth;

    /// <summary>Corners in its object's own space, in pixels of art.</summary>
    public virtual (Vector2 Low, Vector2 High) Box
    {
        get
        {
            var low = new Vector2(-Pivot.X * width, -Pivot.Y * height);
            return (low, low + new Vector2(width, height));
        }
    }

    protected internal override (Vector2 Low, Vector2 High)? Reach => Box;

    /// <summary>The same corners in the space of another object.</summary>
    public (Vector2 Low, Vector2 High) BoxIn(SceneObject space)
    {
        var ((low, high), lead) = (Box, Object.ToScene * space.FromScene);
        var (a, b) = (At(low), At(high));
        return (Vector2.Min(a, b), Vector2.Max(a, b));

        Vector2 At(Vector2 corner) => Vector3.Transform(new(corner, 0), lead).Flat();
    }

    /// <summary>Of its box, in units of the interface.</summary>
    public Vector2 Middle
    {
        get
        {
            var (low, high) = Box;
            return Vector3.Transform(new((low + high) / 2, 0), Object.ToScene).Flat() / Screen.Unit;
        }
    }

    /// <summary>Whether a place of the interface lies in its box.</summary>
    internal bool Covers(Vector2 place)
    {
        // What has shrunk to nothing lies nowhere.
        if (!Matrix4x4.Invert(Object.ToScene, out var fromScene)) return false;
        var ((low, high), own) = (Box, Vector3.Transform(new(place * Screen.Unit, 0), fromScene));
        return own.X >= low.X && own.Y >= low.Y && own.X <= high.X && own.Y <= high.Y;
    }

    void Resized()
    {
        OnResized();
        if (Created) Anchor.HoldBelow(Object);
    }

    protected virtual void OnResized() { }
}
