namespace Game;

/// <summary>Every skill: the stat skills that all heroes share, then seven for each hero, its ultimate last.</summary>
public enum SkillTypeName
{
    None,
    AddExpRecieve, AddGoldDrop, MagicArmor, LifeSteal, Defend, Health, MagicDamage, MoveSpeed, AttackSpeed, CriticalRate, Desolator,
    BoostBonus, SpikeArmor,
    BasicAttackNV1, SwordQuake, SlashHit, RollingBlade, DragonBreath, FireDragon, GodOfDestruction,
    BasicAttackNV2, HammerStorm, LightningArmor, LightningWeapon, RhythmOfTheGods, LightningGodsRampage, GodOfLightning,
    BasicAttackNV3, BigBang, ComboShoot, UltraTechnology, MegaBomb, Flamethrower, MachineWar,
    BasicAttackNV4, ArrowRain, ChargeShot, MultiShot, SlideCombo, TyphoonBlow, GodOfWind,
    BasicAttackNV5, FireSpirit, EarthSpirit, WindSpirit, BlackHole, Chaos, VoidCreature,
    BasicAttackNV6, MeteorFalls, PiercingSky, BloodSacrifice, RegalPresence, PriceOfPower, GodOfWar,
}

public enum SkillType { None, Active, Passive }

/// <summary>What a node of the skill tree is for.</summary>
public enum TypeSkill { Buff, Debuff, Attack }
