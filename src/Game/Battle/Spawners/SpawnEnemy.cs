namespace Game;

/// <summary>The monsters of one kind, ready to come.</summary>
public sealed class SpawnEnemy
{
    readonly EnemyController enemy;

    public SpawnEnemy(int idEnemy)
    {
        enemy = ObjectDataManager.Instance.GetEnemy(idEnemy);
        if (enemy.Object != null) SmartPool.Preload(enemy.Object, 1);
    }

    public SceneObject GetObject()
    {
        var monster = SmartPool.Spawn(enemy.Object, default);
        monster.Get<EnemyController>()!.dontCountDie = enemy.dontCountDie;
        return monster;
    }

    /// <summary>Makes a monster outside the pool, for bosses.</summary>
    public SceneObject GetNewObject() => SceneObject.Make(enemy.Object);
}
