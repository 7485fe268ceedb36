namespace Game;

/// <summary>A hero's health: full from the start, and fed by what the hero does.</summary>
public class PlayerHealth(PlayerController hero, float baseValue, float multiplier) : Health(hero, baseValue, multiplier)
{
    public PlayerController? Hero => Controller as PlayerController;

    /// <summary>Healing for each hit that lands, each hit taken and each kill.</summary>
    public HealthUnit? ValueWhenAttack, ValueWhenBeAttacked, ValueWhenKillEnemy;

    /// <summary>What weaknesses have cut off his health, and will give back.</summary>
    float withheld;

    /// <summary>
    /// A higher maximum lifts the health of the living by as much; a lower one leaves it. The end of a weakness heals no
    /// wounds.
    /// </summary>
    public override void Calculate()
    {
        var (before, weakness) = (GetFinal(), Weakness);
        base.Calculate();
        var rise = GetFinal() - before;
        if (rise <= 0 || Controller is { isDead: true }) return;
        if (Weakness > weakness)
        {
            rise = Math.Min(rise, withheld);
            withheld -= rise;
        }
        Add(rise);
    }

    /// <summary>What is over the maximum now is gone for good: no weakness that ends gives it back.</summary>
    public void Settle()
    {
        Add(0);
        withheld = 0;
    }

    protected override void Changed(float cutOff)
    {
        withheld = Weakness < 0 && Hp > 0 ? withheld + cutOff : 0;
        if (Hero is not { } hero) return;
        hero.statPlayer?.healthInvincialTime?.CheckInvincial();
        hero.PostEvent(EventID.ChangeHP, this);
    }

    public float GetHealthRegen(HealthUnit unit) => unit.GetFinal(Plain);

    public void AddWhenAttack() => Heal(ValueWhenAttack);

    public void AddWhenBeAttacked() => Heal(ValueWhenBeAttacked);

    public void AddWhenKillEnemy() => Heal(ValueWhenKillEnemy);

    void Heal(HealthUnit? unit)
    {
        if (unit != null && GetHealthRegen(unit) is > 0 and var hp) Hero!.AddHealth(MathF.Round(hp));
    }
}
