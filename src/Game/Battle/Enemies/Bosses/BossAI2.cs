namespace Game;

/// <summary>A boss that flies, and dives.</summary>
public class BossAI2 : EnemyAIMain
{
    /// <summary>A factor on its speed when it only passes through.</summary>
    public float speed = 2;

    public BossAI2() => maxDirTar = 0.2f;

    protected override void Act() => AIEnemyNew2();

    protected override void PassThrough() => RunThrough(speed);
}
