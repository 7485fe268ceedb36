namespace Engine;

/// An outline that touches and is touched. A trigger only tells; a solid one also stops bodies.
public abstract class Shape : Component
{
    public bool Trigger;

    public string Tag => Object.Tag;

    public readonly Notice<Shape, Shape> Touched = new(), Touching = new(), TouchEnded = new();
}
