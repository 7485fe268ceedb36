namespace Game;

/// <summary>A boss with one set of attacks for a far hero and one for a near hero. It never does the same twice in a row.</summary>
public abstract class RovingBossAI : EnemyAIMain
{
    /// <summary>It appears so far from the hero.</summary>
    const float Beside = 5;

    /// <summary>Seconds of walking without a blow, after which it chooses another attack.</summary>
    const float Patience = 2;

    /// <summary>A factor on its speed when it only passes through.</summary>
    public float speed = 2;
    /// <summary>How big it is then, and how far behind the others it is drawn.</summary>
    public float scaleIsSpeciall = 0.6f;
    public int layerSpeciall;

    /// <summary>Which of its attacks it draws from, and how likely each is.</summary>
    public List<IndexRandom> attackRange = [], attackBite = [];
    /// <summary>Beyond it the hero is far.</summary>
    public float deltaAttackRangeOrBite;

    public int lastIndexAttack { get; private set; }

    Vector3 scaleBoss;
    int layerBoss;

    protected Figure figure => controller.skeletonAnimation!;

    protected static PlayerController? Hero => ManagerModeBase.Instance?.mController;

    protected override float LongestWalk => Patience;

    protected RovingBossAI() => maxDirTar = 0.1f;

    protected override void OnCreated()
    {
        scaleBoss = Object.Scale;
        layerBoss = figure.Order;
        figure.Marked.Add(this, HandleEvent);
    }

    protected abstract void HandleEvent(TrackEntry entry, string mark);

    protected override void StartAnew()
    {
        lastIndexAttack = -1;
        var passes = controller.isSpecial;
        controller.isFly = passes;
        if (controller.rigitBody is { } body) (body.Led, body.Velocity) = (passes, body.Velocity with { Y = 0 });
        Object.Scale = passes ? new(scaleIsSpeciall, scaleIsSpeciall, 1) : scaleBoss;
        figure.Order = passes ? layerSpeciall : layerBoss;
        if (passes) BeginPassing();
        else AppearBeside();
    }

    /// <summary>Appears beside the hero, on the side with more room.</summary>
    void AppearBeside()
    {
        if (Hero is not { } hero || ManagerStateCamera.IsNull) return;
        var x = hero.positionX < ManagerStateCamera.Instance.Object.ScenePlace.X ? hero.positionX + Beside : hero.positionX - Beside;
        controller.SetPosition(controller.Object.ScenePlace with { X = x });
        controller.FaceTo(hero.positionX);
    }

    /// <summary>Begins its way through the battle, when it only passes.</summary>
    protected abstract void BeginPassing();

    protected override void Act() => AIEnemyNew2();

    protected override int Pick(int attacks)
    {
        var distance = Hero is { } hero ? MathF.Abs(hero.transformPosAnim.ScenePlace.X - controller.positionX) : 0;
        var table = distance > deltaAttackRangeOrBite ? attackRange : attackBite;
        lastIndexAttack = IndexRandom.Draw(table, index => index != lastIndexAttack && Admits(index)) ?? DrawAgain(table);
        return lastIndexAttack;
    }

    int DrawAgain(List<IndexRandom> table)
    {
        Log.Warning($"{Object.Name} has nothing else to do.");
        return IndexRandom.Draw(table, Admits) ?? table[0].index;
    }

    /// <summary>Whether it can do that now.</summary>
    protected abstract bool Admits(int attack);
}
