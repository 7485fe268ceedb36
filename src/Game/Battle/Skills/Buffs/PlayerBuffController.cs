namespace Game;

/// <summary>The buffs and debuffs of one hero. Which ones there are, its template says.</summary>
public class PlayerBuffController(PlayerController hero)
{
    public BuffStuning? buffStuning => field ??= hero.Get<BuffStuning>();
    public PlayerBuffAttack? buffAttack => field ??= hero.Get<PlayerBuffAttack>();
    public BuffDefend? buffDefend => field ??= hero.Get<BuffDefend>();
    public PlayerBuffSpeed? buffSpeed => field ??= hero.Get<PlayerBuffSpeed>();
    public BuffHealth? buffHealth => field ??= hero.Get<BuffHealth>();
    public BuffPoison? buffPoison => field ??= hero.Get<BuffPoison>();
    public BuffSpikeArmor? buffSpikeArmor => field ??= hero.Get<BuffSpikeArmor>();

    /// <summary>Left is right and right is left.</summary>
    public bool IsConfused => buffStuning is { isEffecting: true };

    /// <summary>What strong brews make of each pickup.</summary>
    public float Boost => 1 + hero.statPlayer.bonusPercentOfBonusItem;

    public void ShowIcon(TypeBonusInMap kind, bool on)
    {
        if (hero.isPlaying) ManagerModeBase.Instance?.OnOffBonusUI(kind, on, hero.isEnemy);
    }

    /// <summary>Hides what shows of them. What they add stays until they end.</summary>
    public void ClearEffect()
    {
        buffAttack?.ClearEffect();
        buffDefend?.ClearEffect();
        buffPoison?.ClearEffect();
        buffSpeed?.ClearEffect();
        buffSpikeArmor?.ClearEffect();
    }
}
