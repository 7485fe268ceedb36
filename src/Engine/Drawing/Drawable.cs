using System.Numerics;

namespace Engine;

/// <summary>
/// A component that shows something. Sizes are in pixels of art: 100 of them are one unit of the world,
/// and one is one unit of the interface.
/// </summary>
public abstract class Drawable : Component
{
    /// <summary>Among its neighbours: lower is farther back.</summary>
    public int Order;

    [Stored] float alpha = 1;

    /// <summary>Passes to everything below its object.</summary>
    public float Alpha
    {
        get => alpha;
        set => alpha = Math.Clamp(value, 0, 1);
    }

    /// <summary>Stays with it.</summary>
    public Colour Colour = Colour.White;

    /// <summary>The length of a pixel of art in the scene, as large as the object is there.</summary>
    private protected float ArtInScene => View.ArtUnit(Object.InInterface) * MathF.Abs(Object.SceneScale.X);

    /// <summary>What is switched off isn't drawn, unless it only stops moving then.</summary>
    internal virtual bool Visible => On;

    protected internal virtual void Draw(Painter painter) { }

    Matrix3x2 before;
    long remembered = -1;

    /// <summary>Called before a step, if pictures between it and the last one will be drawn.</summary>
    internal virtual void Remember() => (before, remembered) = (InScene, Clock.Frame);

    /// <summary>Until the next step it is shown as it is after this one.</summary>
    private protected void Forget() => remembered = -1;

    /// <summary>It was in view before the last step.</summary>
    private protected bool Remembers => remembered == Clock.Frame - 1;

    /// <summary>From its own space to the scene, between the last two steps.</summary>
    internal Matrix3x2 At(float share, float farthest) => share < 1 && Remembers ? Interpolation.At(share, before, InScene, farthest) : InScene;

    Matrix3x2 InScene => View.Flat(Object.ToScene);

    /// <summary>A hash of how it was drawn last, and for how many pictures that has been the same.</summary>
    internal int LastHash, StillFor;

    /// <summary>Where its pictures come from.</summary>
    internal virtual IEnumerable<Atlas> Atlases => [];

    /// <summary>The corners of all it may show, in its own space. Out of view it isn't drawn; without corners it always is.</summary>
    protected internal virtual (Vector2 Low, Vector2 High)? Reach => null;
}
