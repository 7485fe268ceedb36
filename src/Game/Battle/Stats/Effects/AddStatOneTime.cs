namespace Game;

/// <summary>Carries a bonus into other fighters: into each of their attributes once.</summary>
public class AddStatOneTime
{
    public Bonus? rawBonus;

    public bool Enable => rawBonus != null;

    /// <summary>False where the bonus is already.</summary>
    public virtual bool AddTo(Attribute attribute)
    {
        if (rawBonus == null || attribute.IsContain(rawBonus)) return false;
        attribute.AddBonus(rawBonus);
        return true;
    }
}

/// <summary>The bonus goes after a time. Another hit doesn't lengthen it.</summary>
public class TimeAddStat : AddStatOneTime
{
    /// <summary>Seconds.</summary>
    public float Time;

    public override bool AddTo(Attribute attribute)
    {
        if (!base.AddTo(attribute)) return false;
        rawBonus!.StartTimer(attribute, Time);
        return true;
    }
}

/// <summary>A growing bonus, shared by all fighters who have it. When one more gets it, it begins again from nothing.</summary>
public sealed class TimeAddStatStackCount : AddStatOneTime, IItemEffect
{
    CountStackBonus? stack => (CountStackBonus?)rawBonus;

    public override bool AddTo(Attribute attribute)
    {
        if (base.AddTo(attribute)) stack!.ResetStack();
        return true;
    }

    public void IncreaseStack() => stack?.IncreaseStack();

    void IItemEffect.End() => stack?.ResetStack();
}

/// <summary>Takes health each second. Who bleeds already doesn't bleed more.</summary>
public sealed class TimeBleed(PlayerController hero) : TimeAddStat
{
    float damage;

    public void SetBleed(float ticks, float damage)
    {
        Time = ticks;
        this.damage = damage;
        // It changes nothing: it marks who bleeds.
        rawBonus = new(0, 0, 0);
    }

    public void BleedTo(BaseCharacterController fighter)
    {
        if (fighter.CanHurt && AddTo(fighter.stat.health))
            fighter.ReduceHealthLoop(damage * PlayerTakeDamage.Felt(hero), Time, 0, 1);
    }
}
