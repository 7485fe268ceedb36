/*
 * Flies the bomb through its stages, each started by the one before: StartMove glides it to the
 * top of a circle, OnFrame carries it round, Dive sends it down, and Land waits before
 * ExplodeRocket plays the blast. CreatePath must come before StartMove, which reads its points,
 * stats and effect. The timer of SetCanShoot runs beside the flight and only permits the dive.
 */
namespace Game;

/// <summary>The gunner's great bomb: it rises, circles over the fight until it may strike, and dives onto its target.</summary>
public class RocketController : Component
{
    const float High = 4.5f, Circle = 1, Aside = 2, Depth = -6.5f, Wide = 6;
    /// <summary>It leaves the circle only in this direction, in degrees.</summary>
    const float DiveFrom = 175, DiveTo = 185;
    /// <summary>Units around the target.</summary>
    const float Misses = 2, Sinks = 0.1f;

    BulletEffectController shootEffect = null!;
    StatsSkillMegaBomb data = null!;
    GunnerController? mController;
    Vector3 posToShoot, target, top, posLeft, posRight, posRotation;
    bool isCanShoot, isCircling;

    /// <summary>
    /// Both points are set in CreatePath alone, so the side holds for the whole flight. Equal X
    /// counts as left.
    /// </summary>
    bool isMoveRight => posToShoot.X < target.X;

    /// <summary>Anywhere in view: high up, and on the ground.</summary>
    public static Vector3 RandomPointSky() => RandomPoint(3);
    public static Vector3 RandomPointInMap() => RandomPoint(3);
    public static Vector3 RandomPointLand() => RandomPoint(0);

    static Vector3 RandomPoint(float low) =>
        new(ManagerStateCamera.Instance.Object.ScenePlace.X + RandNumber.Random(-Wide, Wide), RandNumber.Random(low, low + 0.5f), Depth);

    public void SetController(GunnerController gunner) => mController = gunner;

    public void CreatePath(Vector3 from, Vector3 aim, StatsSkillMegaBomb stats, BulletEffectController effect)
    {
        posToShoot = from;
        target = aim;
        data = stats;
        shootEffect = effect;
        // Takes back a permission already given, so SetCanShoot belongs after this call.
        isCanShoot = false;
        var middle = ManagerStateCamera.IsNull ? from.X : ManagerStateCamera.Instance.Object.ScenePlace.X;
        top = new(middle, High, Depth);
        posLeft = top with { X = middle - Aside };
        posRight = top with { X = middle + Aside };
        // The centre lies one radius below the top, at 4.5 - 1 = 3.5, so the glide ends exactly on
        // the circle.
        posRotation = top with { Y = High - Circle };
    }

    public void SetCanShoot(float time) => After(time, AllowShoot);

    void AllowShoot() => isCanShoot = true;

    public void StartMove()
    {
        shootEffect.PlayNormalRocketEffect();
        Fly([posToShoot, target, isMoveRight ? posRight : posLeft, top], data.TimeMoveToCircle, StartCircle);
    }

    void Fly(ReadOnlySpan<Vector3> way, float seconds, Action then) => Glide.Path(Object, way, seconds).Ease(Curve.Linear).Then(then);

    void StartCircle() => isCircling = true;

    protected override void OnFrame(float dt)
    {
        if (!isCircling) return;
        // If the permission comes during the climb or at another angle, the bomb circles on until
        // its turn is in this range.
        if (isCanShoot && Object.Turn.Z is >= DiveFrom and <= DiveTo)
        {
            Dive();
            return;
        }
        // A bomb sent right comes to the top from the right side, moving left, so it goes on
        // counter-clockwise, which is a positive turn.
        var turn = data.CircleSpeed * dt * (isMoveRight ? 1 : -1);
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        // The arm from the centre is rotated by this frame's step: (0, 1) turned by 90 degrees
        // becomes (-1, 0). Its length, the radius, stays the same.
        var arm = Object.ScenePlace - posRotation;
        Object.ScenePlace = posRotation + new Vector3(arm.X * cos - arm.Y * sin, arm.X * sin + arm.Y * cos, 0);
        Object.Turn += new Vector3(0, 0, turn);
    }

    void Dive()
    {
        // Otherwise OnFrame would go on moving the bomb against the glide.
        isCircling = false;
        shootEffect.PlaySpeedyRocketEffect();
        // The landing point is chosen only now, so it follows where the victim stands at the dive,
        // not the aim given to CreatePath.
        Fly([Object.ScenePlace, isMoveRight ? posRight : posLeft, LandingPoint()], data.TimeMoveToTarget, Land);
    }

    /// <summary>A place near its target; without one, near the gunner.</summary>
    Vector3 LandingPoint()
    {
        var ground = ManagerModeBase.Instance.groundY;
        var misses = RandNumber.Random(-Misses, Misses);
        return Target() is { isDead: false } victim ? new(victim.positionX + misses, ground, Depth)
            : new((mController?.positionX ?? 0) + misses, ground - Sinks, Depth);
    }

    /// <summary>
    /// In a duel an enemy gunner aims at the player, and any other at the enemy. Null in other
    /// modes sends the bomb down near the gunner.
    /// </summary>
    BaseCharacterController? Target() => ModeManager.Instance.CurrentModePlay switch
    {
        TypeMode.PVEMode or TypeMode.SurvivalMode or TypeMode.TrickMode or TypeMode.TryingHero => mController?.eController,
        TypeMode.PVPMode or TypeMode.Ladder => mController is { isEnemy: true }
            ? ManagerModeBase.Instance.GetPlayer()
            : ManagerModeBase.Instance.GetEnemy(),
        _ => null,
    };

    void Land()
    {
        shootEffect.PlayRocketOnGround();
        After(data.TimeDelayToExplode, ExplodeRocket);
    }

    void ExplodeRocket()
    {
        // Takes off the tilt of the flight before the blast. The end of that clip destroys the
        // effect's object.
        Object.Turn = default;
        shootEffect.PlayMegaBombEffect();
    }
}
