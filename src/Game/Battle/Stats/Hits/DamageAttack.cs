namespace Game;

/// <summary>One hit on its way from the attacker to the victim. A value: whoever receives it works on a copy.</summary>
public struct DamageAttack
{
    public float damage;
    /// <summary>The share of `damage` that magic passives add to a skill.</summary>
    public float damageMagic;
    public bool isCrit;
    /// <summary>What a critical hit is multiplied by.</summary>
    public float crit;
    /// <summary>Knocks a monster down.</summary>
    public bool isFall;
    /// <summary>Without it the hit only startles.</summary>
    public bool canHurt;
    /// <summary>Meets magic resistance instead of defence.</summary>
    public bool isSkill;
    public bool isPushBack;
    public float distancePushBack;
    /// <summary>The attacker; traps have none.</summary>
    public BaseCharacterController? characterController;
    /// <summary>Added after defence.</summary>
    public float desolatorValue;
    /// <summary>Magic armour doesn't heal from it.</summary>
    public bool isMagicArmorResist;
    /// <summary>The attacker's own factor, applied after defence.</summary>
    public float reduceDamage;

    /// <summary>A share of the victim's full health, as traps and poisons take it.</summary>
    public static DamageAttack OfHealth(BaseCharacterController victim, float share) =>
        new() { canHurt = true, isSkill = true, damage = victim.stat.health.GetFinal() * share };
}
