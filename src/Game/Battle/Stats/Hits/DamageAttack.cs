namespace Game;

/// One hit on its way from the attacker to the victim. A value: whoever receives it works on a copy.
public struct DamageAttack
{
    public float damage;
    /// The share of `damage` that magic passives add to a skill.
    public float damageMagic;
    public bool isCrit;
    /// What a critical hit is multiplied by.
    public float crit;
    /// Knocks a monster down.
    public bool isFall;
    /// Without it the hit only startles.
    public bool canHurt;
    /// Meets magic resistance instead of defence.
    public bool isSkill;
    public bool isPushBack;
    public float distancePushBack;
    /// The attacker; traps have none.
    public BaseCharacterController? characterController;
    /// Added after defence.
    public float desolatorValue;
    /// Magic armour doesn't heal from it.
    public bool isMagicArmorResist;
    /// The attacker's own factor, applied after defence.
    public float reduceDamage;

    /// A share of the victim's full health, as traps and poisons take it.
    public static DamageAttack OfHealth(BaseCharacterController victim, float share) =>
        new() { canHurt = true, isSkill = true, damage = victim.stat.health.GetFinal() * share };
}
