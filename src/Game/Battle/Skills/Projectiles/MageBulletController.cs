namespace Game;

/// <summary>Along a curve, or always turning towards the target.</summary>
public enum TypeBulletMage { Curve, Target }

/// <summary>A star that finds its way: along one of several curves, to whoever it was sent to.</summary>
public class MageBulletController : Component
{
    const float UntilGone = 0.2f, Depth = -7;

    /// <summary>The share of a turn that it makes in a frame, and how near is there.</summary>
    const float Turns = 0.2f, There = 0.1f;
    const float FramesASecond = 60;
    static readonly Vector3 Down = new(0, 0, -90);

    /// <summary>It draws one each time.</summary>
    public List<BezierSpline> splines = [];
    /// <summary>Units a second at the start, and how many more at the end.</summary>
    public float speedCurve, gains;
    /// <summary>The same for one that turns after its target, by the share of the way that it has made.</summary>
    public float speedTarget;
    /// <summary>What flies, with its damage box. The object itself stays where it was sent from.</summary>
    public SceneObject bullet = null!;
    public SceneObject effectExpo = null!;
    public ShooterDamageController damageController = null!;

    BezierSpline? spline;
    MageController? mageController;
    BaseCharacterController? targetEnemy;
    SceneObject? aim;
    Vector2 end;
    TypeBulletMage typeBulletMage;
    float progress, maxDistance;
    bool isDeSpawn;

    protected override void OnStarted() => bullet.Get<Shape>()!.Touched.Add(this, (_, other) => Meet(other));

    protected override void OnShown()
    {
        isDeSpawn = false;
        progress = 0;
        bullet.On = true;
        bullet.Place = default;
    }

    protected override void OnHidden() => (targetEnemy, aim) = (null, null);

    /// <summary>Follows him, as long as he lives.</summary>
    public void SetTarget(MageController mage, BaseCharacterController enemy, TypeBulletMage type = TypeBulletMage.Curve)
    {
        targetEnemy = enemy;
        aim = enemy.AimedAt;
        SetTarget(mage, aim.ScenePlace, type);
    }

    public void SetTarget(MageController mage, Vector3 place, TypeBulletMage type = TypeBulletMage.Curve)
    {
        (mageController, end) = (mage, new(place.X, place.Y));
        (typeBulletMage, maxDistance, bullet.Turn) = (type, 0, Down);
        spline = splines[RandNumber.Random(0, splines.Count)];
        Object.ScenePlace = Object.ScenePlace with { Z = Depth };
    }

    protected override void OnFrameLate(float deltaTime)
    {
        if (isDeSpawn || spline == null) return;
        if (targetEnemy is { isDead: false, Object.Shown: true } && aim.IsAlive()) end = new(aim!.ScenePlace.X, aim.ScenePlace.Y);
        var here = bullet.ScenePlace;
        // At the end of its way it has had a step to touch somebody.
        if (progress >= 1 || !ManagerMapBase.IsNull && here.Y <= ManagerMapBase.Instance.posStartPlayer.ScenePlace.Y)
        {
            DeSpawn();
            return;
        }
        if (typeBulletMage == TypeBulletMage.Target)
        {
            if (aim.IsAlive()) TurnAfter(here);
            return;
        }
        var from = new Vector2(Object.ScenePlace.X, Object.ScenePlace.Y);
        var way = end - from;
        progress = Math.Min(1, progress + Clock.Delta * (speedCurve + gains * progress) / Math.Max(way.Length(), 0.1f));
        var (place, heading) = (from + Along(way, spline.GetPoint(progress)), Along(way, spline.GetDirection(progress)));
        bullet.ScenePlace = new(place, here.Z);
        bullet.Turn = new(0, 0, MathF.Atan2(heading.Y, heading.X) * 180 / MathF.PI);
    }

    void TurnAfter(Vector3 here)
    {
        var way = end - new Vector2(here.X, here.Y);
        var distance = way.Length();
        if (distance < There)
        {
            DeSpawn();
            return;
        }
        maxDistance = Math.Max(maxDistance, distance);
        var off = MathF.IEEERemainder(MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - bullet.Turn.Z, 360);
        bullet.Turn += new Vector3(0, 0, off * (1 - MathF.Pow(1 - Turns, Clock.Delta * FramesASecond)));
        var (sin, cos) = MathF.SinCos(bullet.Turn.Z * MathF.PI / 180);
        bullet.ScenePlace += new Vector3(cos, sin, 0) * (speedTarget + gains * (1 - distance / maxDistance)) * Clock.Delta;
    }

    /// <summary>The curve is stretched from here to there, and turned along. It bends up on both sides.</summary>
    static Vector2 Along(Vector2 way, Vector2 point)
    {
        var bend = way.X < 0 ? -point.Y : point.Y;
        return new(way.X * point.X - way.Y * bend, way.Y * point.X + way.X * bend);
    }

    void Meet(Shape other)
    {
        if (isDeSpawn) return;
        var victim = other.Object.Get<ColliderChildEnemy>()?.controler ?? other.Object.Get<BaseCharacterController>();
        // It flies on to the part that can be hit.
        if (victim is EnemyController { useColliderChild: true } && victim.Object == other.Object) return;
        if (victim is { CanHurt: true, isDead: false } and not PetController && victim != mageController) DeSpawn();
    }

    void DeSpawn()
    {
        isDeSpawn = true;
        var burst = SmartPool.Spawn(effectExpo, bullet.ScenePlace);
        if (mageController != null) MageController.SetSkin(burst, mageController);
        bullet.On = false;
        After(UntilGone, Leave);
    }

    void Leave() => SmartPool.Despawn(Object);
}
