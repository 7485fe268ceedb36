/*
 * LearnToBreathe is called from OnCreated, after the heads are listed, and ties the damage of the
 * red and blue heads and the touch of the cloud to Burn, Freeze and Poison. Each of these checks
 * the hero's state and then starts an Affliction on him with values from boss4SkillConfig. Lasting
 * prepares the damage for fire and poison.
 */
namespace Game;

/// <summary>Fire burns on, frost freezes, smoke poisons and slows down.</summary>
public partial class Boss4Controller
{
    public Boss4SkillConfig boss4SkillConfig = null!;
    /// <summary>The cloud; on while it is breathed out.</summary>
    public SceneObject attackSmokeCollder = null!;
    /// <summary>What shows on the hero.</summary>
    public SceneObject effectIce = null!, effectFire = null!, effectPoison = null!;

    void LearnToBreathe()
    {
        // The heads at index 0 and 1 must have a damageRange, or creation fails here.
        dragonRed.damageRange!.Below<DamageController>(hidden: true)!.onGiveDamage.Add(this, Burn);
        dragonBlue.damageRange!.Below<DamageController>(hidden: true)!.onGiveDamage.Add(this, Freeze);
        attackSmokeCollder.Below<Shape>(hidden: true)!.Touched.Add(this, Poison);
    }

    void Burn()
    {
        if (player is { isDead: false, isSkill: false, CanHurt: true } hero)
            Affliction.Of<SkillDragonRed>(hero).StartGiveDamage(
                Lasting(boss4SkillConfig.fireDamage),
                boss4SkillConfig.durationFire,
                effectFire);
    }

    /// <summary>Dashing saves nobody from it.</summary>
    void Freeze()
    {
        if (player is { isDead: false, isSkill: false } hero)
            Affliction.Of<SkillDragonBlue>(hero).StartIce(boss4SkillConfig.durationFrozen, effectIce);
    }

    void Poison(Shape own, Shape other)
    {
        // Touched can report other shapes than the hero's, so they are turned away here.
        if (player is not { isDead: false, isSkill: false, CanHurt: true } hero || other.Object != hero.Object) return;
        var config = boss4SkillConfig;
        Affliction.Of<SkillDragonSmoke>(hero)
            .StartGiveDamageAndSubSpeed(
                Lasting(config.poisonDamage),
                config.slow,
                config.durationPoison,
                config.durationSlow,
                effectPoison);
    }

    DamageAttack Lasting(float share)
    {
        var hit = GetDamage(0);
        // A share of what GetDamage gives: 100 with a share of 0.2 becomes 20.
        hit.damage *= share;
        hit.isSkill = true;
        hit.canHurt = true;
        return hit;
    }
}
