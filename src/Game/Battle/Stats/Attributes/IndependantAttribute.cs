namespace Game;

/// <summary>Bonuses add up. Their two parts also read as an amount and a factor on some other number.</summary>
public class IndependantAttribute() : Attribute(0, 0, 0)
{
    /// <summary>The sum of the bonuses; writing sets a base that comes on top of it.</summary>
    public override float BaseValue { get => _bonusValue; set => base.BaseValue = value; }
    public override float Multiplier { get => _bonusMultiplier; set => base.Multiplier = value; }

    public override void Calculate()
    {
        base.Calculate();
        FinalValue = _baseValue + _bonusValue + _bonusMultiplier;
    }

    /// <summary>The bonuses' amount, and their factor on the input.</summary>
    protected float Applied(float input) => Math.Max(0, _bonusValue + _bonusMultiplier * input);
}
