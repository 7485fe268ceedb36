namespace Game;

/// The monsters of one kind, ready to come.
public sealed class SpawnEnemy
{
    public readonly int idEnemy;
    readonly EnemyController enemy;

    public SpawnEnemy(int idEnemy)
    {
        this.idEnemy = idEnemy;
        enemy = ObjectDataManager.Instance.GetEnemy(idEnemy);
        SmartPool.Preload(enemy.Object, 1);
    }

    public SceneObject GetObject()
    {
        var monster = SmartPool.Spawn(enemy.Object, default);
        monster.Get<EnemyController>()!.dontCountDie = enemy.dontCountDie;
        return monster;
    }

    /// One of its own, for bosses.
    public SceneObject GetNewObject() => SceneObject.Make(enemy.Object);
}
