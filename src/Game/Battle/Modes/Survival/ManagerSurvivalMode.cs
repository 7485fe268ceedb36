namespace Game;

/// <summary>How long can you stand? Monsters come and grow without end, until the hero falls, or too many stand around him.</summary>
public partial class ManagerSurvivalMode : ManagerModeBase
{
    const int Minute = 60;

    /// <summary>What the next run goes on with.</summary>
    public static SkippedRun Skip => Application.State<SkippedRun>();

    static GameManager Hub => GameManager.Instance;
    static ObjectDataManager Tables => ObjectDataManager.Instance;

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.SurvivalMode;
        enemyOverNumber = Tables.dataSurvivalMechanic.enemyOverNumber;
        rateSpecialMonster = Tables.dataSurvivalMechanic.rateSpecialMonster;
        base.OnCreated();
    }

    protected override void LoadSceneData()
    {
        var battle = DataSceneManager.Instance;
        battle.SetDataPlayer();
        (bestTime, ratioExp, ratioGold, rateDropEventCoin) = (battle.bestTimeSurvival, battle.ratioExp, battle.ratioGold, battle.rateDropEventCoin);
        dataHero = battle.dataPlayer;
        dataPowerUp = battle.dataPowerUp;
    }

    protected override void InitBattleTime() => TotalTimePlay = Skip.isUsedSkip ? Skip.skipTime : 0;

    protected override void InitMap()
    {
        typeGround = ManagerMapBase.Instance.typeGround;
        typeGameOver = TypeGameOver.HealthOver;
        HideHurt();
    }

    protected override void InitPlayer()
    {
        base.InitPlayer();
        EnterMap();
        mController?.autoController.CheckAutoPlayer();
    }

    protected override void UpdateUI()
    {
        SetAutoStateMode();
        controlUI?.UpdateUI();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        UtilityGame.UnPauseGame();
        ManagerMapBase.Instance.SetPosCamera();
        this.RegisterListener(EventID.SpawnEnemy, (_, _) => IncreaseCountEnemies());
        this.RegisterListener(EventID.KillEnemy, (_, monster) => DropSoul((EnemyController)monster!));
        Run(SpawnEnemies());
        Every(1, 1, TimeCountOver);
        QuestManager.AddValueToQuest(QuestType.PlaySurvivalNew, 1, 0);
        if (Skip.isUsedSkip) GoOn();
        ShowTime();
    }

    /// <summary>With what the skipped run had brought.</summary>
    void GoOn()
    {
        AddValueResourcesCommon(TypeResourcesValue.Gold, Skip.skipGold);
        if (mController == null) return;
        mController.Level.ModifyExp(Skip.skipExp);
        SetEXPPlayer(mController.GetPercentEXP(), false);
        ResourcesUtil.Instance.Tracked.Send(new(ResourceDeed.Earn, TypeResources.Resources, (int)TypeResourcesValue.EXP, Skip.skipExp, ItemSources.SkipSurvival, $"{Skip.skipTime / Minute}"));
    }

    /// <summary>Once a second, until the end.</summary>
    void TimeCountOver()
    {
        TotalTimePlay++;
        ShowTime();
        controlUI?.ShowAutoRemainingTime(++totalTimeInGame);
        if (totalTimeInGame % Minute == 0) KeepRecord();
        UpdateEnemiesData(1);
        UpdateDifficult();
        UpdateMonterMultiStatAndRewardbyTime(TotalTimePlay);
    }

    void ShowTime() => controlUI?.SetTimeOverState(TotalTimePlay / Minute, TotalTimePlay % Minute);

    /// <summary>Whoever is torn out of the run finds in the menu what he had by now.</summary>
    void KeepRecord()
    {
        QuestManager.AddValueToQuest(QuestType.PlaySurvival, 1, 0);
        if (Hub.currentDataPlayer is not { } hero) return;
        (hero.exitSurTrickTimeOrRound, hero.exitSurTrickGold, hero.exitSurTrickSoul, hero.exitSurTrickExp) = (TotalTimePlay, goldEndGame, (int)gemEndGame, expEndGame);
        Hub.SaveDataPlayer();
    }
}
