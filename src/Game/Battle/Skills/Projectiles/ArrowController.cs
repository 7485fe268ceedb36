namespace Game;

/// <summary>Something thrown: straight, or in an arc onto its target. It sticks where it lands.</summary>
public class ArrowController : Component
{
    const string Impact = "Effect", TagGround = "ground", TagHero = "Player";
    const float UntilCleared = 5, LongestFlight = 8;

    /// <summary>Flies in an arc, and points along it.</summary>
    public bool isPrabon, isRotatePrabon;
    /// <summary>Its motion has a state "Effect" for the impact.</summary>
    public bool isEff;
    /// <summary>Flies on through heroes.</summary>
    public bool throwPlayer;
    /// <summary>Of a straight throw, in units a second.</summary>
    public float speed;
    public bool isRotateXoay;
    /// <summary>How hard it is spun.</summary>
    public float rotateXoay = 300;

    bool isGround;

    Body rigitBody => field ??= Get<Body>()!;
    Shape myCollider => field ??= Get<Shape>()!;
    Action leave => field ??= Leave;

    protected override void OnShown()
    {
        isGround = false;
        Stop();
    }

    void Stop()
    {
        rigitBody.Led = true;
        rigitBody.Velocity = default;
        rigitBody.Spin = 0;
        myCollider.On = false;
    }

    /// <param name="angle">Of the arc at its start, in degrees.</param>
    public void ShootRange(Vector3 target, float angle)
    {
        isGround = false;
        rigitBody.Led = false;
        myCollider.On = true;
        var way = target - Object.ScenePlace;
        var arc = isPrabon ? BallisticVel(way, angle) : default;
        if (isPrabon) Object.Turn = new(0, 0, angle);
        rigitBody.Velocity = isPrabon && float.IsFinite(arc.X) && float.IsFinite(arc.Y) ? arc : Straight(way);
        if (isRotateXoay) rigitBody.Twist(rotateXoay);
        // What flies out of the world comes back, too.
        After(LongestFlight, leave);
    }

    /// <summary>A little further and higher than the target, so that it clears the ground.</summary>
    Vector2 Straight(Vector3 way) => Vector2.Normalize(new(way.X > 0 ? way.X + 1 : way.X - 1, way.Y + 1)) * speed;

    static Vector2 BallisticVel(Vector3 way, float angle)
    {
        if (way.X == 0) return new(way.X, way.Y);
        var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
        var slope = sin / cos;
        var length = new Vector3(2 * way.X, 2, way.Z).Length();
        var strength = MathF.Sqrt((length + way.Y / slope) * Space.Gravity.Length() / (2 * sin * cos));
        var throwing = Vector3.Normalize(new(2 * way.X, length * slope, way.Z)) * strength;
        return new(throwing.X, throwing.Y);
    }

    protected override void OnPhysics(float dt)
    {
        if (!isRotatePrabon || isGround || rigitBody.Velocity == default) return;
        var way = rigitBody.Velocity;
        Object.Turn = new(0, 0, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (isGround) return;
        if (other.Tag == TagGround && rigitBody.Velocity.Y < 0 || other.Tag == TagHero && !throwPlayer) Land();
    }

    void Land()
    {
        isGround = true;
        Stop();
        Cancel(leave);
        if (isEff) Get<Motion>()?.Play(Impact);
        After(isEff ? UntilCleared : 0, leave);
    }

    void Leave() => SmartPool.Despawn(Object);
}
