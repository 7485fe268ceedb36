/*
 * Ties the boss bar and the boss warning to what happens in the battle. OnStarted hides the bar
 * and listens; a spawn, a change of rider or a call for the bar all end in ShowProcessHp, which
 * hands the monster to the bar.
 */
namespace Game;

/// <summary>The screen of a battle that bosses come to.</summary>
public abstract class ControlUIBossBase : ControlUIModeBase
{
    public SceneObject warningBoss = null!;
    public ControlUIBossHP processBossHp = null!;

    /// <summary>A boss who goes on without his horse. He was announced together with it.</summary>
    EnemyController? thrown;

    protected override void OnStarted()
    {
        base.OnStarted();
        processBossHp.Object.On = false;
        this.When<BaseCharacterController>(EventID.SpawnEnemy, fighter =>
        {
            if (fighter is EnemyController monster) ShowProcessHp(monster);
        });
        this.When<EnemyController>(EventID.ChangeHero, rider =>
        {
            thrown = rider;
            ShowProcessHp(rider);
        });
        this.When<EnemyController>(EventID.ShowHealthBoss, ShowProcessHp);
    }

    public void ShowProcessHp(EnemyController monster)
    {
        // Passes only when exactly one flag is set: ordinary monsters, and those with both, leave
        // the bar as it is.
        if (monster.isBoss == monster.isSpecial) return;
        processBossHp.Object.On = true;
        processBossHp.Init(monster);
    }

    public override void ShowWarning(EnemyController monster)
    {
        if (monster.isBoss) (Battle as ManagerPVEMode)?.PlayBossTune();
        // Stands after the tune, so a thrown rider who is a boss still gets his music but no
        // second warning.
        if (monster == thrown) return;
        if (monster is { isBoss: true, isSpecial: false }) Warn(warningBoss);
        else base.ShowWarning(monster);
    }
}
