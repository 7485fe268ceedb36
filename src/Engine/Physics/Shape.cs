using System.Numerics;

namespace Engine;

/// <summary>
/// An outline that touches and is touched. A trigger only tells; a solid one also stops bodies.
/// It belongs to the nearest body on or above its object; solid ones without a body are scenery.
/// </summary>
public abstract class Shape : Component
{
    public bool Trigger;

    [Stored] Vector2 offset;

    /// <summary>Its middle in its object's own space, in units of the world.</summary>
    public Vector2 Offset
    {
        get => offset;
        set { if (Finite.Accepts(this, "offset", value)) Change(ref offset, value); }
    }

    public string Tag => Object.Tag;

    public readonly Notice<Shape, Shape> Touched = new(), Touching = new(), TouchEnded = new();

    /// <summary>New each time it becomes shown: off and on again makes new touches.</summary>
    internal int Showing;
    internal bool Listed;
    internal Body? Body;
    /// <summary>Whether anybody wants to hear of a touch that lasts.</summary>
    internal bool Feels;

    Outline outline;
    int moves = -1;

    internal ref readonly Outline Outline
    {
        get
        {
            ref readonly var toScene = ref Object.ToScene;
            if (moves == Object.Moves) return ref outline;
            moves = Object.Moves;
            outline = Lay(toScene);
            return ref outline;
        }
    }

    private protected abstract Outline Lay(in Matrix4x4 toScene);

    private protected void Change<T>(ref T field, T value)
    {
        field = value;
        moves = -1;
    }

    protected internal override void OnShown() => Application.State<Space>().Add(this);

    protected internal override void OnHidden() => Showing = 0;

    /// <summary>Looks up anew what may have changed since the last step.</summary>
    internal void Refresh()
    {
        Body = FindBody();
        Feels = Touching.Any;
        foreach (var component in Object.components) Feels |= component.Hooks.Has(Hook.Touching);
    }

    Body? FindBody()
    {
        for (var here = Object; here != null; here = here.Parent)
            if (here.Body != null) return here.Body;
        return null;
    }
}
