namespace Game;

/// <summary>What a hero's skills do besides their own damage.</summary>
public class SkillDamage : IndependantAttribute
{
    public float GetFinalDamage(float damage) => Applied(damage);
}
