using System.Collections.Immutable;

namespace Game;

/// <summary>Counts blows that follow each other within a second. An item makes each of them worth something.</summary>
public sealed class ComboHit(PlayerController hero) : FinalValue, IItemEffect
{
    const float TIME_DEACTIVE_COMBO = 1;

    /// <summary>The counts as objects, made ahead: telling one leaves no garbage.</summary>
    static readonly ImmutableArray<object> Totals = [.. Enumerable.Range(0, 100).Cast<object>()];

    /// <summary>The share of damage for each blow in the row.</summary>
    public float Percent;

    public int Total { get; private set; }

    Action reset => field ??= ResetCombo;

    public void AddCombo()
    {
        Count(Total + 1);
        hero.stat.Holder.Cancel(reset);
        hero.stat.Holder.After(TIME_DEACTIVE_COMBO, reset);
    }

    void ResetCombo() => Count(0);

    void Count(int total)
    {
        Total = total;
        if (!hero.isEnemy) hero.PostEvent(EventID.ComboHit, total < Totals.Length ? Totals[total] : total);
    }

    public float GetFinal(float damage = 0) => damage * (Percent * Total + 1);

    void IItemEffect.End()
    {
        if (Total > 0) ResetCombo();
    }
}
