namespace Game;

/// The campaign: one stage on one difficulty.
public partial class ManagerPVEMode : ManagerModeBase
{
    /// The hero who failed at a stage finds it easier the next time.
    const float Relief = -0.1f;

    /// Maps and stages count from 0.
    public TypeLevelMap typeMap = TypeLevelMap.Normal;
    public int mapId, stageId;

    /// Seconds that must be left for three and for two stars.
    public int timeTo3Star, timeTo2Star;

    /// Who comes where and when, drawn for this battle.
    public StateDataInMap DataEnemyState = new();

    static GameManager Hub => GameManager.Instance;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    MapLevel Stage => Campaign.GetDataStageRaw(mapId, stageId);

    public override int FullIdStage => UtilityGame.GetStageId(typeMap, mapId, stageId);

    public override TypeLevelMap LevelMap => typeMap;

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(typeMap);

    public override DataGameDifficult GetGameDifficult() => dataGameDifficult ??= DifficultyRow();

    DataGameDifficult DifficultyRow()
    {
        var rows = ObjectDataManager.Instance.listDataGameDifficult;
        if (GetDifficultId() < rows.Count) return rows[GetDifficultId()];
        Log.Error($"No row for the difficulty {typeMap}");
        return DataGameDifficult.Neutral;
    }

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.PVEMode;
        base.OnCreated();
        BaseTracking.Instance.StageStart(FullIdStage);
    }

    protected override void LoadSceneData()
    {
        var battle = DataSceneManager.Instance;
        if (battle.map == null) battle.SaveDataPVE(TypeLevelMap.Normal, 0, 0, []);
        (typeMap, mapId, stageId) = (battle.typeLevelMap, battle.mapId, battle.stageId);
        (ratioExp, ratioGold, rateDropEventCoin) = (battle.ratioExp, battle.ratioGold, battle.rateDropEventCoin);
        battle.SetDataPlayer();
        (objMap, dataHero, dataPowerUp) = (battle.map, battle.dataPlayer, battle.dataPowerUp);
        BuffMultiStatsEnemy = Hub.currentDataPlayer?.stageIdLose == FullIdStage ? Relief : 0;
        currentNumReviveGem = totalNumReviveGem;
        LoadStage(Stage);
    }

    void LoadStage(MapLevel stage)
    {
        SoundManager.Instance.bgmAudio = stage.bgAudio;
        SoundManager.Instance.PlayAudioBGM();
        bonusGold = (int)(GetGameDifficult().gold * stage.rwGold);
        bonusEXP = (int)(GetGameDifficult().exp * stage.rwExp);
        (timeToFinish, timeTo2Star, timeTo3Star) = (stage.timeInMap, stage.time2Star, stage.time3Star);
        var best = Campaign.GetmapDataState(typeMap, mapId, stageId)?.bestTime ?? default;
        bestTime = UtilityGame.ConvertSecond(best.X, best.Y);
    }

    protected override void InitBattleData() => DataEnemyState.SetSpawnPointEnemy(Stage.ListDataSpawnEnemy);

    protected override void InitMap()
    {
        mapInstance = SceneObject.Make(objMap!, null, copy => InitZones(copy.Get<ManagerMapPVE>()!));
        typeGround = ManagerMapBase.Instance.typeGround;
        typeGameOver = TypeGameOver.HealthOver;
        HideHurt();
        SetGoNext(true);
        InitItemDropOnPVE();
    }

    /// Zones beyond those of the map, or without monsters, don't count.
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
        if (mController == null) return;
        mController.SetPosition(ManagerMapBase.Instance.posStartPlayer.ScenePlace);
        mController.isEnemy = false;
        mController.autoController.CheckAutoPlayer();
        mController.GamePlayStart();
    }

    protected override void UpdateUI()
    {
        SetAutoStateMode();
        controlUI?.UpdateUI();
        if (Hub.IsActiveAutoMode) controlUI?.EnableAutoMode();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        UtilityGame.UnPauseGame();
        ManagerMapBase.Instance.SetPosCamera();
        Every(1, 1, TimeCountOver);
    }
}
