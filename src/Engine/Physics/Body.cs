using System.Numerics;

namespace Engine;

/// Moves its object. A free body falls, lands and is stopped by scenery; a led one follows only its velocity
/// and what code writes. Either way the object's place is the body's place.
public sealed partial class Body : Component
{
    public bool Led;
    public float Mass = 1;
    /// Share of the common gravity that pulls it.
    public float Gravity = 1;
    /// Share of speed and spin that the air takes in a second.
    public float Drag;
    /// Share of speed that it springs back with.
    public float Bounce;
    /// How strongly the ground brakes it.
    public float Grip = 0.4f;
    /// Layers of the scenery that stops it.
    public string[] StoppedBy = ["Ground"];

    [Stored] Vector2 velocity;
    [Stored] float spin;
    Vector2 force;
    float torque;

    /// Units a second.
    public Vector2 Velocity
    {
        get => velocity;
        set { if (Finite.Accepts(this, "velocity", value)) velocity = value; }
    }

    /// Degrees a second, against the clock.
    public float Spin
    {
        get => spin;
        set { if (Finite.Accepts(this, "spin", value)) spin = value; }
    }

    /// A force acts once, in the next step, however long that is.
    public void Push(Vector2 force)
    {
        if (Finite.Accepts(this, "force", force)) this.force += force;
    }

    /// The same for turning.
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
