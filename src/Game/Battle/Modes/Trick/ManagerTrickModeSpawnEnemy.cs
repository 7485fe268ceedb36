namespace Game;

/// <summary>Lets the monsters of a round in, one after another. That is the trick: each fights as strongly as another kind.</summary>
public sealed class ManagerTrickModeSpawnEnemy : ManagerSpawnEnemyBase
{
    const float BetweenMonsters = 1;

    /// <summary>Whose strength a kind has in this round.</summary>
    public Dictionary<int, int> randomIdEnemy = [];

    public ManagerTrickMode managerTrickMode = null!;

    protected override void OnCreated() => controls = this;

    public void StartSpawn(List<SpawnPointEnemy> zones)
    {
        StopSpawn();
        Run(Release(zones));
    }

    public void StopSpawn() => StopRoutines();

    IEnumerator<Wait> Release(List<SpawnPointEnemy> zones)
    {
        foreach (var zone in zones)
            foreach (var turn in zone.turnEnemy)
                foreach (var monster in turn.dataEnemy)
                {
                    if (monster.isSpec) continue;
                    SpawnEnemy(monster.id, monster.level, false);
                    yield return Wait.Seconds(BetweenMonsters);
                }
    }

    /// <summary>A kind that hasn't come in this round yet lends nobody its strength.</summary>
    public override EnemyController SpawnEnemy(int id, int level, bool isSpec)
    {
        var monster = base.SpawnEnemy(id, level, isSpec);
        var model = randomIdEnemy.GetValueOrDefault(id, id);
        if (managerTrickMode.HasCome(model) && LevelOf(model, level) is { } row) Strengthen(monster, row, ObjectDataManager.Instance.statEnemyRoundData.GetEnemyDataById(model));
        return monster;
    }

    static DataLevel? LevelOf(int id, int level)
    {
        var rows = ObjectDataManager.Instance.dataLevelConfigPVE.GetValueOrDefault(id)?.dataState[0].dataLevel;
        return rows?[Math.Clamp(level, 0, rows.Count - 1)];
    }

    void Strengthen(EnemyController monster, DataLevel row, ItemStatEnemyRoundData? growth)
    {
        if (growth == null || monster.stat is not { } stat) return;
        var round = managerTrickMode.Round;
        stat.physicalDamage.BaseValue = row.Attack + round * growth.atk;
        stat.physicalDefense.BaseValue = row.Def + round * growth.def;
        stat.health.BaseValue = row.HpMax + round * growth.hp;
        stat.SetFullHp();
    }
}
