using System.Numerics;

namespace Engine;

/// <summary>Looks along z at the world, or at the interface when it hangs there.</summary>
public partial class Camera : Component
{
    internal const float UsualHalfHeight = 4.5f, UsualDepth = -50;

    /// <summary>Half the height of what is always in view, in units of the scene. An interface has 1.</summary>
    public float HalfHeight = UsualHalfHeight;

    /// <summary>Half of what it shows on this screen: wider and taller ones show more.</summary>
    public Vector2 HalfView => Screen.Size / 2 / UnitsPerPlace;

    /// <summary>From the scene to units of the interface, as pointers have them.</summary>
    public Vector2 ToScreen(Vector3 place) => (place.Flat() - Place) * UnitsPerPlace;

    public Vector2 ToWorld(Vector2 onScreen) => Place + onScreen / UnitsPerPlace;

    /// <summary>Where it looks now, shakes included.</summary>
    internal Vector2 Middle => Place + shaken;

    (Vector2 Middle, float HalfHeight, long Frame) remembered;

    /// <summary>Called before a step, if pictures between it and the last one will be drawn.</summary>
    internal void Remember() => remembered = (Middle, HalfHeight, Clock.Frame);

    /// <summary>Where it looks between the last two steps. A jump is shown as a cut.</summary>
    internal (Vector2 Middle, float HalfHeight) At(float share) =>
        share >= 1 || remembered.Frame != Clock.Frame - 1 || Vector2.Distance(remembered.Middle, Middle) > HalfHeight / 4 ? (Middle, HalfHeight)
        : (Interpolation.At(share, remembered.Middle, Middle), Interpolation.At(share, remembered.HalfHeight, HalfHeight));

    Vector2 Place => Object.ScenePlace.Flat();
    float UnitsPerPlace => View.InterfaceUnits / HalfHeight;

    protected internal override void OnShown() => Application.State<Cameras>().Add(this);
    protected internal override void OnHidden() => Application.State<Cameras>().Remove(this);

    internal void Advance(float dt)
    {
        Go(dt);
        AdvanceShake(dt);
    }
}
