/*
 * Keeps a turret that fires salvos at fighters within its circle. Touches fill enemyOnTrigger with
 * those in reach; at each step of the cooldown, Aim picks targets from it into enemyTargeted, and
 * Salvo shoots at them one after another. Init sets the radius and starts the timer for the end,
 * and canShot stops new salvos once the end clip begins.
 */
namespace Game;

/// <summary>Stays where it was put, and shoots at those who come near.</summary>
public class SkillFireSpirit : MageSpell
{
    public CircleShape circleCollider2D = null!;
    public SceneObject mageBullet = null!, effectShoot = null!;

    /// <summary>
    /// Those in reach now, and those chosen. A chosen one stays a target after leaving the circle.
    /// </summary>
    readonly List<BaseCharacterController> enemyOnTrigger = [], enemyTargeted = [];
    bool canShot;
    float timeCoolDown;

    static StatsSkillFireSpirit Stats => ObjectDataManager.Instance.statsSkillFireSpirit;

    public override void Init(MageController mage)
    {
        base.Init(mage);
        circleCollider2D.Radius = Stats.distance;
        canShot = true;
        // Zero lets the first frame aim without waiting.
        timeCoolDown = 0;
        After(Stats.duration, End);
    }

    protected override void End()
    {
        // The object is still shown while its end clip plays, so shooting has to be stopped here.
        canShot = false;
        base.End();
    }

    protected override void OnHidden()
    {
        canShot = false;
        enemyOnTrigger.Clear();
        enemyTargeted.Clear();
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (FighterOf(other) is not { isDead: false } fighter || fighter == mage
            || fighter is PetController or EnemyController { OnlyPasses: true })
            return;
        // A monster with several shapes would otherwise be listed once for each.
        if (!enemyOnTrigger.Contains(fighter)) enemyOnTrigger.Add(fighter);
    }

    protected override void OnTouchEnd(Shape own, Shape other)
    {
        if (FighterOf(other) is { } fighter) enemyOnTrigger.Remove(fighter);
    }

    protected override void OnFrame(float deltaTime)
    {
        if (!canShot) return;
        if (timeCoolDown > 0 || mage.isDead)
        {
            timeCoolDown -= Clock.Delta;
            return;
        }
        // Set even when nobody is found: with a step of 2, someone who comes just afterwards waits
        // almost 2 seconds.
        timeCoolDown = Stats.timeStep;
        Aim();
        if (enemyTargeted.Count > 0) Run(Salvo());
    }

    /// <summary>Keeps its targets until they are dead.</summary>
    void Aim()
    {
        // Goes backwards, so that removing one doesn't skip the next.
        for (var i = enemyTargeted.Count - 1; i >= 0; i--)
            if (enemyTargeted[i] is { isDead: true } or { Object.Shown: false }) enemyTargeted.RemoveAt(i);
        // Fills only the free places: with a limit of 3 and one target left, two of four newcomers
        // are taken.
        foreach (var enemy in enemyOnTrigger)
            if (enemyTargeted.Count < mage.mageSkills.damageSkillFireSpirit.targetAttack && !enemy.isDead && !enemyTargeted.Contains(enemy)
                && MageController.CanAttackEnemy(enemy))
                enemyTargeted.Add(enemy);
    }

    IEnumerator<Wait> Salvo()
    {
        for (var i = 0; i < enemyTargeted.Count; i++)
        {
            if (i > 0) yield return Wait.Seconds(RandNumber.Random(Stats.deltaTime.X, Stats.deltaTime.Y));
            // During the wait the target may have died, or Aim or OnHidden may have shortened the
            // list, so both are checked again.
            if (i < enemyTargeted.Count && enemyTargeted[i] is { isDead: false } enemy && MageController.CanAttackEnemy(enemy))
                Shoot(enemy);
        }
    }

    void Shoot(BaseCharacterController enemy)
    {
        MageController.SetSkin(SmartPool.Spawn(effectShoot, Object.ScenePlace), mage);
        var spark = mage.Load(mageBullet, Object);
        spark.damageController.SetDamage(mage.mageSkills.damageSkillFireSpirit.MagicDamage, 1, true, false, 1, false);
        spark.SetTarget(mage, enemy);
    }
}
