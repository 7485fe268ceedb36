namespace Game;

/// <summary>A battle along the zones of a map, until their last monster has fallen.</summary>
public abstract class ManagerRoadMode : ManagerModeBase
{
    /// <summary>Maps and stages count from 0.</summary>
    public TypeLevelMap typeMap = TypeLevelMap.Normal;
    public int mapId, stageId;

    /// <summary>Who comes where and when, drawn for this battle.</summary>
    public StateDataInMap DataEnemyState = new();

    protected int totalEnemy;

    /// <summary>Monsters still to kill, all zones together.</summary>
    public int TotalEnemyRemaining => totalEnemy;

    protected abstract SpawnPoint Stage { get; }

    public override TypeLevelMap LevelMap => typeMap;

    public override DataGameDifficult GetGameDifficult() => dataGameDifficult ??= DifficultyRow();

    DataGameDifficult DifficultyRow()
    {
        var (rows, row) = (ObjectDataManager.Instance.listDataGameDifficult, UtilityGame.GetTypeMapId(typeMap));
        if (row < rows.Count) return rows[row];
        Log.Error($"No row for the difficulty {typeMap}");
        return DataGameDifficult.Neutral;
    }

    protected override void InitBattleData() => DataEnemyState.SetSpawnPointEnemy(Stage.ListDataSpawnEnemy);

    protected override void InitMap()
    {
        mapInstance = SceneObject.Make(objMap!, null, copy => InitZones(copy.Get<ManagerMapPVE>()!));
        typeGround = ManagerMapBase.Instance.typeGround;
        typeGameOver = TypeGameOver.HealthOver;
        HideHurt();
        SetGoNext(true);
    }

    /// <summary>Zones beyond those of the map, or without monsters, don't count.</summary>
    void InitZones(ManagerMapPVE map)
    {
        lengthSpawnPoint = Math.Min(map.SpawnPoint.Count, DataEnemyState.spawnPoinEnemy.Count);
        for (var zone = 0; zone < lengthSpawnPoint; zone++)
        {
            map.SpawnPoint[zone].listTurnEnemy = DataEnemyState.spawnPoinEnemy[zone];
            totalEnemy += DataEnemyState.spawnPoinEnemy[zone].CountEnemy();
        }
    }

    protected override void InitPoolEnemy()
    {
        foreach (var monster in DataEnemyState.listIdEnemy) PoolOf(monster);
    }

    protected override void InitPlayer()
    {
        base.InitPlayer();
        EnterMap();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        UtilityGame.UnPauseGame();
        ManagerMapBase.Instance.SetPosCamera();
    }

    public override bool CheckHaveTurn() => ++countSpawn >= lengthSpawnPoint;
}
