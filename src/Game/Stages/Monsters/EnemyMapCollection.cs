namespace Game;

/// <summary>Which monsters come in a land, read from its stages.</summary>
public sealed class EnemyMapCollection
{
    /// <summary>By id, without the boss.</summary>
    public readonly List<int> enemyIds;

    /// <summary>By stage, in the order in which they come.</summary>
    public readonly List<List<int>> enemyStage;

    /// <summary>Who comes last on the last stage. He may have been seen before.</summary>
    public readonly int boss;

    public EnemyMapCollection(MapTotalLevel map)
    {
        enemyStage = map.listMapState.ConvertAll(EnemiesOf);
        boss = enemyStage[^1][^1];
        enemyIds = [.. enemyStage.SelectMany(stage => stage).Distinct().Where(id => id != boss).Order()];
    }

    static List<int> EnemiesOf(MapLevel stage) => [.. stage.AllWhoCome.Select(enemy => enemy.idE).Distinct()];
}
