namespace Balance;

/// <summary>How fast a survival run grows. A new hero falls in its fourth minute, one at the last level in its tenth, so nobody has to wait long for a fight.</summary>
static class Survival
{
    /// <summary>In seconds: when monsters begin to grow, how often, and until when.</summary>
    const int Begin = 120, Step = 15, End = 1200;

    /// <summary>In so many seconds strength and prizes grow by e. Prizes are faster: the last minute pays as much as all before, and a run as much as some stages of the hero's strength.</summary>
    const double Strength = 75, Prize = 45;

    public static void Write(string folder) => Table.Write(
        $"{folder}/Data/UpgradeMonsterByTimeSurvivalData.csv", Enumerable.Range(0, (End - Begin) / Step + 1).Select(Row), "id,time,multiStats,multiPrize");

    static Cells Row(int step) =>
        [step, step == 0 ? 0 : Begin + step * Step, Table.Round(Math.Exp(step * Step / Strength)), Table.Round(Math.Exp(step * Step / Prize))];
}
