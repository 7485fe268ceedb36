namespace Game;

/// What a hero's skills do besides their own damage.
public class SkillDamage : IndependantAttribute
{
    public float GetFinalDamage(float damage) => Applied(damage);
}
