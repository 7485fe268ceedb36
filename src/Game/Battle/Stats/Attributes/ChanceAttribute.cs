namespace Game;

/// Acts by chance, and then with the amount and factor of its bonuses.
public abstract class ChanceAttribute : IndependantAttribute
{
    /// 0 to 1.
    public float Rate
    {
        get;
        set { field = value; Enable = true; }
    }

    /// What a passive skill gives.
    public void Learn(float rate, Bonus bonus)
    {
        Rate = rate;
        AddBonus(bonus);
    }

    protected float Draw(float input) => Rate > Dice.Roll() ? Applied(input) : 0;
}

/// Magic that strikes along with a skill.
public class MagicDamage : ChanceAttribute
{
    public float GetFinalDamage(float damage) => Draw(damage);
}

/// Lets a whole skill strike several times as hard.
public class RateMultiMagicDamage : ChanceAttribute
{
    public override float Multiplier
    {
        get;
        set { field = value; Enable = true; }
    } = 1;
}

/// Turns a part of an incoming hit into health.
public class MagicArmor : ChanceAttribute
{
    public float GetGainHealth(float damage) => Draw(damage);
}

/// Health from the hero's own plain hits.
public class LifeSteal : ChanceAttribute
{
    public float GetFinalHealth(float damage) => Draw(damage);
}

/// Damage that passes the victim's defence.
public class Desolator : ChanceAttribute
{
    public float GetFinalDamage(float damage) => Draw(damage);
}

/// Damage that goes back to whoever strikes the hero.
public class SpikeArmor : ChanceAttribute
{
    public float GetFinalDamage(float damage) => Draw(damage);

    /// Without a draw.
    public float GetDamage(float damage) => Applied(damage);
}
