namespace Game;

/// <summary>
/// Splinters that stay in whoever is struck: each blow of a hero with such an item adds one, and all of them hurt each
/// second until death.
/// </summary>
public sealed class Gungnir(BaseCharacterController fighter, StatHolder holder)
{
    const int Most = 9999;
    const float Least = 1;

    int stacks;
    /// <summary>What each splinter takes a second. The first attacker's strength counts for all.</summary>
    float each;

    public bool Enable { get; private set; }

    /// <summary>What a splinter of this fighter's own blows takes each second.</summary>
    public float Damage
    {
        get;
        set { field = value; Enable = true; }
    }

    /// <summary>One more splinter in this fighter.</summary>
    public void Run(PlayerController attacker)
    {
        if (fighter.isDead) return;
        if (stacks == 0)
        {
            each = attacker.stat.gungnir.Damage * PlayerTakeDamage.Felt(attacker);
            holder.Every(1, 1, ReduceToDamagePure);
        }
        stacks = Math.Min(stacks + 1, Most);
    }

    void ReduceToDamagePure()
    {
        if (fighter is { isDead: false, CanHurt: true }) fighter.Bleed(Math.Max(each * stacks, Least));
    }

    public void Reset()
    {
        stacks = 0;
        holder.Cancel(ReduceToDamagePure);
    }
}
