namespace Game;

/// <summary>What a critical hit is multiplied by.</summary>
public class Critical(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0);

/// <summary>The chance of a critical hit, 0 to 1.</summary>
public class CriticalRate : IndependantAttribute
{
    public CriticalRate(float rate) => AddBonus(new(rate, 0, 0));

    /// <summary>Grows with each plain hit until one is critical.</summary>
    public CountStackBonus? countDownStack;
}

/// <summary>Takes from the multiplier of the critical hits that a hero suffers.</summary>
public class CritResistance : IndependantAttribute
{
    public override float GetFinal(float crit = 0) => Math.Max(0, (1 - Multiplier) * (crit - BaseValue));
}
