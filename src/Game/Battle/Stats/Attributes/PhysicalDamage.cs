/*
 * Computes damage from a base and bonuses, and for a hero passes it through up to three attached
 * effects.
 */
namespace Game;

public class PhysicalDamage(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0);

/// <summary>A hero's damage, shaped by the item effects that are attached to it.</summary>
public class PlayerPhysicalDamage(float baseValue, float multiplier) : PhysicalDamage(baseValue, multiplier)
{
    public FinalValue? comboHit { private get; set; }
    public FinalValue? damageSuper { private get; set; }
    public FinalValue? philosopherStone { private get; set; }

    public override float GetFinal(float input = 0)
    {
        // Starts from the cached value and ignores the input. Each effect gets the result of the
        // one before; a missing one leaves it unchanged.
        var damage = FinalValue;
        damage = comboHit?.GetFinal(damage) ?? damage;
        damage = damageSuper?.GetFinal(damage) ?? damage;
        return philosopherStone?.GetFinal(damage) ?? damage;
    }
}
