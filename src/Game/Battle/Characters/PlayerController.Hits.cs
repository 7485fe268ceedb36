namespace Game;

public partial class PlayerController
{
    public override DamageAttack GetDamage(float bonusDamage)
    {
        var hit = GetDamageIgnorLifeSteal(bonusDamage);
        UpdateDamagePassive(ref hit);
        return hit;
    }

    /// A hit before the passive skills add to it.
    public DamageAttack GetDamageIgnorLifeSteal(float bonusDamage)
    {
        if (isSkill) return new() { isSkill = true, damage = attackMagic, isFall = isDamageFall };
        var hit = base.GetDamage(bonusAttack + bonusAttackFromSkill);
        redureAttack = Math.Clamp(redureAttack, 0, 1);
        reduceDamage = Math.Clamp(reduceDamage, 0, 1);
        hit.reduceDamage = redureAttack * reduceDamage;
        return hit;
    }

    /// A plain hit makes the next one likelier to be critical, where an item says so.
    protected override void SetCritDamage(ref DamageAttack hit)
    {
        SetIsCrit(ref hit);
        if (stat.criticalRate.countDownStack is not { } stack) return;
        if (hit.isCrit) stack.ResetStack();
        else stack.IncreaseStack();
    }

    protected virtual void UpdateDamagePassive(ref DamageAttack hit)
    {
        hit.canHurt = true;
        AddSkillPassives(ref hit);
    }

    /// What the hero's passive skills add to each of its hits, shots included.
    public void AddSkillPassives(ref DamageAttack hit) { }

    public virtual void PlayGetHurt() { }

    /// Throws the hero away from the attacker.
    public virtual void CheckPushBack(in DamageAttack hit) { }

    /// After each plain hit on this hero: the items of both sides answer.
    public void OnPlayerBeAttacked(BaseCharacterController? attacker)
    {
        attacker?.stat.OnAttackToPlayerController(this);
        if (attacker is PlayerController hero) statPlayer.OnPlayerBeAttacked(hero);
    }
}
