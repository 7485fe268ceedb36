namespace Game;

/// <summary>What falls in the trick arena isn't always something good, and nobody sees it before he has it.</summary>
public sealed class TrickLoot : RunLoot
{
    /// <summary>In the order of the table: attack, armour, health, speed, poison.</summary>
    public SceneObject?[] bonusInGames = [];

    protected override float RateDropSoul => Tables.trickModePlayCondition.rateDropSoul;

    public override BonusInGame? DropBonus(Vector3 position, bool isSure)
    {
        var rates = Tables.rateDropTrickMode;
        if (!isSure && RandNumber.Random01() >= rates.rate) return null;
        var roll = RandNumber.Random01();
        var kind = rates.data.FindIndex(sum => sum > roll);
        if (bonusInGames.ElementAtOrDefault(kind) is not { } template) return null;
        var bonus = Spawn(template, position).Get<BonusInGame>()!;
        bonus.ThrowBonus();
        bonus.Dress(spriteBonusInGames);
        return bonus;
    }
}
