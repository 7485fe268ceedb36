namespace Game;

/// The campaign: one stage on one difficulty.
public partial class ManagerPVEMode : ManagerRoadMode
{
    /// The hero who failed at a stage finds it easier the next time.
    const float Relief = -0.1f;

    /// Seconds that must be left for three and for two stars.
    public int timeTo3Star, timeTo2Star;

    static GameManager Hub => GameManager.Instance;

    static MapLevelManager Campaign => MapLevelManager.Instance;

    protected override MapLevel Stage => Campaign.GetDataStageRaw(mapId, stageId);

    public override int FullIdStage => UtilityGame.GetStageId(typeMap, mapId, stageId);

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(typeMap);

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

    protected override void InitMap()
    {
        base.InitMap();
        InitItemDropOnPVE();
    }

    protected override void InitPlayer()
    {
        base.InitPlayer();
        mController?.autoController.CheckAutoPlayer();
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
        Every(1, 1, TimeCountOver);
    }
}
