namespace Game;

/// <summary>A boss on a mount. When the mount has had enough it throws the rider, who fights on alone.</summary>
public class ManagerBoss1 : Component
{
    const int RiderState = 1;

    /// <summary>How far from the hero the rider lands, how fast he is thrown up, and the seconds that it takes.</summary>
    const float Clear = 3.2f, ThrownUp = 7, FlightTime = 0.6f;

    public EnemyController enemyBossHero = null!, enemyBossHouser = null!;
    public BossAI0 bossAIHero = null!, bossAIHouse = null!;
    public Body rigitBossHero = null!, rigitBossHouser = null!;
    /// <summary>What hurts whoever stands in the way of the mount.</summary>
    public SceneObject? colliderHourseDamage;
    /// <summary>Seen and heard while the mount gallops.</summary>
    public SceneObject? effectBoss;

    bool isSeen;

    protected override void OnCreated() => enemyBossHouser.healthsToCome = 1;

    protected override void OnStarted()
    {
        bossAIHouse.On = true;
        bossAIHero.On = false;
        var fights = !enemyBossHouser.isSpecial;
        if (colliderHourseDamage != null) colliderHourseDamage.On = fights;
        if (effectBoss != null) effectBoss.On = fights;
        if (!fights)
        {
            enemyBossHouser.CanHurt = false;
            enemyBossHouser.stat.moveSpeed.BaseValue++;
            return;
        }
        enemyBossHouser.RecoveryFullHP();
        this.When<EnemyController>(EventID.KillEnemy, ChangetoHero);
    }

    protected override void OnSeen() => isSeen = true;
    protected override void OnUnseen() => isSeen = false;

    /// <summary>Nothing hurts them out of sight.</summary>
    protected override void OnFrame(float dt)
    {
        if (enemyBossHouser is not { isSpecial: false, isDead: false }) return;
        enemyBossHouser.CanHurt = isSeen;
        if (effectBoss != null) effectBoss.On = enemyBossHouser.typeMoveChar == TypeMove.Run;
    }

    public void ChangetoHero(EnemyController e)
    {
        if (e != enemyBossHouser) return;
        if (effectBoss != null) effectBoss.On = false;
        if (colliderHourseDamage != null) colliderHourseDamage.On = false;
        var rider = enemyBossHero;
        rider.Object.MoveTo(null);
        rider.OnSpawn();
        rider.id = e.id;
        rider.targetTransform = e.targetTransform;
        if (e.dataLevelConfig is { dataState.Count: > RiderState } levels) rider.dataLevel = levels.dataState[RiderState].dataLevel;
        rider.Level.SetLevel(e.Level.Lv);
        rider.UpdateInfo();
        enemyBossHouser.On = false;
        rigitBossHouser.Led = true;
        rigitBossHero.Led = false;
        rider.CheckFall();
        ThrowClear();
        bossAIHouse.On = false;
        rider.eventAfterFall = TurnOnAIHero;
        this.PostEvent(EventID.ChangeHero, rider);
        this.PostEvent(EventID.SpawnEnemy, rider);
        rider.RecoveryFullHP();
    }

    /// <summary>Throws the rider in an arc, so that he doesn't land on the hero.</summary>
    void ThrowClear()
    {
        if (ManagerModeBase.Instance?.mController is not { } hero || ManagerStateCamera.IsNull) return;
        var (own, gates) = (enemyBossHero.positionX, ManagerStateCamera.Instance);
        var away = own < hero.positionX ? -1 : 1;
        var lands = hero.positionX + away * Clear;
        if (gates.IsOutOfGate(lands) != 0) lands = hero.positionX - away * Clear;
        rigitBossHero.Velocity = new((lands - own) / FlightTime, ThrownUp);
    }

    public void TurnOnAIHero() => bossAIHero.On = true;
}
