namespace Game;

/// A change to attributes: an amount, a share, and a share of the result.
public class Bonus(float baseValue, float multiplier, float finalStatValue) : Stat(baseValue, multiplier, finalStatValue)
{
    protected readonly List<Attribute> _parents = [];

    /// Remembers whom a change of it concerns.
    public virtual void AddParent(Attribute attribute)
    {
        if (!_parents.Contains(attribute)) _parents.Add(attribute);
    }

    public void RemoveParent(Attribute attribute) => _parents.Remove(attribute);

    /// The attribute loses it after that time.
    public void StartTimer(Attribute parent, float timer) => parent.DelayRemoveBonus(timer, this);
}
