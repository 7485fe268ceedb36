namespace Game;

/// <summary>A hero's health: full from the start, and fed by what the hero does.</summary>
public class PlayerHealth(PlayerController hero, float baseValue, float multiplier) : Health(hero, baseValue, multiplier)
{
    PlayerController? pController => Controller as PlayerController;

    /// <summary>Healing for each hit that lands, each hit taken and each kill.</summary>
    public HealthUnit? ValueWhenAttack, ValueWhenBeAttacked, ValueWhenKillEnemy;

    /// <summary>A higher maximum lifts the health of the living by as much; a lower one leaves it.</summary>
    public override void Calculate()
    {
        var before = GetFinal();
        base.Calculate();
        if (GetFinal() > before && Controller is not { isDead: true }) Add(GetFinal() - before);
    }

    protected override void Changed()
    {
        if (pController is not { } hero) return;
        hero.statPlayer?.healthInvincialTime?.CheckInvincial();
        hero.PostEvent(EventID.ChangeHP, this);
    }

    public float GetHealthRegen(HealthUnit unit) => unit.GetFinal(GetFinal());

    public void AddWhenAttack() => Heal(ValueWhenAttack);

    public void AddWhenBeAttacked() => Heal(ValueWhenBeAttacked);

    public void AddWhenKillEnemy() => Heal(ValueWhenKillEnemy);

    void Heal(HealthUnit? unit)
    {
        if (unit != null && GetHealthRegen(unit) is > 0 and var hp) pController!.AddHealth(MathF.Round(hp));
    }
}
