namespace Game;

/// <summary>The hit box of a bullet that slows monsters and hurts nobody.</summary>
public class ShooterSlowController : DamageControllerBase
{
    /// <summary>What is left of the victim's speed, and for how many seconds.</summary>
    public float RatioSpeed { get; private set; }
    public float DurationSlow { get; private set; }

    public void SetSlow(float ratio, float duration) => (RatioSpeed, DurationSlow) = (ratio, duration);

    public override DamageAttack GetDamage() => default;
}
