namespace Game;

/// <summary>What a hero takes from each opponent that enters the battle. Its bonuses are negative.</summary>
public class ReduceStatEnemyInit : IndependantAttribute
{
    public void Weaken(Attribute opponent)
    {
        if (Enable) opponent.AddBonus(new(BaseValue, Multiplier, 0));
    }
}
