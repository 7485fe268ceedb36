namespace Game;

/// <summary>A duel: the player's hero against that of somebody he knows. What counts is the score between the two.</summary>
public sealed class ManagerTeamBattleMode : ManagerAutoMode
{
    const string Nobody = "-";

    /// <summary>The time was over, and both had as much health left.</summary>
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

    /// <summary>Only he wins on time who has more than half of his health left, while the other hasn't.</summary>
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

    /// <summary>Only the player's own duels count.</summary>
    protected override void UpdateDataEndBattleToServer(bool isWin)
    {
        if (isDraw || dataHero.id != Hub.currentDataPlayer?.GetPVPId()) return;
        Log.Info("Update Auto Mode To Server");
        FightServer.Instance.UpdateResultToServer(dataEnemy.id, isWin);
    }
}
