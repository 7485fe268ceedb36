namespace Game;

/// Seconds of the battle.
public partial class ManagerModeBase
{
    /// The time limit, and the best time so far.
    public int timeToFinish, bestTime;

    /// Played in this scene; a revive takes nothing off.
    public int totalTimeInGame;

    int totalTimePlay;

    /// On the battle's clock.
    public int TotalTimePlay { get => totalTimePlay; set => totalTimePlay = Math.Max(value, 0); }

    /// What was played comes off the time for which the game may play by itself.
    protected void SubAutoTime()
    {
        var purse = ResourcesUtil.Instance;
        purse.TotalTimeAuto = Math.Max(purse.TotalTimeAuto - totalTimeInGame, 0);
    }
}
