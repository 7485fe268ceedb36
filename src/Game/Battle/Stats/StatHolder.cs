namespace Game;

/// <summary>Carries the timers, listeners and components of one stat set: they end with it.</summary>
public sealed class StatHolder : Component
{
    readonly List<(Attribute Attribute, Bonus Bonus)> lent = [];

    /// <summary>The attribute has the bonus only for a time.</summary>
    public void Lend(Attribute attribute, Bonus bonus, float time)
    {
        var loan = (attribute, bonus);
        lent.Add(loan);
        After(time, () =>
        {
            lent.Remove(loan);
            attribute.RemoveBonus(bonus);
        });
    }

    /// <summary>Nothing that was to end later stays.</summary>
    public void EndAll()
    {
        CancelAll();
        foreach (var (attribute, bonus) in lent) attribute.RemoveBonus(bonus);
        lent.Clear();
    }
}
