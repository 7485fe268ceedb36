namespace Game;

/// A monster can always lose some: one without health could never be killed.
public sealed class EnemyHealth(EnemyController monster, float baseValue) : Health(monster, baseValue, 0)
{
    const float Least = 1;

    public override float GetFinal(float input = 0) => Math.Max(Least, base.GetFinal(input));
}
