namespace Balance;

/// <summary>The time, price and reward of each stage of the campaign.</summary>
static class Stages
{
    const int Seconds = 150, Stamina = 2, BetweenStars = 40;
    const int BossSeconds = 210, BossStamina = 4, BetweenBossStars = 55;

    /// <summary>Seconds that a victory takes to be shown. The clock runs on, but they cost no star.</summary>
    const int Victory = 5;

    const int SkipsADay = 10;
    const double Gold = 300, Experience = 68, EachStage = 1.05;

    /// <summary>From the fifth land on the gold rises more slowly: gear and skills wait for levels, and nobody could spend it.</summary>
    const int LateStage = 4 * Lands.StagesEach;
    const double GoldEachLateStage = 1.037;

    /// <summary>Winning a stage pays the experience of this many walkers, besides that for its monsters.</summary>
    const double Walkers = 5;

    public static void Write(string folder) => Table.Write(
        $"{folder}/Others/BonusLevel.csv",
        Enumerable.Range(0, Lands.Count * Lands.StagesEach).Select(Row),
        "timeOfLevel,time3Stars,time2Stars,goldBonus,expBonus,screenCapturePrize,staminaCost,skip");

    public static double GoldOf(int stage)
    {
        var late = Math.Max(stage - LateStage, 0);
        return Table.Round(Gold * Math.Pow(EachStage, stage - late) * Math.Pow(GoldEachLateStage, late));
    }

    /// <summary>Stars ask for so many seconds to be left.</summary>
    static Cells Row(int stage)
    {
        var (land, place) = Math.DivRem(stage, Lands.StagesEach);
        var (seconds, between, stamina) = place == Lands.StagesEach - 1
            ? (BossSeconds, BetweenBossStars, BossStamina) : (Seconds, BetweenStars, Stamina);
        var threeStars = seconds - Roads.All[land][place].Par - Victory;
        return [seconds, threeStars, threeStars - between, GoldOf(stage), Table.Round(ExperienceOf(stage), digits: 2), 0, stamina, SkipsADay];
    }

    static double ExperienceOf(int stage) => Experience * Math.Pow(EachStage, stage) + Walkers * Monsters.ExperienceAt(Spawns.LevelOf(stage));
}
