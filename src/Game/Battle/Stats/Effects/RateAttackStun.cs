namespace Game;

/// <summary>A blow may daze.</summary>
public sealed class RateAttackStun
{
    /// <summary>The chance, 0 to 1.</summary>
    public float Rate;

    /// <summary>Seconds.</summary>
    public float Duration;

    public void CheckSturnEnemy(BaseCharacterController fighter)
    {
        if (Rate > Dice.Roll() && fighter is not EnemyController { isBoss: true }) fighter.Stun(Duration);
    }
}
