/// <summary>Each stage sells boosters, and a roll for a potion always finds one.</summary>
class Boosters : ContentRule
{
    const int Stages = 90, Potions = 4;

    public override IEnumerable<string> Breaches() =>
    [
        .. Unless(Data.listDataPowerUp.Count == Stages, $"{Data.listDataPowerUp.Count} rows of boosters instead of {Stages}"),
        .. Unless(Data.listDataPotionInGame.Count == Potions && Math.Abs(Data.listDataPotionInGame[^1].rateDrop - 1) < 0.001f,
            "the chances of the potions don't add up to 1"),
        .. Unless(Data.dataReviveValue is { gameOverPercentHpRevive: > 0, timeOverTimeRevive: > 0 }, "a revive gives nothing"),
    ];
}
