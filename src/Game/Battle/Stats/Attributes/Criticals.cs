namespace Game;

/// What a critical hit is multiplied by.
public class Critical(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0);

/// The chance of a critical hit, 0 to 1.
public class CriticalRate : IndependantAttribute
{
    public CriticalRate(float rate) => AddBonus(new(rate, 0, 0));

    /// Grows with each plain hit until one is critical.
    public CountStackBonus? countDownStack;
}

/// Takes from the multiplier of the critical hits that a hero suffers.
public class CritResistance : IndependantAttribute
{
    public override float GetFinal(float crit = 0) => Math.Max(0, (1 - Multiplier) * (crit - BaseValue));
}
