/// <summary>How a monster comes: some get furious after some blows, bosses when they are half beaten.</summary>
public enum Mood { Calm, Strengthened, Furious }

/// <summary>A monster comes to a hero on the practice ground, who does what the road tells him, or stands there.</summary>
/// <param name="From">How far away it appears.</param>
public sealed record Meeting(int Hero, TypeLevelMap Difficulty, Mood Mood, float From)
{
    /// <param name="Hit">When he was hit first, and what the monster was doing: nothing for who got away.</param>
    public sealed record Outcome(string? Hit, bool HasStruck, int Frames);

    /// <summary>Nothing when the monster never gives its warning. No boss is strengthened.</summary>
    /// <param name="standsFor">So many frames, instead of doing what he is told.</param>
    public Outcome? Play(Headless game, Advice advice, int? standsFor = null)
    {
        Dice.Seed(1 + (int)From);
        PracticeGround.Enter(game, Hero, Difficulty);
        if (Mood == Mood.Strengthened && ObjectDataManager.Instance.GetEnemy(advice.Monster).Object.Get<EnemyController>()!.isBoss) return null;
        return new Course(game, advice, this).Play(standsFor);
    }
}
