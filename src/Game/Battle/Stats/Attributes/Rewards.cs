namespace Game;

/// <summary>Makes each gold drop bigger. It starts with the battle's ratio, where 2 doubles every drop, and that of a companion.</summary>
public class AddGoldDrop : IndependantAttribute
{
    public AddGoldDrop(float ratio, float companion = 1) => AddBonus(new(ratio - 1 + companion - 1, 0, 0));

    public override float GetFinal(float gold = 0) => Math.Max(1, MathF.Round((FinalValue + 1) * gold));
}

/// <summary>Experience on top of what a hero earns. A ratio of 2 gives as much again.</summary>
public class AddExpRecieve : IndependantAttribute
{
    public AddExpRecieve(float ratio) => AddBonus(new(0, ratio - 1, 0));

    public float GetFinalExp(float exp) => Applied(exp);
}
