namespace Game;

/// <summary>Hits on a hero.</summary>
public class PlayerTakeDamage(PlayerController player) : TakeDamage(player)
{
    protected override void DoAction(DamageAttack hit)
    {
        // Poisons and floors strike without asking before.
        if (!player.CanHurt) return;
        React(hit);
        var stat = player.statPlayer;
        if (hit.isSkill)
        {
            hit.damage = stat.magicResistance.GetFinal(hit.damage) * Felt(hit.characterController);
            base.DoAction(hit);
            return;
        }
        if (!hit.isMagicArmorResist)
        {
            var felt = hit.damage * Felt(hit.characterController);
            Absorb(stat.magicArmor, felt);
            Absorb(stat.magicArmorItem, felt);
        }
        hit.damage = Reduced(hit, stat) * Felt(hit.characterController);
        base.DoAction(hit);
        player.OnPlayerBeAttacked(hit.characterController);
    }

    /// <summary>
    /// The factor on what a hero, or the god he has called, does to another hero, also with his items; 1 for all others.
    /// Heroes are as strong as monsters need it, and would end each other's fights at once.
    /// </summary>
    public static float Felt(BaseCharacterController? attacker)
    {
        var hero = attacker as PlayerController ?? (attacker as PetController)?.playerController;
        return hero != null && ModeManager.Instance.IsFightingMode
            ? ObjectDataManager.Instance.managerPvpData.listBlowsOnHeroes[hero.id]
            : 1;
    }

    void React(in DamageAttack hit)
    {
        if (!player.isAttack) player.PlayGetHurt();
        player.SetAnimatorGetHurt();
        if (hit.characterController != null) player.CheckPushBack(hit);
        if (hit.characterController is PlayerController other) player.PartFrom(other);
        player.GetHurtColor();
        if (!player.isEnemy) ManagerModeBase.Instance?.GetHurtPlayer();
    }

    void Absorb(MagicArmor armor, float damage)
    {
        if (armor.Enable && armor.GetGainHealth(damage) is > 0 and var health) player.AddHealth(health);
    }

    /// <summary>What defence, resistances and items leave of a plain hit. The order decides.</summary>
    float Reduced(DamageAttack hit, StatPlayerController stat)
    {
        hit.damage = Math.Max(0, hit.damage - player.bonusDef);
        hit.damage = stat.physicalDefense.GetFinal(hit.damage);
        hit.damage = Math.Max(LeastDamage, (hit.damage + hit.desolatorValue) * hit.reduceDamage);
        if (hit.isCrit) hit.damage *= stat.critResistance.GetFinal(hit.crit);
        hit.damage = stat.physicalResistance.GetFinal(hit);
        hit.damage = stat.blockDamage?.GetFinal(hit.damage) ?? hit.damage;
        return stat.dodgeAttack?.GetFinal(hit.damage) ?? hit.damage;
    }

    protected override void OnTakeAttack() => player.statPlayer.playerHealth.AddWhenBeAttacked();

    public override void OnGetAttack() => player.statPlayer.playerHealth.AddWhenAttack();
}
