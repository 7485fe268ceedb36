namespace Game;

/// <summary>There is no victory: what counts is the time.</summary>
public partial class ManagerSurvivalMode
{
    protected override List<ItemRangeAndRate> GiftsHere => Tables.survivalVideoRewardData.GetItemRangeAndRates(TotalTimePlay);

    /// <summary>A battle ends once; later calls change nothing.</summary>
    public override void GameOver(bool isEnemy)
    {
        if (isFinishGame) return;
        Cancel(TimeCountOver);
        base.GameOver(isEnemy: false);
    }

    protected override void Keep(bool isWin)
    {
        SubAutoTime();
        var prize = Tables.survivalPrize.For(begunAt, TotalTimePlay);
        bonusGold = (int)prize.X;
        bonusSoul = (int)prize.Y;
        UpdateBestTime(TotalTimePlay);
        KeepRun();
        RankHelper.SentRankPointToServer(RankType.Survival, TotalTimePlay, 0);
    }

    /// <summary>Payment and record are on the disk together, or neither is: then the menu pays what was kept on the way.</summary>
    void KeepRun()
    {
        SaveBonusPlayer();
        if (Hub.currentDataPlayer is { } hero) UpdateDataSkip(hero);
    }

    protected override void LoseGame()
    {
        base.LoseGame();
        isWinGame = false;
        // A coin may still have reached him.
        KeepRun();
        UtilityGame.PauseGame();
        mController?.autoController.RemoveAI();
        OpenResult(new DataWinLoseSurvival(TotalTimePlay, bestTime));
        Hub.CheckLevelUp();
    }

    void UpdateBestTime(int time)
    {
        if (bestTime < time)
        {
            bestTime = time;
            Hub.currentDataPlayer?.timeBestSurvival = UtilityGame.ConvertTime(time);
        }
        GameCounter.Instance.TrySaveDailyBestSurvivalTime(time);
    }

    /// <summary>A later run may go on from here.</summary>
    void UpdateDataSkip(DataPlayer hero)
    {
        hero.exitSurTrickTimeOrRound = 0;
        hero.skipTime = TotalTimePlay;
        hero.skipGold = goldEndGame;
        hero.skipSoul = (int)gemEndGame;
        hero.skipExp = expEndGame;
    }

    /// <summary>Another run at once, which costs nothing: for testers. This one is paid first.</summary>
    public void ConfirmReplayYes()
    {
        if (isLockChange) return;
        isLockChange = true;
        if (!isFinishGame) Keep(isWin: false);
        Skip.isUsedSkip = false;
        MapLevelManager.Instance.StartSurvival([]);
        controlUI?.TurnOnLoading();
    }

    /// <summary>A new run has its price: the way leads through the menu.</summary>
    public override void ReplayGame() => LeaveFor(TypeEventScene.OpenSurvival);
}
