namespace Game;

/// <summary>Acts by chance, and then with the amount and factor of its bonuses.</summary>
public abstract class ChanceAttribute : IndependantAttribute
{
    /// <summary>0 to 1.</summary>
    public float Rate
    {
        get;
        set { field = value; Enable = true; }
    }

    /// <summary>What a passive skill or a treasure gives.</summary>
    public void Learn(float rate, Bonus bonus)
    {
        Rate = rate;
        AddBonus(bonus);
    }

    protected float Draw(float input) => Rate > Dice.Roll() ? Applied(input) : 0;
}

/// <summary>Magic that strikes along with a skill.</summary>
public class MagicDamage : ChanceAttribute
{
    public float GetFinalDamage(float damage) => Draw(damage);
}

/// <summary>Lets a whole skill strike several times as hard.</summary>
public class RateMultiMagicDamage : ChanceAttribute
{
    public override float Multiplier
    {
        get;
        set { field = value; Enable = true; }
    } = 1;
}

/// <summary>Turns a part of an incoming hit into health.</summary>
public class MagicArmor : ChanceAttribute
{
    public float GetGainHealth(float damage) => Draw(damage);
}

/// <summary>Health from the hero's own plain hits.</summary>
public class LifeSteal : ChanceAttribute
{
    public float GetFinalHealth(float damage) => Draw(damage);
}

/// <summary>Damage that passes the victim's defence.</summary>
public class Desolator : ChanceAttribute
{
    public float GetFinalDamage(float damage) => Draw(damage);
}

/// <summary>Damage that goes back to whoever strikes the hero.</summary>
public class SpikeArmor : ChanceAttribute
{
    public float GetFinalDamage(float damage) => Draw(damage);

    /// <summary>Without a draw.</summary>
    public float GetDamage(float damage) => Applied(damage);
}
