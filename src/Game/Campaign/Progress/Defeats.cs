namespace Game;

/// <summary>Where heroes have fallen today since the game was started, and how strong they were. The signpost leads there again when they are stronger.</summary>
sealed class Defeats
{
    /// <summary>So many times as strong is worth another try: a level, a jewel. After each further fall he needs more.</summary>
    const float Stronger = 1.05f;

    readonly Dictionary<(DateTime Day, int Hero, int Stage), (float Strength, int Falls)> stages = [];

    public static Defeats Now => Application.State<Defeats>();

    /// <summary>Each day is a new try, also for who has left the game open, and so is each hero.</summary>
    static (DateTime, int, int) At(int stage) => (Today.Here, Hub.selectedSlotIndex, stage);

    public int FallsAt(int stage) => stages.GetValueOrDefault(At(stage)).Falls;

    /// <param name="falls">So often, with this one.</param>
    public void Remember(Dictionary<StatType, int> hero, int stage, int falls) => stages[At(stage)] = (StrengthOf(hero), falls);

    /// <summary>He has won there, but for a star, which waits until he is stronger.</summary>
    public void Miss(Dictionary<StatType, int> hero, int stage) => stages[At(stage)] = (StrengthOf(hero), 0);

    /// <summary>He has won there after all.</summary>
    public void Forget(int stage) => stages.Remove(At(stage));

    public bool Warns(Dictionary<StatType, int> hero, int stage) =>
        stages.TryGetValue(At(stage), out var then) && StrengthOf(hero) < then.Strength * MathF.Pow(Stronger, Math.Max(2 * then.Falls - 1, 1));

    /// <summary>He has fallen there since he last won, and is about as strong as then.</summary>
    public bool HasFallen(Dictionary<StatType, int> hero, int stage) => Warns(hero, stage) && FallsAt(stage) > 0;

    static float StrengthOf(Dictionary<StatType, int> hero) => (float)hero[StatType.PhysicalDamage] * hero[StatType.Health];
}
