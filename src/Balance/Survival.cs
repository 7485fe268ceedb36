namespace Balance;

/// <summary>
/// How fast a survival run grows. Nobody knows the hero's level there, so the third to fifth minutes lead through all strengths that heroes have:
/// a new one falls in the third, one at the last level in the fifth. Prizes rise so that each is paid about as on his road.
/// `dotnet run -c Release --project tests/Campaign -- --stands` tells.
/// </summary>
static class Survival
{
    /// <summary>In seconds: when monsters begin to grow, how often, and until when.</summary>
    const int Begin = 120, Step = 5, End = 420;

    /// <summary>How fast strength grows at first, and how much faster each second.</summary>
    const double Strength = 0.0035, Faster = 0.000265;

    /// <summary>So many seconds later prizes begin to grow by e each `Prize` seconds, up to the last one. That is already far beyond the last level.</summary>
    const double PrizeBegin = 36, Prize = 11.4, MostPrize = 3e6;

    /// <summary>Monsters of later lands come at such low levels only here, and with so many times the usual gold: on the road most of it lies at the lamps.</summary>
    const double Savings = 20;

    /// <summary>Theirs when the longest runs end. Raids begin above it.</summary>
    const int LastLevel = 7;

    public static double GoldOf(int monster, int level) => Lands.Of(monster) > 0 && level <= LastLevel ? Savings : 1;

    public static void Write(string folder) => Table.Write(
        $"{folder}/Data/UpgradeMonsterByTimeSurvivalData.csv", Enumerable.Range(0, (End - Begin) / Step + 1).Select(Row), "id,time,multiStats,multiPrize");

    static Cells Row(int step)
    {
        var passed = step * Step;
        return
        [
            step, step == 0 ? 0 : Begin + passed, Table.Round(Math.Exp(passed * (Strength + Faster * passed))),
            Table.Round(Math.Min(Math.Exp(Math.Max(passed - PrizeBegin, 0) / Prize), MostPrize)),
        ];
    }
}
