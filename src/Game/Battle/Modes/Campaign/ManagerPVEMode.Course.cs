namespace Game;

/// What a stage goes through until its end: monsters, zones, seconds.
public partial class ManagerPVEMode
{
    public override void CheckTotalEnemy()
    {
        if (--totalEnemy > 0) return;
        isWinGame = true;
        CheckToWin();
    }

    public override void GameOver(bool isEnemy)
    {
        SaveDataPlayerInGamePlay();
        typeGameOver = TypeGameOver.HealthOver;
        base.GameOver(isEnemy);
    }

    /// Once a second. It also runs while the end is told.
    void TimeCountOver()
    {
        TotalTimePlay++;
        if (TotalTimePlay >= timeToFinish && !isFinishGame)
        {
            typeGameOver = TypeGameOver.TimeOver;
            isFinishGame = true;
            LoseGame();
        }
        ShowTime();
        controlUI?.ShowAutoRemainingTime(++totalTimeInGame);
    }

    void ShowTime()
    {
        var left = UtilityGame.ConvertTime(Math.Max(timeToFinish - TotalTimePlay, 0));
        controlUI?.SetTimeOverState((int)left.X, (int)left.Y);
    }
}
