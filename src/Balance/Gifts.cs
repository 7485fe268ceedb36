namespace Balance;

/// <summary>What a video may bring after a stage: a part of its gold, some gems or some stamina.</summary>
static class Gifts
{
    const int FewestGems = 2, MostGems = 5, LeastStamina = 5, MostStamina = 10;

    /// <summary>How likely they are, against each other.</summary>
    const int GoldRate = 2, GemRate = 1, StaminaRate = 1;

    /// <summary>The game leaves out the upper end.</summary>
    public static void Write(string folder) => Table.Write(
        $"{folder}/Data/VideoRewardInGameData.csv",
        Enumerable.Range(0, Lands.Count * Lands.StagesEach).Select(Row),
        $"level,{Columns("gold")},{Columns("soul")},{Columns("stamina")}");

    static string Columns(string name) => $"{name}RewardMin,{name}RewardMax,{name}RewardRate";

    static Cells Row(int stage)
    {
        var gold = Stages.GoldOf(stage);
        return
        [
            stage,
            Math.Round(gold / 2), gold + 1, GoldRate,
            FewestGems, MostGems + 1, GemRate,
            LeastStamina, MostStamina + 1, StaminaRate,
        ];
    }
}
