/*
 * `Begin` starts a repeating timer, and each beat works out a value from the hero's plain health
 * and hands it to the subclass's `ChangeHealth`. The time must be set before `Begin`, as 0 starts
 * no timer.
 */
namespace Game;

/// <summary>Changes health in a beat, as long as its hero is in control.</summary>
public abstract class TimeHealthLoop(PlayerController hero) : HealthUnit, IItemEffect
{
    protected readonly PlayerController hero = hero;

    /// <summary>Seconds.</summary>
    public float Time { get; protected set; }

    public void Init(float time, Bonus bonus)
    {
        Time = time;
        AddBonus(bonus);
    }

    void IItemEffect.Begin()
    {
        if (Time > 0) Holder!.Every(Time, Time, LoopRegen);
    }

    void LoopRegen()
    {
        // Subclasses get only values above 0.
        if (hero.isControl && GetFinal(hero.stat.health.Plain) is > 0 and var value) ChangeHealth(value);
    }

    protected abstract void ChangeHealth(float valueHealth);
}

public sealed class AddHealthLoopTime(PlayerController hero) : TimeHealthLoop(hero)
{
    protected override void ChangeHealth(float valueHealth) => hero.AddHealth(valueHealth);
}

/// <summary>It never kills.</summary>
public sealed class PlayerReduceTimeHealthLoop(PlayerController hero) : TimeHealthLoop(hero)
{
    protected override void ChangeHealth(float valueHealth)
    {
        // A loss that would take all is skipped, not trimmed: with 10 health left, 10 does nothing
        // and 9 goes through.
        if (valueHealth < hero.stat.health.Hp) hero.Bleed(valueHealth);
    }
}
