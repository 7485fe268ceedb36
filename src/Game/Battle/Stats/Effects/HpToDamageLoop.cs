namespace Game;

/// <summary>
/// Holds the share of their health that a hero's opponents lose in a beat, and takes from its own fighter what the
/// opponent's says.
/// </summary>
public abstract class HpToDamageLoop(BaseCharacterController fighter) : IndependantAttribute, IItemEffect
{
    /// <summary>By then the opponent stands in the battle, too.</summary>
    const float UntilMet = 1;
    const float Least = 1;

    /// <summary>Seconds.</summary>
    float time;

    public void Init(float time, Bonus bonus)
    {
        this.time = time;
        AddBonus(bonus);
    }

    protected abstract PlayerController? Opponent { get; }

    public void Begin() => Holder!.After(UntilMet, Meet);

    /// <summary>Each opponent has a beat of his own.</summary>
    public void Meet()
    {
        Holder!.Cancel(HpToDamagePure);
        if (Opponent?.statPlayer.hpToDamageLoop is { Enable: true } theirs) Holder!.Every(theirs.time, theirs.time, HpToDamagePure);
    }

    /// <summary>In a team fight another opponent may stand there by now.</summary>
    void HpToDamagePure()
    {
        if (!fighter.isDead && Opponent is { statPlayer: { IsFighting: true, hpToDamageLoop: { Enable: true } theirs } } opponent)
            fighter.Bleed(Math.Max(fighter.stat.health.Plain * theirs.Multiplier * PlayerTakeDamage.Felt(opponent), Least));
    }
}

public sealed class PlayerHpToDamageLoop(PlayerController hero) : HpToDamageLoop(hero)
{
    readonly PlayerController hero = hero;

    protected override PlayerController? Opponent =>
        !ModeManager.Instance.IsFightingMode ? null
        : hero.isEnemy ? ManagerModeBase.Instance?.GetPlayer()
        : ManagerModeBase.Instance?.GetEnemy();
}

public sealed class EnemyHpToDamageLoop(EnemyController monster) : HpToDamageLoop(monster)
{
    readonly EnemyController monster = monster;

    /// <summary>A second body has no health of its own to lose.</summary>
    protected override PlayerController? Opponent => monster.isChild ? null : ManagerModeBase.Instance?.GetPlayer();
}
