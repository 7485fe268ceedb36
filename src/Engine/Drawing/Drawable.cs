using System.Numerics;

namespace Engine;

/// A component that shows something. Sizes are in pixels of art: 100 of them are one unit of the world,
/// and one is one unit of the interface.
public abstract class Drawable : Component
{
    /// Among its neighbours: lower is farther back.
    public int Order;

    [Stored] float alpha = 1;

    /// Passes to everything below its object.
    public float Alpha
    {
        get => alpha;
        set => alpha = Math.Clamp(value, 0, 1);
    }

    /// Stays with it.
    public Colour Colour = Colour.White;

    /// The length of a pixel of art in the scene, as large as the object is there.
    private protected float ArtInScene => View.ArtUnit(Object.InInterface) * MathF.Abs(Object.SceneScale.X);

    /// What is switched off isn't drawn, unless it only stops moving then.
    internal virtual bool Visible => On;

    protected internal virtual void Draw(Painter painter) { }

    /// Where its pictures come from.
    internal virtual IEnumerable<Atlas> Atlases => [];

    /// The corners of all it may show, in its own space. Out of view it isn't drawn; without corners it always is.
    protected internal virtual (Vector2 Low, Vector2 High)? Reach => null;
}
