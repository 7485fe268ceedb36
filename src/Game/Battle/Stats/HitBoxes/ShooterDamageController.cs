namespace Game;

/// <summary>The hit box of a projectile. It carries the hit that was loaded when it was fired, for all whom it meets.</summary>
public class ShooterDamageController : DamageControllerBase
{
    DamageAttack? loaded;

    public void SetDamage(float damage, float reduceDamage, bool isSkillDamage, bool isCrit, float crit, bool canFall)
    {
        if (characterController == null) Log.Error("Non player in damage");
        loaded = new DamageAttack
        {
            damage = damage,
            reduceDamage = reduceDamage,
            isSkill = isSkillDamage,
            isCrit = isCrit,
            crit = crit,
            isFall = canFall,
            characterController = characterController,
            canHurt = characterController != null && damage > 0,
        };
    }

    /// <summary>Whom it hits is also thrown back so far.</summary>
    public void PushBack(float distance)
    {
        if (loaded is { } hit) loaded = hit with { isPushBack = true, distancePushBack = distance };
    }

    public override DamageAttack GetDamage()
    {
        if (loaded is not { } hit)
        {
            Log.Error("Something was wrong here");
            return default;
        }
        (characterController as PlayerController)?.AddSkillPassives(ref hit);
        return hit;
    }
}
