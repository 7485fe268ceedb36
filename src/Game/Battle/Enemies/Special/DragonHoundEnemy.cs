namespace Game;

/// <summary>Breathes a straight beam at where the hero was when it began.</summary>
public class DragonHoundEnemy : Component
{
    public EnemyController enemy = null!;
    /// <summary>The beam, drawn to its left with the length 1. It turns to its end.</summary>
    public SceneObject fire = null!, target = null!;
    /// <summary>What stops it.</summary>
    public string layer = "Ground";
    /// <summary>Appears where it strikes, at that mark.</summary>
    public SceneObject? effect;
    public string e_Hit = "";
    public float maxRay = 10, scale = 1;

    Vector3 startPos;
    bool hits;

    protected override void OnCreated()
    {
        startPos = target.Place;
        enemy.beginAttack.Add(this, Aim);
        enemy.skeletonAnimation!.Marked.Add(this, Strike);
    }

    protected override void OnShown() => (target.Place, hits) = (startPos, false);

    void Aim(StepAttack step)
    {
        if (ManagerModeBase.Instance?.GetPlayer() is not { } hero) return;
        enemy.FaceTo(hero.positionX);
        target.ScenePlace = hero.PosTargetAttack;
        var (from, to) = (fire.ScenePlace, target.ScenePlace);
        var way = new Vector2(to.X - from.X, to.Y - from.Y);
        if (way == default) way = new(0, -1);
        var hit = Space.Ray(new(from.X, from.Y), Vector2.Normalize(way), maxRay, layer);
        hits = hit != null;
        if (hit is { } end) target.ScenePlace = new(end.Point, to.Z);
        fire.Scale = fire.Scale with { X = scale * (hit?.Distance ?? maxRay) };
        fire.Turn = new(0, 0, MathF.Atan2(-way.Y, MathF.Abs(way.X)) * 180 / MathF.PI);
    }

    void Strike(TrackEntry entry, string mark)
    {
        if (mark != e_Hit || !hits || effect == null) return;
        hits = false;
        SmartPool.Spawn(effect, target.ScenePlace);
    }
}
