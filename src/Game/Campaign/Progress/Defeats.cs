namespace Game;

/// <summary>Where heroes have fallen since the game was started, and how strong they were. The signpost leads there again when they are stronger.</summary>
sealed class Defeats
{
    /// <summary>So many times as strong is worth another try: a few levels, a jewel.</summary>
    const float Stronger = 1.05f;

    readonly Dictionary<int, float> strengths = [];

    public static Defeats Now => Application.State<Defeats>();

    public void Remember(Dictionary<StatType, int> hero, int stage) => strengths[stage] = StrengthOf(hero);

    /// <summary>He has won there after all.</summary>
    public void Forget(int stage) => strengths.Remove(stage);

    public bool Warns(Dictionary<StatType, int> hero, int stage) =>
        strengths.TryGetValue(stage, out var then) && StrengthOf(hero) < then * Stronger;

    static float StrengthOf(Dictionary<StatType, int> hero) => (float)hero[StatType.PhysicalDamage] * hero[StatType.Health];
}
