namespace Game;

/// <summary>The less health the hero has, the harder he hits. And once it brings him back from the dead.</summary>
public sealed class PhilosopherStone(PlayerController hero) : IndependantAttribute
{
    bool isReborned;

    /// <summary>The share of health that must be missing for each bonus.</summary>
    public float PercentHpToDamage { get; private set; }

    /// <summary>The share of health with which he rises.</summary>
    public float PercentRebornHp;

    public void Init(float missing, Bonus bonus)
    {
        PercentHpToDamage = missing;
        AddBonus(bonus);
    }

    public override float GetFinal(float damage = 0) =>
        PercentHpToDamage > 0 ? damage * (1 + Multiplier * (1 - hero.stat.health.GetPercent()) / PercentHpToDamage) : damage;

    public bool Reborn()
    {
        if (!Enable || isReborned || PercentRebornHp <= 0) return false;
        isReborned = true;
        hero.isDead = false;
        hero.statPlayer.CreateAccessory("Special/Philosopher Stone");
        hero.stat.health.Add(hero.stat.health.Plain * PercentRebornHp);
        return true;
    }
}
