using System.Globalization;

namespace Balance;

/// <summary>
/// Reads properties as people write them: a kind, then `4>12` for its value from the first level to the last, in even steps (`10>>100` by an even factor),
/// then `[5]` for its second value. With % behind it, a value is a share. `heroes:20%` is what of it works in fights between heroes.
/// </summary>
static class PropertyText
{
    public const string Title = "id,isNormal,customIsNormal,localize,valueBasic,valueCustom,valueIncreaseDetail,statType,applyToUnit,applyToHero,betweenHeroes";

    const string BetweenHeroes = "heroes:";

    /// <summary>Properties that work only for one hero, with his id.</summary>
    static readonly Dictionary<StatType, int> OneHero = new()
    {
        [StatType.TheLastBullet] = 2, [StatType.HealthInvincialTime] = 1, [StatType.AddDamageInvincialTime] = 1,
    };

    /// <summary>What only adds to another power is told in its words.</summary>
    static readonly Dictionary<StatType, StatType> ToldAs = new() { [StatType.AddDamageSpikeArmor] = StatType.SpikeArmor };

    public static string Row(int id, string text, int levels)
    {
        var words = text.Split(' ');
        var kind = Enum.Parse<StatType>(words[0]);
        var (isShare, isEvenFactor) = (words[1].EndsWith('%'), words[1].Contains(">>"));
        var ends = words[1].TrimEnd('%').Split('>', StringSplitOptions.RemoveEmptyEntries).Select(Number).ToArray();
        var custom = words.FirstOrDefault(word => word.StartsWith('['))?.Trim('[', ']') ?? "0";
        var between = words.FirstOrDefault(word => word.StartsWith(BetweenHeroes))?[BetweenHeroes.Length..] ?? "1";
        var values = Enumerable.Range(0, levels + 1).Select(level => At(level / (double)Math.Max(levels, 1))).ToArray();
        var steps = values.Select((value, level) => $"{level}:{Text(level == 0 ? 0 : value - values[level - 1])}");
        return $"{id},{!isShare},{!custom.EndsWith('%')},stat_{(int)ToldAs.GetValueOrDefault(kind, kind)},{Text(values[0])},{Text(Value(custom))},{string.Join('~', steps)},{(int)kind},1,{OneHero.GetValueOrDefault(kind, PropertyData.EveryHero)},{Text(Value(between))}";

        double At(double way)
        {
            var value = isEvenFactor ? Table.Round(ends[0] * Math.Pow(ends[^1] / ends[0], way)) : ends[0] + (ends[^1] - ends[0]) * way;
            return isShare ? value / 100 : value;
        }
    }

    static double Value(string text) => text.EndsWith('%') ? Number(text.TrimEnd('%')) / 100 : Number(text);
    static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);
    static string Text(double value) => value.ToString("0.######", CultureInfo.InvariantCulture);
}
