namespace Game;

/// <summary>What a hero takes from each opponent that enters the battle. Its bonuses are negative.</summary>
public class ReduceStatEnemyInit : IndependantAttribute
{
    /// <summary>Answers what to take back, should another opponent come.</summary>
    public Bonus? Weaken(Attribute opponent)
    {
        if (!Enable) return null;
        Bonus loss = new(BaseValue, Multiplier, 0);
        opponent.AddBonus(loss);
        return loss;
    }
}
