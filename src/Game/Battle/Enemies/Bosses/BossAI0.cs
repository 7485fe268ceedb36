namespace Game;

/// <summary>A boss that fights on its feet.</summary>
public class BossAI0 : EnemyAIMain
{
    /// <summary>A factor on its speed when it only passes through.</summary>
    public float speed = 8;

    public BossAI0() => maxDirTar = 0.1f;

    protected override void Act() => AIEnemyNew();

    public virtual void AIEnemyNew() => AIEnemyNew2();

    protected override void PassThrough() => RunThrough(speed);
}
