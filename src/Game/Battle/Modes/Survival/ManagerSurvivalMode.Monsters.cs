namespace Game;

/// <summary>Who comes, how strong, and what he leaves.</summary>
public partial class ManagerSurvivalMode
{
    const float DelayTime = 0.5f;

    /// <summary>So many monsters at once end the run.</summary>
    public int enemyOverNumber;

    public float rateSpecialMonster;

    /// <summary>The kinds in the order of their table.</summary>
    public readonly List<EnemySurvivalData> listEnemiesData = [];

    /// <summary>Those who wait to come, one after another, by their place in the table.</summary>
    readonly Queue<int> listEnemiesInQueue = [];

    /// <summary>None until the first step is reached.</summary>
    TypeLevelMap difficult;

    int indexNextUpgradeMonster;

    static List<SurvivalEnemy> Kinds => Tables.listSurvivalEnemies;

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(difficult);

    public override TypeLevelMap LevelMap => UtilityGame.GetTypeLevelMap((int)difficult);

    /// <summary>Monsters grow by their own tables here.</summary>
    public override DataGameDifficult GetGameDifficult() =>
        dataGameDifficult ??=
            Tables.listDataGameDifficult.ElementAtOrDefault(UtilityGame.GetTypeMapId(TypeLevelMap.Normal)) ?? DataGameDifficult.Neutral;

    protected override void InitPoolEnemy()
    {
        foreach (var kind in Kinds)
        {
            var monster = new EnemySurvivalData(kind.id);
            if (Skip.isUsedSkip) monster.GoTo(kind, TotalTimePlay);
            listEnemiesData.Add(monster);
            PoolOf(kind.id);
        }
    }

    void UpdateEnemiesData(int delta)
    {
        for (var row = 0; row < listEnemiesData.Count; row++)
            if (listEnemiesData[row].Update(Kinds[row], delta))
                for (var i = 0; i < Kinds[row].numberMonster; i++) listEnemiesInQueue.Enqueue(row);
    }

    IEnumerator<Wait> SpawnEnemies()
    {
        while (true)
        {
            if (listEnemiesInQueue.TryDequeue(out var row)) SpawnEnemy(listEnemiesData[row]);
            yield return Wait.Seconds(DelayTime);
        }
    }

    void SpawnEnemy(EnemySurvivalData data)
    {
        data.isSpecial = rateSpecialMonster > RandNumber.Random01();
        this.PostEvent(EventID.SpawnEnemySurvival, data);
    }

    void IncreaseCountEnemies()
    {
        if (++CountEnemiesInMap < enemyOverNumber || isFinishGame) return;
        typeGameOver = TypeGameOver.EnemiesOver;
        GameOver(isEnemy: false);
    }

    /// <summary>One has fallen, or has left.</summary>
    public override void CheckTotalEnemy() => CountEnemiesInMap--;

    void UpdateDifficult()
    {
        var steps = Tables.diffsurvivallevelData.listDataDifficultSurvivalLevel;
        for (var i = steps.Count - 1; i >= 0; i--)
        {
            if (steps[i].time >= TotalTimePlay) continue;
            difficult = steps[i].typeMap;
            return;
        }
    }

    /// <summary>One step a second at most. Monsters who are here already stay as they are.</summary>
    void UpdateMonterMultiStatAndRewardbyTime(int time)
    {
        var steps = Tables.upgrademonsterbytimesurvivalData.upgradeMonsterByTimeSurvival;
        if (indexNextUpgradeMonster >= steps.Count || steps[indexNextUpgradeMonster].time >= time) return;
        var step = steps[indexNextUpgradeMonster++];
        BuffMultiStatsEnemy = step.multiStats - 1;
        RewardMultiEnemy = step.multiPrize;
    }
}
