namespace Game;

/// <summary>In which battles a property works.</summary>
public enum ApplyType { None, ALL, ENEMIES, PLAYER, BOSS }

/// <summary>Something that an accessory or a companion does for its hero.</summary>
public sealed class PropertyData
{
    public const int EveryHero = -1;

    /// <summary>Only their skills can echo. The table names one hero, or all.</summary>
    static readonly int[] Casters = [4, 5];

    sealed class Played
    {
        public Func<int>? Hero;
    }

    /// <summary>The hero for whom cards are read.</summary>
    public static ref Func<int>? Reader => ref Application.State<Played>().Hero;

    public int id;
    /// <summary>Its value is an amount; otherwise it is a share.</summary>
    public bool isNormal;
    /// <summary>The same for its second value.</summary>
    public bool isNormalCustom;
    /// <summary>The text key of the line that tells of it.</summary>
    public string localize = "";
    public float value;
    /// <summary>Its second value: a time, a chance or a number, as the kind wants it.</summary>
    public float valueCustom;
    /// <summary>By the accessory's level.</summary>
    public List<float> valuePerLevel = [];
    public StatType statType;
    public ApplyType applyToUnit = ApplyType.ALL;
    public int applyToHero = EveryHero;
    /// <summary>The share of its value that works in fights between heroes.</summary>
    public float betweenHeroes = 1;

    public PropertyData() { }

    public PropertyData(TableRow row)
    {
        id = row.Int("id");
        isNormal = row.Bool("isNormal");
        isNormalCustom = row.Bool("customIsNormal");
        localize = row.Text("localize");
        value = row.Float("valueBasic", missing: 0);
        valueCustom = row.Float("valueCustom", missing: 0);
        valuePerLevel = row.Read("valueIncreaseDetail", Rising);
        statType = row.Enum<StatType>("statType");
        applyToUnit = row.Enum<ApplyType>("applyToUnit");
        applyToHero = row.Int("applyToHero", missing: 0);
        betweenHeroes = row.Float("betweenHeroes", missing: 1);
    }

    public bool IsApplyToHero(int heroId) => statType is StatType.RateMultiMagicDamage or StatType.MultiMagicDamage
        ? Casters.Contains(heroId)
        : applyToHero == EveryHero || applyToHero == heroId;

    /// <summary>level:increase~level:increase, each on top of those before.</summary>
    List<float> Rising(string cell)
    {
        var sum = value;
        return [.. cell.Trim().Split('~', StringSplitOptions.RemoveEmptyEntries).Select(step => sum += Increase(step))];
    }

    static float Increase(string step)
    {
        var fields = new TextFields(step);
        fields.Text();
        return fields.Real();
    }

    /// <summary>Its value at a level of the accessory. Beyond the last level it stays as there.</summary>
    public float At(int level)
    {
        if (valuePerLevel.Count == 0) return value;
        if (level >= valuePerLevel.Count) Log.Warning($"Property {id} has no level {level}");
        return valuePerLevel[Math.Clamp(level, 0, valuePerLevel.Count - 1)];
    }

    /// <summary>As players read it: in red what it takes from them, pale what works for other heroes.</summary>
    /// <param name="more">What others add to its value.</param>
    public string GetStat(int level, float more = 0)
    {
        var now = more + (level < valuePerLevel.Count ? valuePerLevel[level] : value);
        var text = Localize.Text(localize, Shown(now, isNormal), Shown(valueCustom, isNormalCustom));
        if (statType == StatType.PlayerReduceTimeHealthLoop) return XMathf.ToLabelColorFormat(text, Tints.Lacking);
        return Reader?.Invoke() is { } hero && !IsApplyToHero(hero) ? XMathf.ToLabelColorFormat(text, Tints.NotForYou) : text;
    }

    static string Shown(float value, bool isAmount) => (isAmount ? value : value * 100).ToString("0.##", Writing.Culture);
}
