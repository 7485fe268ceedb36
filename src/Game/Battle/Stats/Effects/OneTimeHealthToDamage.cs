namespace Game;

/// <summary>A blow may take a share of the full health at once.</summary>
public sealed class OneTimeHealthToDamage(PlayerController hero) : ChanceAttribute
{
    const float Least = 1;

    public void HealthToDamagePure(BaseCharacterController fighter)
    {
        if (Rate > Dice.Roll())
            fighter.ReduceHealth(Math.Max(Least, fighter.stat.health.Plain * Multiplier * PlayerTakeDamage.Felt(hero)), false);
    }
}
