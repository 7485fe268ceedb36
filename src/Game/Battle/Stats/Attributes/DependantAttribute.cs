namespace Game;

/// <summary>Bonuses are flat amounts and shares of the whole: (base + amounts) × (1 + shares).</summary>
public class DependantAttribute(float baseValue, float multiplier, float finalStats)
    : Attribute(baseValue, multiplier, finalStats)
{
    public override void Calculate()
    {
        base.Calculate();
        FinalValue = (_baseValue + _bonusValue) * (1 + _bonusMultiplier) * (1 + _bonusFinal);
    }
}
