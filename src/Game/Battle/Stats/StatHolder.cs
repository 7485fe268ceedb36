namespace Game;

/// Carries the timers, listeners and components of one stat set: they end with it.
public sealed class StatHolder : Component
{
    readonly List<(Attribute Attribute, Bonus Bonus)> lent = [];

    /// The attribute has the bonus only for a time.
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

    /// Nothing that was to end later stays.
    public void EndAll()
    {
        CancelAll();
        foreach (var (attribute, bonus) in lent) attribute.RemoveBonus(bonus);
        lent.Clear();
    }
}
