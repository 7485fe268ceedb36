namespace Game;

/// <summary>A monster can always lose some: one without health could never be killed.</summary>
public sealed class EnemyHealth(EnemyController monster, float baseValue) : Health(monster, baseValue, 0)
{
    const float Least = 1;

    public override float GetFinal(float input = 0) => Math.Max(Least, base.GetFinal(input));
}
