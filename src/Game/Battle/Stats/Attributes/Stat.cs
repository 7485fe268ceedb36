/*
 * Keeps three floats in protected fields that subclasses can reach directly. The virtual
 * properties pass values through unchecked, so any range rule belongs in an override.
 */
namespace Game;

/// <summary>The three numbers that attributes and bonuses are made of.</summary>
public abstract class Stat(float baseValue, float multiplier, float finalStatValue)
{
    protected float _baseValue = baseValue, _multiplier = multiplier, _finalStatValue = finalStatValue;

    public virtual float BaseValue { get => _baseValue; set => _baseValue = value; }
    public virtual float Multiplier { get => _multiplier; set => _multiplier = value; }
    public virtual float FinalStatValue { get => _finalStatValue; set => _finalStatValue = value; }
}
