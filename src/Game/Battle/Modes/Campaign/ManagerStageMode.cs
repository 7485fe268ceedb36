namespace Game;

/// <summary>A stage against the clock: the more time is left, the more stars.</summary>
public abstract class ManagerStageMode : ManagerRoadMode
{
    protected const int MostStars = MapLevelManager.MostStars;

    /// <summary>The hero who failed at a stage finds it easier the next time.</summary>
    const float Relief = -0.1f;

    /// <summary>Seconds that must be left for three and for two stars.</summary>
    public int timeTo3Star, timeTo2Star;

    public override int FullIdStage => UtilityGame.GetStageId(typeMap, mapId, stageId);

    public override int GetDifficultId() => UtilityGame.GetTypeMapId(typeMap);

    protected override void LoadSceneData()
    {
        var battle = DataSceneManager.Instance;
        typeMap = battle.typeLevelMap;
        mapId = battle.mapId;
        stageId = battle.stageId;
        ratioExp = battle.ratioExp;
        ratioGold = battle.ratioGold;
        rateDropEventCoin = battle.rateDropEventCoin;
        battle.SetDataPlayer();
        objMap = battle.map;
        dataHero = battle.dataPlayer;
        dataPowerUp = battle.dataPowerUp;
        BuffMultiStatsEnemy = Hub.currentDataPlayer?.stageIdLose == FullIdStage ? Relief : 0;
    }

    protected static void PlayTune(Sound? tune)
    {
        SoundManager.Instance.bgmAudio = tune;
        SoundManager.Instance.PlayAudioBGM();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        Every(1, 1, TimeCountOver);
    }

    /// <summary>The defeat was told: monsters that fall now don't win the stage, unless the hero stands up again.</summary>
    protected bool isLost;

    public override void CheckTotalEnemy()
    {
        totalEnemy--;
        WinIfAllFell();
    }

    protected void WinIfAllFell()
    {
        if (totalEnemy <= 0 && !isLost && !isWinGame) CheckToWin();
    }

    public override void CheckToWin()
    {
        isWinGame = true;
        base.CheckToWin();
    }

    /// <summary>The stars say how much.</summary>
    protected override bool HasPrize => Stars > 0;

    /// <summary>When the stage was won, on the battle's clock.</summary>
    protected int wonAt;

    /// <summary>The stars of the victory; 0 before it.</summary>
    public int Stars { get; private set; }

    /// <summary>An end of this battle is counted. The last monster may still fall after the hero, or he stands up again.</summary>
    bool isCounted;

    protected override void Keep(bool isWin)
    {
        if (isWin)
        {
            wonAt = TimeWhenTold;
            Stars = StarsFor(wonAt);
            if (bestTime == 0 || wonAt < bestTime) bestTime = wonAt;
            SubAutoTime(soon: wonAt - TotalTimePlay);
        }
        if (!isCounted) CountEnd();
        isCounted = true;
    }

    protected abstract void CountEnd();

    protected override void WinGame()
    {
        base.WinGame();
        UtilityGame.PauseGame();
        TotalTimePlay = wonAt;
    }

    protected override void LoseGame() => isLost = true;

    /// <summary>Whatever ends the battle first counts: once the time has run out, a death changes nothing.</summary>
    public override void GameOver(bool isEnemy)
    {
        if (isFinishGame) return;
        SaveDataPlayerInGamePlay();
        typeGameOver = TypeGameOver.HealthOver;
        base.GameOver(isEnemy);
    }

    /// <summary>Once a second. It also runs while the end is told.</summary>
    void TimeCountOver()
    {
        TotalTimePlay++;
        if (TotalTimePlay >= timeToFinish && !isFinishGame)
        {
            typeGameOver = TypeGameOver.TimeOver;
            isFinishGame = true;
            EarnPrice();
            controlUI?.CloseSetting();
            CollectFetched();
            Keep(isWin: false);
            LoseGame();
        }
        // More monsters may fall after the victory, and they pay, too.
        if (isFinishGame && isWinGame) SaveBonusPlayer();
        ShowTime();
        CountSecond();
    }

    protected void ShowTime()
    {
        var left = UtilityGame.ConvertTime(Math.Max(timeToFinish - TotalTimePlay, 0));
        controlUI?.SetTimeOverState((int)left.X, (int)left.Y);
    }

    /// <summary>The stars that a victory would bring now, or has brought.</summary>
    public int StarsInReach => Stars > 0 ? Stars : StarsFor(TimeWhenTold);

    /// <summary>Seconds for which the next star still shines. 0 for the last one, which stays, and for those that were won.</summary>
    public int NextStarFor => Stars > 0 ? 0 : StarsInReach switch
    {
        MostStars => timeToFinish - timeTo3Star - TimeWhenTold,
        2 => timeToFinish - timeTo2Star - TimeWhenTold,
        _ => 0,
    };

    /// <summary>By so many seconds the next star was missed. 0 when there is no more to win.</summary>
    protected int TooSlow
    {
        get
        {
            if (Stars == MostStars) return 0;
            var mustBeLeft = (Stars == 2 ? timeTo3Star : timeTo2Star) + 1;
            return mustBeLeft - (timeToFinish - wonAt);
        }
    }

    /// <summary>A second later the third star would have gone.</summary>
    protected bool IsJustInTime => Stars == MostStars && StarsFor(wonAt + 1) < MostStars;

    /// <summary>By the seconds that are left; exactly the limit isn't enough.</summary>
    int StarsFor(int time)
    {
        var left = timeToFinish - time;
        return left > timeTo3Star ? MostStars : left > timeTo2Star ? 2 : 1;
    }
}
