namespace Game;

/// <summary>A blow may take a share of the full health at once.</summary>
public sealed class OneTimeHealthToDamage : ChanceAttribute
{
    const float Least = 1;

    public void HealthToDamagePure(BaseCharacterController fighter)
    {
        if (Rate > Dice.Roll()) fighter.ReduceHealth(Math.Max(Least, fighter.stat.health.GetFinal() * Multiplier), false);
    }
}
