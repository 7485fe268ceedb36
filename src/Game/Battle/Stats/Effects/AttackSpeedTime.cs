/*
 * Rolls against `Rate` and, on success, puts one reused bonus into the attack speed for two
 * seconds.
 */
namespace Game;

/// <summary>A blow may quicken the next ones.</summary>
public sealed class AttackSpeedTime(PlayerController hero) : ChanceAttribute
{
    const float Lasts = 2;

    readonly Bonus burst = new(0, 0, 0);

    public void Run()
    {
        var speed = hero.stat.attackSpeed;
        // A running burst is neither changed nor lengthened.
        if (Rate <= Dice.Roll() || speed.IsContain(burst)) return;
        burst.BaseValue = BaseValue;
        burst.Multiplier = Multiplier;
        speed.AddBonus(burst);
        burst.StartTimer(speed, Lasts);
    }
}
