namespace Game;

/// <summary>A star that finds its way: along one of several curves, to whoever it was sent to.</summary>
public class MageBulletController : Component
{
    const float UntilGone = 0.2f, Depth = -7;

    /// <summary>It draws one each time.</summary>
    public List<BezierSpline> splines = [];
    /// <summary>Units a second at the start, and how many more at the end.</summary>
    public float speedCurve, gains;
    /// <summary>What flies, with its damage box. The object itself stays where it was sent from.</summary>
    public SceneObject bullet = null!;
    public SceneObject effectExpo = null!;
    public ShooterDamageController damageController = null!;

    BezierSpline? spline;
    MageController? mageController;
    BaseCharacterController? targetEnemy;
    SceneObject? aim;
    Vector2 end;
    float progress;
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
    public void SetTarget(MageController mage, BaseCharacterController enemy)
    {
        targetEnemy = enemy;
        aim = enemy.AimedAt;
        SetTarget(mage, aim.ScenePlace);
    }

    public void SetTarget(MageController mage, Vector3 place)
    {
        (mageController, end) = (mage, new(place.X, place.Y));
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
        var from = new Vector2(Object.ScenePlace.X, Object.ScenePlace.Y);
        var way = end - from;
        progress = Math.Min(1, progress + Clock.Delta * (speedCurve + gains * progress) / Math.Max(way.Length(), 0.1f));
        var (place, heading) = (from + Along(way, spline.GetPoint(progress)), Along(way, spline.GetDirection(progress)));
        bullet.ScenePlace = new(place, here.Z);
        bullet.Turn = new(0, 0, MathF.Atan2(heading.Y, heading.X) * 180 / MathF.PI);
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
