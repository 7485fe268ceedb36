namespace Game;

/// <summary>Where heroes have fallen today since the game was started, and how strong they were. The signpost leads there again when they are stronger.</summary>
sealed class Defeats
{
    /// <summary>So many times as strong is worth another try: a level, a jewel. After each further fall he needs more.</summary>
    const float Stronger = 1.05f;

    readonly Dictionary<(DateTime Day, DataPlayer? Hero, int Stage), (float Strength, int Falls)> stages = [];

    public static Defeats Now => Application.State<Defeats>();

    /// <summary>Each day is a new try, also for who has left the game open, and so is each hero.</summary>
    static (DateTime, DataPlayer?, int) At(int stage) => (Today.Here, Hub.currentDataPlayer, stage);

    public int FallsAt(int stage) => stages.GetValueOrDefault(At(stage)).Falls;

    /// <param name="falls">So often since he last won there. After a victory without all stars it is none: the missing one waits until he is stronger.</param>
    public void Remember(Dictionary<StatType, int> hero, int stage, int falls) => stages[At(stage)] = (StrengthOf(hero), falls);

    /// <summary>He has won there with all stars.</summary>
    public void Forget(int stage) => stages.Remove(At(stage));

    public bool Warns(Dictionary<StatType, int> hero, int stage) =>
        stages.TryGetValue(At(stage), out var then) && StrengthOf(hero) < then.Strength * MathF.Pow(Stronger, Math.Max(2 * then.Falls - 1, 1));

    static float StrengthOf(Dictionary<StatType, int> hero) => (float)hero[StatType.PhysicalDamage] * hero[StatType.Health];
}
