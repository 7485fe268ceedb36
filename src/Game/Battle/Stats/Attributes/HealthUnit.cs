namespace Game;

/// <summary>Turns a maximum of health into an amount of healing.</summary>
public class HealthUnit : IndependantAttribute
{
    public override float GetFinal(float maximum = 0) => Math.Max(0, _baseValue + _bonusValue + _bonusMultiplier * maximum);
}
