namespace Game;

/// <summary>Takes an amount and then a share off each plain hit.</summary>
public class PhysicalResistance : IndependantAttribute
{
    public override float GetFinal(float damage = 0) => Math.Max(0, (1 - Multiplier) * (damage - BaseValue));
}

/// <summary>Works against those who shoot.</summary>
public class RangerResistance : PhysicalResistance
{
    public float GetFinal(in DamageAttack hit) =>
        hit.characterController is { typeAttack: TypeAttack.Shoot } ? GetFinal(hit.damage) : hit.damage;
}

public class PlayerPhysicalResistance : PhysicalResistance
{
    RangerResistance? _rangerResistance;

    public void SetRangerResistance(Bonus bonus) => (_rangerResistance ??= new()).AddBonus(bonus);

    public float GetFinal(in DamageAttack hit) => GetFinal(_rangerResistance?.GetFinal(hit) ?? hit.damage);
}

/// <summary>Takes a share off each hit of a skill.</summary>
public class MagicResistance : IndependantAttribute
{
    public MagicResistance(float value) => AddBonus(new(value, 0, 0));

    public override float GetFinal(float damage = 0) => Math.Max(0, (1 - FinalValue) * damage);
}
