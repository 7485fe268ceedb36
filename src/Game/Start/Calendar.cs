namespace Game;

/// <summary>Machines sleep, clocks are set, and days turn, whatever the player is doing.</summary>
public sealed class Calendar
{
    /// <summary>Seconds by which the calendar may run away from the game.</summary>
    const int LongestLeap = 60;

    DateTime calendar;
    double real;

    /// <summary>Only the server knows whether the machine has slept, or somebody has set its clock.</summary>
    bool asksServer;

    /// <summary>The menu comes anew for a new day.</summary>
    static bool IsFighting => ManagerModeBase.Instance.IsAlive() && !Hub.isTryingHero && Ledger.IsInitedDataPlayer;

    /// <summary>Once a second.</summary>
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
