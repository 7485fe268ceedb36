namespace Game;

/// <summary>Seconds of the battle.</summary>
public partial class ManagerModeBase
{
    /// <summary>The time limit, and the best time so far.</summary>
    public int timeToFinish, bestTime;

    /// <summary>Played in this scene; a revive takes nothing off.</summary>
    public int totalTimeInGame;

    int totalTimePlay;
    double lastSecond = Clock.Game;

    /// <summary>On the battle's clock.</summary>
    public int TotalTimePlay
    {
        get => totalTimePlay;
        set
        {
            totalTimePlay = Math.Max(value, 0);
            lastSecond = Clock.Game;
        }
    }

    /// <summary>What the battle's clock will say when a victory has been told: it runs on meanwhile.</summary>
    protected int TimeWhenTold => TotalTimePlay + (int)(Clock.Game - lastSecond + SlowTime + UntilWon);

    /// <summary>What was played comes off the time for which the game may play by itself.</summary>
    protected void SubAutoTime()
    {
        var purse = ResourcesUtil.Instance;
        purse.TotalTimeAuto = Math.Max(purse.TotalTimeAuto - totalTimeInGame, 0);
    }
}
