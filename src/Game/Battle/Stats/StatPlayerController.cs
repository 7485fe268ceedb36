namespace Game;

/// A hero's stats, and what skills and items add to its fighting.
public partial class StatPlayerController(PlayerController hero) : StatController(hero)
{
    public readonly AddGoldDrop addGoldDrop = new(ManagerModeBase.Instance?.ratioGold ?? 1);
    public readonly AddExpRecieve addExpRecieve = new(ManagerModeBase.Instance?.ratioExp ?? 1);
    public readonly MagicArmor magicArmor = new(), magicArmorItem = new();
    public readonly MagicDamage magicDamage = new(), addMagicDamageAccessory = new();
    public readonly SkillDamage skillDamage = new();
    public readonly LifeSteal lifeSteal = new();
    public readonly Desolator desolator = new();
    public readonly SpikeArmor spikeArmor = new(), addDamageSpikeArmorAccessory = new();
    public readonly PlayerPhysicalResistance physicalResistance = new();
    public readonly CritResistance critResistance = new();
    public readonly HealthInvincialTime healthInvincialTime = new(hero);

    /// The last reductions of a hit, where the hero's items bring them.
    public FinalValue? blockDamage, dodgeAttack;

    public readonly ReduceStatEnemyInit reduceAttackEnemyInit = new(), reduceDefenseEnemyInit = new(), reduceHealthEnemyInit = new();

    /// How much stronger power-ups and battle pickups work on this hero, as a share.
    public float bonusPercentOfBonusItem;

    /// What a reborn hero's skills deal on top, as a share of their damage.
    public float rebirthSkillDamage;

    public PlayerHealth playerHealth => (PlayerHealth)health;
}
