namespace Balance;

/// <summary>The gift of a video after a stage: some of its gold, some gems or some stamina.</summary>
static class Gifts
{
    const int FewestGems = 2, MostGems = 5, LeastStamina = 5, MostStamina = 10;

    /// <summary>Their weights in the draw.</summary>
    const int GoldRate = 2, GemRate = 1, StaminaRate = 1;

    /// <summary>The upper end of an amount is never drawn, so it is one higher.</summary>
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
