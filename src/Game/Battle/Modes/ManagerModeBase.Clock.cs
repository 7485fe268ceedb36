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

    /// <summary>What the battle's clock will show with the result, if the last blow falls now: it runs on until then.</summary>
    protected int TimeWhenTold => TotalTimePlay + (int)(Clock.Game - lastSecond + SlowTime + UntilWon);

    /// <summary>Seconds that have come off the time for which the game may play by itself.</summary>
    int autoPaid;

    protected void CountSecond() => controlUI?.ShowAutoRemainingTime(Math.Max(++totalTimeInGame - autoPaid, 0));

    /// <summary>What was played comes off that time, each second once.</summary>
    /// <param name="soon">Seconds that the battle will still run.</param>
    protected void SubAutoTime(int soon = 0)
    {
        var (purse, played) = (Ledger, Math.Max(totalTimeInGame + soon, autoPaid));
        purse.TotalTimeAuto = Math.Max(purse.TotalTimeAuto - (played - autoPaid), 0);
        autoPaid = played;
    }
}
