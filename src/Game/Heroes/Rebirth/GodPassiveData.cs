namespace Game;

public enum GodPassiveId { StatBonus = 1, SkillDamage, DashCooldown, GodDamage }

/// <summary>A permanent bonus of reborn heroes.</summary>
/// <param name="description">The key of a text with the value in percent.</param>
/// <param name="value">Shares, from level 1 on.</param>
public sealed record GodPassiveData(GodPassiveId id, string description, List<float> value)
{
    const int MostLevels = 19;

    /// <summary>Beyond either end it is the value there.</summary>
    public float GetValue(int level) => value[Math.Clamp(level - 1, 0, value.Count - 1)];

    public string GetLocalize(int level) =>
        Localize.Text(description, MathF.Round(GetValue(level) * 100, 1));

    public static GodPassiveData Of(TableRow row) => new(row.Enum<GodPassiveId>("skill_id"), row.Text("description"),
    [
        .. Enumerable.Range(1, MostLevels)
            .Select(level => $"value_{level}")
            .Where(column => row.GetValueOrDefault(column) is { Length: > 0 })
            .Select(column => row.Float(column)),
    ]);
}
