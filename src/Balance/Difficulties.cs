using static Balance.Table;

namespace Balance;

/// <summary>How much stronger monsters are on a difficulty. Defence and speed rise less, so that heroes can still hit them, and see them come.</summary>
/// <param name="Pays">The strength that it pays for: another one, as monsters of later lands are fiercer than their level tells.</param>
sealed record Difficulty(TypeLevelMap Id, double Strength, double Defence = 1, double Speed = 0, double Pace = 1, double Critical = 1, double CritRate = 1, double Score = 1, double Pays = 1);

/// <summary>
/// The hard road begins where the last land ended, with monsters as strong and a little more to win. Each harder one pays more than it asks for.
/// `dotnet run -c Release --project tests/Campaign -- --purse --difficulty all` shows it.
/// </summary>
static class Difficulties
{
    /// <summary>A stage pays its strength to the power of these: more than its strength alone, as more monsters come, too.</summary>
    const double Gold = 1.3, Experience = 1.2;

    static readonly IReadOnlyList<Difficulty> All =
    [
        new(TypeLevelMap.Easy, 1),
        new(TypeLevelMap.Normal, 1),
        new(TypeLevelMap.Hard, 30, Pays: 18, Defence: 1.2, Speed: 0.1, Pace: 1.05, Critical: 1.1, CritRate: 1.1, Score: 1.5),
        new(TypeLevelMap.Extreme, 37, Pays: 30, Defence: 1.5, Speed: 0.2, Pace: 1.1, Critical: 1.2, CritRate: 1.2, Score: 2.2),
        new(TypeLevelMap.Nightmare, 44, Pays: 48, Defence: 1.8, Speed: 0.35, Pace: 1.15, Critical: 1.3, CritRate: 1.35, Score: 3.2),
        new(TypeLevelMap.Hell, 50, Pays: 75, Defence: 2.2, Speed: 0.5, Pace: 1.2, Critical: 1.4, CritRate: 1.5, Score: 4.5),
    ];

    public static void Write(string folder) => Table.Write(
        $"{folder}/Data/GameDiffData.csv", "difficult,damage,def,hp,moveSpeed,attackSpeed,critDamage,critRate,gold,exp,score,bonusGold,bonusExp",
        Enum.GetValues<TypeLevelMap>().Where(static id => id != TypeLevelMap.None).Select(Row));

    /// <summary>The factors for what the window of a stage promises are those for what it pays.</summary>
    static string Row(TypeLevelMap id)
    {
        var it = All.FirstOrDefault(it => it.Id == id) ?? throw new ArgumentException($"Nothing says how strong monsters are on {id}");
        var gold = Text(Round(Math.Pow(it.Pays, Gold), digits: 2));
        var experience = Text(Round(Math.Pow(it.Pays, Experience), digits: 2));
        string[] cells =
        [
            $"{it.Id}", Text(it.Strength), Text(it.Defence), Text(it.Strength), Text(it.Speed), Text(it.Pace), Text(it.Critical), Text(it.CritRate),
            gold, experience, Text(it.Score), gold, experience,
        ];
        return string.Join(',', cells);
    }
}
