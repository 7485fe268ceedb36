using System.Numerics;

namespace Engine;

/// Looks along z at the world, or at the interface when it hangs there.
public partial class Camera : Component
{
    internal const float UsualHalfHeight = 4.5f, UsualDepth = -50;

    /// Half the height of what is always in view, in units of the scene. An interface has 1.
    public float HalfHeight = UsualHalfHeight;

    /// Where it looks now.
    internal Vector2 Middle => new(Object.ScenePlace.X, Object.ScenePlace.Y);

    protected internal override void OnShown() => Application.State<Cameras>().Add(this);
    protected internal override void OnHidden() => Application.State<Cameras>().Remove(this);
}
