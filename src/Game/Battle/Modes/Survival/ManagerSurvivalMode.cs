namespace Game;

/// <summary>How long can you stand? Monsters come and grow without end, until the hero falls, or too many stand around him.</summary>
public partial class ManagerSurvivalMode : ManagerRunMode
{
    const int Minute = 60;

    /// <summary>What the next run goes on with.</summary>
    public static SkippedRun Skip => Application.State<SkippedRun>();

    /// <summary>The second at which this run began. The time before it was paid with an earlier run.</summary>
    int begunAt;

    /// <summary>After its first minute a run is paid, however it ends.</summary>
    public bool IsPaid => totalTimeInGame >= Minute;

    /// <summary>Until it is paid. Who goes on from an earlier run may fall at any moment: ending the program would save him.</summary>
    protected override float UntilEarned => begunAt > 0 ? base.UntilEarned : Minute;

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.SurvivalMode;
        enemyOverNumber = Tables.dataSurvivalMechanic.enemyOverNumber;
        rateSpecialMonster = Tables.dataSurvivalMechanic.rateSpecialMonster;
        base.OnCreated();
    }

    protected override void LoadSceneData()
    {
        base.LoadSceneData();
        bestTime = DataSceneManager.Instance.bestTimeSurvival;
    }

    protected override void InitBattleTime() => TotalTimePlay = begunAt = Skip.isUsedSkip || Hub.isTest ? Skip.skipTime : 0;

    /// <summary>For the developer console: in test mode runs begin at this second.</summary>
    [Command("lets survival runs begin at this second")]
    public static void SetSkipTime(int seconds) => Skip.skipTime = seconds;

    protected override void OnStarted()
    {
        base.OnStarted();
        this.When(EventID.SpawnEnemy, IncreaseCountEnemies);
        Run(SpawnEnemies());
        Every(1, 1, TimeCountOver);
        Deeds.Tell(QuestType.PlaySurvivalNew, 1);
        if (Skip.isUsedSkip) spoils.Carry(Skip.skipGold, Skip.skipExp);
        ShowTime();
    }

    /// <summary>Once a second, until the end.</summary>
    void TimeCountOver()
    {
        TotalTimePlay++;
        ShowTime();
        CountSecond();
        if (totalTimeInGame % Minute == 0) Deeds.Tell(QuestType.PlaySurvival, 1);
        // Each second, as the last ones bring most of it.
        if (IsPaid) KeepRecord(TotalTimePlay);
        UpdateEnemiesData(1);
        UpdateDifficult();
        UpdateMonterMultiStatAndRewardbyTime(TotalTimePlay);
    }

    void ShowTime() => controlUI?.SetTimeOverState(TotalTimePlay / Minute, TotalTimePlay % Minute);

    public override void BackMenu()
    {
        // Who leaves by himself keeps what he has learned.
        EarnPrice();
        if (!isFinishGame && IsPaid) KeepRecord(TotalTimePlay);
        base.BackMenu();
    }
}
