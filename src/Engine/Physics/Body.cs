using System.Numerics;

namespace Engine;

/// <summary>
/// Moves its object. A free body falls, lands and is stopped by scenery; a led one follows only its velocity
/// and what code writes. Either way the object's place is the body's place.
/// </summary>
public sealed partial class Body : Component
{
    public bool Led;
    public float Mass = 1;
    /// <summary>Share of the common gravity that pulls it.</summary>
    public float Gravity = 1;
    /// <summary>Share of speed and spin that the air takes in a second.</summary>
    public float Drag;
    /// <summary>Share of speed that it springs back with.</summary>
    public float Bounce;
    /// <summary>How strongly the ground brakes it.</summary>
    public float Grip = 0.4f;
    /// <summary>Layers of the scenery that stops it.</summary>
    public string[] StoppedBy = ["Ground"];

    [Stored] Vector2 velocity;
    [Stored] float spin;
    Vector2 force;
    float torque;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity
    {
        get => velocity;
        set { if (Finite.Accepts(this, "velocity", value)) velocity = value; }
    }

    /// <summary>Degrees a second, against the clock.</summary>
    public float Spin
    {
        get => spin;
        set { if (Finite.Accepts(this, "spin", value)) spin = value; }
    }

    /// <summary>A force acts once, in the next step, however long that is.</summary>
    public void Push(Vector2 force)
    {
        if (Finite.Accepts(this, "force", force)) this.force += force;
    }

    /// <summary>The same for turning.</summary>
    public void Twist(float torque)
    {
        if (Finite.Accepts(this, "torque", torque)) this.torque += torque;
    }

    internal bool Listed;

    protected internal override void OnCreated() => Object.Body = this;

    protected internal override void OnShown() => Application.State<Space>().Add(this);

    protected internal override void OnDestroyed()
    {
        if (Object.Body == this) Object.Body = null;
    }
}
