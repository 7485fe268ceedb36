namespace Game;

/// <summary>Notices when the day changes during a fight, and when the machine has slept or its clock was set.</summary>
public sealed class Calendar
{
    /// <summary>After a difference of so many seconds between calendar and game clock the server is asked for the time.</summary>
    const int LongestLeap = 60;

    DateTime calendar;
    double real;

    /// <summary>The server was asked for the time and hasn't answered yet.</summary>
    bool asksServer;

    /// <summary>Only fights need this, as the menu is loaded anew for a new day.</summary>
    static bool IsFighting => ManagerModeBase.Instance.IsAlive() && !Hub.isTryingHero && Ledger.IsInitedDataPlayer;

    /// <summary>Runs each second.</summary>
    public void Watch()
    {
        var leap = calendar == default ? 0 : (Clock.Utc - calendar).TotalSeconds - (Clock.Real - real);
        (calendar, real) = (Clock.Utc, Clock.Real);
        if (Math.Abs(leap) > LongestLeap) AskForTime();
        else if (!asksServer && Today.Left == TimeSpan.Zero && IsFighting) Hub.managerFeatureMain.EnterDay();
    }

    void AskForTime()
    {
        asksServer = true;
        ServerManager.Instance.GetTime(told =>
        {
            asksServer = false;
            if (TimeText.TryRead(told, out var now)) Today.Set(now);
        });
    }
}
