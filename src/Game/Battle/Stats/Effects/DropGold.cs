namespace Game;

/// <summary>Gold that each blow knocks out of a monster.</summary>
public sealed class DropGold : IndependantAttribute
{
    /// <summary>The gold differs from the usual by up to this much.</summary>
    public int Delta { get; private set; }

    public void Init(int delta, Bonus bonus)
    {
        Delta = delta;
        AddBonus(bonus);
    }

    public override float GetFinal(float input = 0) => RandNumber.Random(FinalValue - Delta, FinalValue + Delta);
}

/// <summary>Health from gold that the hero picks up.</summary>
public sealed class AddHealthGold(PlayerController hero) : HealthUnit
{
    public void AddHealth(int valueGold, Vector3 place)
    {
        if (Enable && !hero.isDead && GetFinal(valueGold) is > 0 and var health) hero.stat.AddHealth(health, place);
    }
}
