namespace Game;

/// <summary>A hero's stats, and what skills and items add to its fighting.</summary>
public partial class StatPlayerController(PlayerController hero) : StatController(hero)
{
    /// <summary>The player's companion finds more, whoever fights.</summary>
    static float CompanionGold =>
        Hub.currentDataPlayer is { activePetSupportId: > 0 and var pet }
            ? ObjectDataManager.Instance.GetPetSuportData(pet)?.bonusGoldEndGame ?? 1
            : 1;

    public AddGoldDrop addGoldDrop => field ??= Held(new AddGoldDrop(ManagerModeBase.Instance?.ratioGold ?? 1, CompanionGold));
    public AddExpRecieve addExpRecieve => field ??= Held(new AddExpRecieve(ManagerModeBase.Instance?.ratioExp ?? 1));
    public MagicArmor magicArmor => field ??= Held(new MagicArmor());
    public MagicArmor magicArmorItem => field ??= Held(new MagicArmor());
    public MagicDamage magicDamage => field ??= Held(new MagicDamage());
    public MagicDamage addMagicDamageAccessory => field ??= Held(new MagicDamage());
    public RateMultiMagicDamage rateMultiMagicDamage => field ??= Held(new RateMultiMagicDamage());
    public SkillDamage skillDamage => field ??= Held(new SkillDamage());
    public LifeSteal lifeSteal => field ??= Held(new LifeSteal());
    public Desolator desolator => field ??= Held(new Desolator());
    public SpikeArmor spikeArmor => field ??= Held(new SpikeArmor());
    public SpikeArmor addDamageSpikeArmorAccessory => field ??= Held(new SpikeArmor());
    public PlayerPhysicalResistance physicalResistance => field ??= Held(new PlayerPhysicalResistance());
    public CritResistance critResistance => field ??= Held(new CritResistance());
    public ReduceStatEnemyInit reduceAttackEnemyInit => field ??= Held(new ReduceStatEnemyInit());
    public ReduceStatEnemyInit reduceDefenseEnemyInit => field ??= Held(new ReduceStatEnemyInit());
    public ReduceStatEnemyInit reduceHealthEnemyInit => field ??= Held(new ReduceStatEnemyInit());

    public HealthInvincialTime healthInvincialTime => field ??= Lived(new HealthInvincialTime(hero));

    /// <summary>The last reductions of a hit, where the hero's items bring them.</summary>
    public FinalValue? blockDamage, dodgeAttack;

    /// <summary>How much stronger power-ups and battle pickups work on this hero, as a share.</summary>
    public float bonusPercentOfBonusItem;

    /// <summary>What a reborn hero's skills deal on top, as a share of their damage.</summary>
    public float rebirthSkillDamage;

    public PlayerHealth playerHealth => (PlayerHealth)health;
}
