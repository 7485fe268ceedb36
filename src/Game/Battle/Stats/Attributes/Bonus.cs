namespace Game;

/// <summary>A change to attributes: an amount, a share, and a share of the result.</summary>
public class Bonus(float baseValue, float multiplier, float finalStatValue) : Stat(baseValue, multiplier, finalStatValue)
{
    protected readonly List<Attribute> _parents = [];

    /// <summary>Remembers whom a change of it concerns.</summary>
    public virtual void AddParent(Attribute attribute)
    {
        if (!_parents.Contains(attribute)) _parents.Add(attribute);
    }

    public void RemoveParent(Attribute attribute) => _parents.Remove(attribute);

    /// <summary>The attribute loses it after that time.</summary>
    public void StartTimer(Attribute parent, float timer) => parent.DelayRemoveBonus(timer, this);
}
