namespace Game;

/// Makes each gold drop bigger.
public class AddGoldDrop : IndependantAttribute
{
    public AddGoldDrop(float baseValue) => AddBonus(new(baseValue, 0, 0));

    public override float GetFinal(float gold = 0) => Math.Max(1, MathF.Round((FinalValue + 1) * gold));
}

/// Experience on top of what a hero earns.
public class AddExpRecieve : IndependantAttribute
{
    public AddExpRecieve(float baseValue) => AddBonus(new(baseValue, 0, 0));

    public float GetFinalExp(float exp) => Applied(exp);
}
