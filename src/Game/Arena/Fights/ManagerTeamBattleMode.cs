namespace Game;

/// <summary>A duel of the player's hero with that of somebody else. It counts for the score between them.</summary>
public sealed class ManagerTeamBattleMode : ManagerAutoMode
{
    const string Nobody = "-";

    /// <summary>Time was over, and neither hero was clearly ahead.</summary>
    public bool isDraw;

    protected override void InitPlayer()
    {
        base.InitPlayer();
        if (Setup.scoreData == null && ModeManager.Instance.CurrentModePlay == TypeMode.AutoDuelMode)
            FightServer.Instance.GetScoreCurrentById(dataHero.id, dataEnemy.id, TakeScore);
    }

    void TakeScore(int code, OpponentFightScore? score)
    {
        if (code == Answer.Good && this.IsAlive()) Setup.scoreData = score;
    }

    /// <summary>When time is over, a hero wins only with more than half of his health, while the other has less.</summary>
    protected override void TimeOver()
    {
        if (isFinishGame) return;
        var (own, other) = (MathF.Round(ShareOf(mController)), MathF.Round(ShareOf(eController)));
        isDraw = own == other;
        GameOver(isEnemy: own > other);
    }

    protected override void Keep(bool isWin) => UpdateDataEndBattleToServer(isWin);

    protected override void WinGame() => ShowResult(isWin: true);
    protected override void LoseGame() => ShowResult(isWin: false);

    void ShowResult(bool isWin)
    {
        isGameFinished = canBackToMenu = true;
        var winner = isDraw ? Nobody : isWin ? dataHero.id : dataEnemy.id;
        controlUIPVP.UpdateWinLoseAutoMode(winner, dataHero, dataEnemy, Setup.scoreData);
    }

    /// <summary>The server tells the score again, as it begins anew each Monday.</summary>
    public override void ReplayGame()
    {
        Setup.scoreData = null;
        base.ReplayGame();
    }

    /// <summary>Only the player's own duels count for the score.</summary>
    protected override void UpdateDataEndBattleToServer(bool isWin)
    {
        if (isDraw || dataHero.id != Hub.currentDataPlayer?.GetPVPId()) return;
        Log.Info("Update Auto Mode To Server");
        FightServer.Instance.UpdateResultToServer(dataEnemy.id, isWin);
    }
}
