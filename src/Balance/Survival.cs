namespace Balance;

/// <summary>
/// How fast a survival run grows. Nobody knows the hero's level there, so it leads through all strengths that heroes have: a new one falls in the third
/// minute, one at the last level in the seventh. Prizes rise so that each is paid about as on his road.
/// `dotnet run -c Release --project tests/Campaign -- --stands` tells.
/// </summary>
static class Survival
{
    /// <summary>In seconds: when monsters begin to grow, how often, and until when.</summary>
    const int Begin = 120, Step = 10, End = 540;

    /// <summary>In so many seconds they grow by e, at first more slowly. Were it quicker, whoever meets his match would fall at once, however well he fights.</summary>
    const double Strength = 35;

    /// <summary>From these seconds on, how many times as much they pay: what his road pays a hero who stands so long.</summary>
    static readonly (double Second, double Times)[] Prizes = [(Begin, 1), (220, 22), (260, 75), (292, 1700), (350, 6000), (425, 28000), (End, 250000)];

    /// <summary>Monsters of later lands come at such low levels only here, and with so many times the usual gold: on the road most of it lies at the lamps.</summary>
    const double Savings = 12;

    /// <summary>Theirs when the longest runs end. Raids begin above it.</summary>
    const int LastLevel = 7;

    public static double GoldOf(int monster, int level) => Lands.Of(monster) > 0 && level <= LastLevel ? Savings : 1;

    public static void Write(string folder) => Table.Write(
        $"{folder}/Data/UpgradeMonsterByTimeSurvivalData.csv", Enumerable.Range(0, (End - Begin) / Step + 1).Select(Row), "id,time,multiStats,multiPrize");

    static Cells Row(int step)
    {
        var passed = step * Step;
        var growth = passed < Strength ? passed * passed / (2 * Strength * Strength) : passed / Strength - 0.5;
        return [step, step == 0 ? 0 : Begin + passed, Table.Round(Math.Exp(growth)), Table.Round(TimesAt(Begin + passed))];
    }

    static double TimesAt(int second)
    {
        var next = Array.FindIndex(Prizes, 1, prize => prize.Second >= second);
        var (from, to) = (Prizes[next - 1], Prizes[next]);
        return from.Times * Math.Pow(to.Times / from.Times, (second - from.Second) / (to.Second - from.Second));
    }
}
