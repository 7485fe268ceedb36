namespace Game;

/// A hero's stats, and what skills and items add to its fighting.
public partial class StatPlayerController(PlayerController hero) : StatController(hero)
{
    public readonly MagicArmor magicArmor = new(), magicArmorItem = new();
    public readonly MagicDamage magicDamage = new(), addMagicDamageAccessory = new();
    public readonly SkillDamage skillDamage = new();
    public readonly LifeSteal lifeSteal = new();
    public readonly Desolator desolator = new();
    public readonly SpikeArmor spikeArmor = new(), addDamageSpikeArmorAccessory = new();
    public readonly PlayerPhysicalResistance physicalResistance = new();
    public readonly CritResistance critResistance = new();
    public readonly HealthInvincialTime healthInvincialTime = new(hero);

    /// The last reductions of a hit; items bring them.
    public FinalValue? blockDamage, dodgeAttack;

    /// What opponents lose when they meet this hero.
    public readonly ReduceStatEnemyInit reduceAttackEnemyInit = new(), reduceDefenseEnemyInit = new(), reduceHealthEnemyInit = new();

    public PlayerHealth playerHealth => (PlayerHealth)health;
}
