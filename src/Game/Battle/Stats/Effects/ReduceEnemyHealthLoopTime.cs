/*
 * With each beat of the base loop, `ChangeHealth` gathers the living opponents that `Reaches`
 * accepts, and `StrikeAll` hits them 0.05 seconds later. The list `struck` carries them from one
 * step to the other. Subclasses narrow `Reaches` or replace `Strike`, and leave the timing alone.
 */
namespace Game;

/// <summary>Takes a share of their health from all opponents, in a beat. Bosses are spared.</summary>
public class ReduceEnemyHealthLoopTime(PlayerController hero) : TimeHealthLoop(hero)
{
    const float UntilFelt = 0.05f;

    readonly List<BaseCharacterController> struck = [];

    /// <summary>
    /// The value goes unused: it only had to be above 0 for the beat to get here. `Strike` works
    /// out the loss from each opponent's own health.
    /// </summary>
    protected override void ChangeHealth(float valueHealth)
    {
        if (ManagerModeBase.Instance is not { } battle) return;
        struck.Clear();
        foreach (var opponent in hero.isEnemy ? battle.listPlayers : battle.listEnemies)
            if (opponent is { isDead: false, stat: not null } and not EnemyController { isBoss: true } && Reaches(opponent))
                struck.Add(opponent);
        if (struck.Count > 0) Holder!.After(UntilFelt, StrikeAll);
    }

    void StrikeAll()
    {
        foreach (var opponent in struck)
            if (!opponent.isDead) Strike(opponent);
    }

    protected virtual bool Reaches(BaseCharacterController opponent) => true;

    protected virtual void Strike(BaseCharacterController opponent) =>
        opponent.Bleed(GetFinal(opponent.stat.health.Plain) * PlayerTakeDamage.Felt(hero));
}

/// <summary>Reaches only those near the hero.</summary>
public class CursedDoll(PlayerController hero) : ReduceEnemyHealthLoopTime(hero)
{
    const float Near = 5;

    protected override bool Reaches(BaseCharacterController opponent) =>
        opponent.CanHurt && MathF.Abs(opponent.positionX - hero.positionX) < Near;
}

/// <summary>Lets those near the hero bleed.</summary>
public sealed class BlackAcid(PlayerController hero) : CursedDoll(hero)
{
    readonly TimeBleed bleed = new(hero);

    public void Init(float ticks, float damage)
    {
        Time = 1;
        bleed.SetBleed(ticks, damage);
    }

    /// <summary>
    /// No bonus is set here, so a constant 1 gets the beat past the base's check for a value above
    /// 0.
    /// </summary>
    public override float GetFinal(float maximum = 0) => 1;

    protected override void Strike(BaseCharacterController opponent) => bleed.BleedTo(opponent);
}
