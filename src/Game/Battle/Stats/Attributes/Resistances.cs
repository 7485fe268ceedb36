namespace Game;

/// Takes an amount and then a share off each plain hit.
public class PhysicalResistance : IndependantAttribute
{
    public override float GetFinal(float damage = 0) => Math.Max(0, (1 - Multiplier) * (damage - BaseValue));
}

/// Works against those who shoot.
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

/// Takes a share off each hit of a skill.
public class MagicResistance : IndependantAttribute
{
    public MagicResistance(float value) => AddBonus(new(value, 0, 0));

    public override float GetFinal(float damage = 0) => Math.Max(0, (1 - FinalValue) * damage);
}
