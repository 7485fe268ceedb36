using System.Numerics;

namespace Engine;

/// A part of the interface with a size. Its place is where the pivot stands.
public class Widget : Drawable
{
    [Stored] float width = 100, height = 100;

    public float Width
    {
        get => width;
        set { if (width != value) { width = value; OnResized(); } }
    }

    public float Height
    {
        get => height;
        set { if (height != value) { height = value; OnResized(); } }
    }

    /// (0, 0) is the lower left corner, (1, 1) the upper right one.
    public Vector2 Pivot = new(0.5f, 0.5f);

    /// Among the widgets of its panel: higher lies on top.
    public int Depth;

    /// Corners in its object's own space, in pixels of art.
    public (Vector2 Low, Vector2 High) Box
    {
        get
        {
            var low = new Vector2(-Pivot.X * width, -Pivot.Y * height);
            return (low, low + new Vector2(width, height));
        }
    }

    protected internal override (Vector2 Low, Vector2 High)? Reach => Box;

    protected virtual void OnResized() { }
}
