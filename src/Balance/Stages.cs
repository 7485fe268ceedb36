namespace Balance;

/// <summary>The time, price and reward of each stage of the campaign.</summary>
static class Stages
{
    const int Seconds = 150, BetweenStars = 40, Stamina = 2;
    const int BossSeconds = 210, BossPar = 85, BetweenBossStars = 55, BossStamina = 4;

    /// <summary>The clock runs on while a victory is told. That shall cost nobody a star.</summary>
    const int Victory = 5;

    const int SkipsADay = 10;
    const double Gold = 300, Experience = 68, EachStage = 1.05;

    /// <summary>From the fifth land on the gold rises more slowly: gear and skills wait for levels, and nobody could spend it.</summary>
    const int LateStage = 4 * Lands.StagesEach;
    const double GoldEachLateStage = 1.037;

    public static void Write(string folder) => Table.Write(
        $"{folder}/Others/BonusLevel.csv",
        Enumerable.Range(0, Lands.Count * Lands.StagesEach).Select(Row),
        "timeOfLevel,time3Stars,time2Stars,goldBonus,expBonus,screenCapturePrize,staminaCost,skip");

    public static double GoldOf(int stage)
    {
        var late = Math.Max(stage - LateStage, 0);
        return Table.Round(Gold * Math.Pow(EachStage, stage - late) * Math.Pow(GoldEachLateStage, late));
    }

    static Cells Row(int stage)
    {
        var gold = GoldOf(stage);
        var par = Roads.All[stage / Lands.StagesEach][stage % Lands.StagesEach].Par;
        var experience = Table.Round(Experience * Math.Pow(EachStage, stage), digits: 2);
        return stage % Lands.StagesEach == Lands.StagesEach - 1
            ? [BossSeconds, .. Limits(BossSeconds - BossPar, BetweenBossStars), gold, experience, 0, BossStamina, SkipsADay]
            : [Seconds, .. Limits(Seconds - par, BetweenStars), gold, experience, 0, Stamina, SkipsADay];
    }

    /// <summary>Seconds that must be left for three stars, and for two.</summary>
    static double[] Limits(int left, int between) => [left - Victory, left - Victory - between];
}
