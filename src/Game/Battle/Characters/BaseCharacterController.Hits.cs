namespace Game;

public partial class BaseCharacterController
{
    /// <summary>Two hits are hardly ever equal: so much is added to the damage, the upper end left out.</summary>
    const int LeastSpread = -2, MostSpread = 2;

    public TakeDamage takeDamage => field ??= TakeDamage.GetInstance(this);

    /// <summary>Where numbers appear, and loot.</summary>
    public Vector3 LostHpPlace => (posShowLostHp ?? Object).ScenePlace;

    /// <summary>A hit as the fighter deals it now.</summary>
    public virtual DamageAttack GetDamage(float bonusDamage)
    {
        var spread = Dice.Between(LeastSpread, MostSpread);
        var hit = new DamageAttack { damage = Math.Max(0, stat.physicalDamage.GetFinal() + spread + bonusDamage) };
        SetCritDamage(ref hit);
        return hit;
    }

    protected virtual void SetCritDamage(ref DamageAttack hit) => SetIsCrit(ref hit);

    /// <summary>Decides by chance whether the hit is critical.</summary>
    protected void SetIsCrit(ref DamageAttack hit)
    {
        hit.isCrit = stat.criticalRate.FinalValue > Dice.Roll();
        if (hit.isCrit) hit.crit = stat.critical.FinalValue;
        if (hit.isCrit) soundController?.PlayCritDamage();
        else soundController?.PlayDamage();
    }

    public virtual void TakeDamageCharacter(in DamageAttack hit) => takeDamage.Execute(hit);

    /// <summary>Nothing heals the dead: they come back in other ways.</summary>
    public void AddHealth(float value)
    {
        if (!isDead) stat.AddHealth(value, LostHpPlace);
    }

    public void ReduceHealth(float value, bool isCrit)
    {
        if (CanHurt) stat.ReduceHealth(value, LostHpPlace, isCrit);
    }

    /// <summary>It bleeds, is poisoned or cursed: that comes again and again, and isn't a blow.</summary>
    public void Bleed(float value)
    {
        if (CanHurt) stat.ReduceHealth(value, LostHpPlace, isCrit: false, isBlow: false);
    }

    public void RecoveryFullHP()
    {
        isDead = false;
        ClearColorObject();
        stat.SetFullHp();
    }
}
