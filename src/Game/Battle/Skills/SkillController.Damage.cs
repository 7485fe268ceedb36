namespace Game;

/// <summary>What skills do to the hits of a hero.</summary>
public abstract partial class SkillController
{
    /// <summary>What the lightning armour gives back, and whether it is on.</summary>
    public SkillPassEquip? sk_SkillActiveSpikeArmor;
    public bool isSK_SkillActiveSpikeArmor;

    float Strength => control.stat.physicalDamage.GetFinal();

    public float GetSkillDamage(SkillDataInGame item) => item.DataLevel.Attack;

    /// <summary>What passive magic adds to a cast.</summary>
    public float GetPassiveMagicDamage() => PassiveMagic(Strength + control.bonusAttack + control.bonusAttackFromSkill);

    float PassiveMagic(float damage)
    {
        var stat = control.statPlayer;
        return (stat.magicDamage.Enable ? stat.magicDamage.GetFinalDamage(damage) : 0)
            + (stat.addMagicDamageAccessory.Enable ? stat.addMagicDamageAccessory.GetFinalDamage(damage) : 0);
    }

    /// <summary>The damage that a cast keeps to its end: rebirths raise it.</summary>
    protected float AtCast(float damage) => damage * (1 + control.statPlayer.rebirthSkillDamage);

    /// <summary>What the passive skills add to each hit of the hero, shots included.</summary>
    public void GetDamageSkillPassive(ref DamageAttack damageTake)
    {
        if (damageTake.isSkill)
        {
            GetPassiveMagicDamage(ref damageTake);
            return;
        }
        GetPassLifeSteal(damageTake);
        GetPassiveDesolator(ref damageTake);
    }

    public void GetPassiveMagicDamage(ref DamageAttack damageTake)
    {
        var magic = ModeManager.Instance.IsFightingMode ? 0 : PassiveMagic(Strength);
        if (control.statPlayer.skillDamage is { Enable: true } skills) magic = skills.GetFinalDamage(magic);
        if (magic != 0) damageTake.damageMagic = magic;
    }

    public void GetPassLifeSteal(in DamageAttack damageTake)
    {
        if (control.statPlayer.lifeSteal is not { Enable: true } steal || IsOpponentInSkill) return;
        if (steal.GetFinalHealth(damageTake.damage * PlayerTakeDamage.Felt(control)) is > 1 and var health) control.AddHealth(health);
    }

    public void GetPassiveDesolator(ref DamageAttack damageTake)
    {
        if (control.statPlayer.desolator is { Enable: true } desolator)
            damageTake.desolatorValue = desolator.GetFinalDamage(damageTake.damage);
    }

    /// <summary>A hero can't be hurt in the middle of a skill, so there is no health to steal from him.</summary>
    bool IsOpponentInSkill => ModeManager.Instance.IsFightingMode &&
        (control.isEnemy ? ManagerModeBase.Instance.GetPlayer() : ManagerModeBase.Instance.GetEnemy()) is { isSkill: true };

    /// <summary>The passive spikes, which strike back by chance.</summary>
    public void SetPassiveSpikeArmor(BaseCharacterController e)
    {
        if (e.typePlayer == TypeCharacter.Pet) return;
        var stat = control.statPlayer;
        var damage = stat.spikeArmor.GetFinalDamage(Strength);
        if (damage > 0 && stat.addDamageSpikeArmorAccessory is { Enable: true } more) damage += more.GetDamage(Strength);
        StrikeBack(e, damage, isMagicArmorResist: true);
    }

    protected void StrikeBack(BaseCharacterController attacker, float damage, bool isMagicArmorResist = false)
    {
        if (damage > 0)
            attacker.takeDamage.Execute(new()
            {
                canHurt = true,
                isSkill = true,
                isMagicArmorResist = isMagicArmorResist,
                damage = damage,
                characterController = control,
            });
    }
}
