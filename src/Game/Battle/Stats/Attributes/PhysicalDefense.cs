namespace Game;

/// <summary>Takes a share off each hit. More defence helps less and less: it never takes three quarters.</summary>
public class PhysicalDefense(float baseValue, float multiplier) : DependantAttribute(baseValue, multiplier, 0)
{
    const float Slope = 1.35f, Half = 150;

    public override float GetFinal(float damage = 0) => damage * LeftBy(Math.Max(0, FinalValue));

    /// <summary>The share of a hit that so much defence leaves.</summary>
    public static float LeftBy(float defence) => 1 - defence / (Slope * defence + Half);
}
