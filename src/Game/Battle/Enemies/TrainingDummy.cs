/*
 * Builds its own stats, then goes through a cycle of dying and rising that timers drive. OnStarted
 * calls UpdateInfo, which sets up the stats and ends in Rise; OnDead locks out further hits and
 * schedules StandUp, which in turn schedules Rise. KillEnemy and SpawnEnemy are posted in each
 * cycle, so listeners see a death and then a new arrival.
 */
namespace Game;

/// A straw man: it takes every hit, falls, and stands up again.
public class TrainingDummy : EnemyController
{
    const float UntilUp = 1.6f, RisingTime = 0.4f;

    public float health = 900, defence = 20;
    /// The clip that brings it back on its feet.
    public string a_rise = "", a_getHurt = "";
    public Picture? life;

    /// How far a blow throws it.
    public Vector2 throwOut = new(1.2f, 1.4f);

    protected override void OnStarted()
    {
        base.OnStarted();
        UpdateInfo();
        this.PostEvent(EventID.SpawnEnemy, this);
    }

    public override void UpdateInfo()
    {
        stat = new StatEnemyController(this);
        ((StatEnemyController)stat).InitStats(
            new(0, 0, defence, health, 1, 0, 1, 0, default, 0),
            new() { hp = 1, damage = 1, def = 1, attackSpeed = 1, critDamage = 1, critRate = 1 });
        // The listener hangs on the health of this stat object, so each rebuild has to attach it
        // again.
        stat.health.OnChange.Add(this, ShowLife);
        Rise();
    }

    void ShowLife(float share)
    {
        if (life != null) life.Share = share;
    }

    void Rise()
    {
        RecoveryFullHP();
        CanHurt = true;
        skeletonAnimation?.Play(0, a_idle, loop: true);
    }

    public override void SetFall()
    {
        skeletonAnimation?.Play(1, a_getHurt);
        // With no hero, from equals its own position and it flies right. Dummy at 3, hero at 5: X
        // is -1.2, away from him.
        var from = ManagerModeBase.Instance.GetPlayer()?.positionX ?? positionX;
        if (rigitBody != null) rigitBody.Velocity = throwOut with { X = positionX < from ? -throwOut.X : throwOut.X };
    }

    public override void SetFallAndPushBack(in DamageAttack hit) => SetFall();

    public override void OnDead()
    {
        base.OnDead();
        CanHurt = false;
        skeletonAnimation?.ClearAll();
        skeletonAnimation?.Play(0, a_die);
        this.PostEvent(EventID.KillEnemy, this);
        After(UntilUp, StandUp);
    }

    void StandUp()
    {
        skeletonAnimation?.Play(0, a_rise);
        this.PostEvent(EventID.SpawnEnemy, this);
        After(RisingTime, Rise);
    }
}
