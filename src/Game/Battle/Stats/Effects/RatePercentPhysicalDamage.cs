namespace Game;

/// <summary>Each blow decides by chance how hard the next one hits.</summary>
public sealed class RatePercentPhysicalDamage(PlayerController hero) : IItemEffect
{
    readonly Bonus triple = new(0, 0, 2), twice = new(0, 0, 1);
    Bonus? current;

    /// <summary>The chances of three times the damage, and of at least twice.</summary>
    float rate, rate2;

    public bool Enable { get; private set; }

    public void Init(float rate, float rate2) => (this.rate, this.rate2, Enable) = (rate, rate2, true);

    public void Run()
    {
        var roll = Dice.Roll();
        Put(roll <= rate ? triple : roll <= rate2 ? twice : null);
    }

    void Put(Bonus? next)
    {
        var damage = hero.stat.physicalDamage;
        if (current != null) damage.RemoveBonus(current);
        if (next != null) damage.AddBonus(next);
        current = next;
    }

    void IItemEffect.Begin()
    {
        if (Enable) Run();
    }

    void IItemEffect.End() => Put(null);
}
