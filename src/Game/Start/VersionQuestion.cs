namespace Game;

/// <summary>Asks the server which versions it accepts, until it has answered. The player is told at the next start.</summary>
public sealed class VersionQuestion(CountTimeOnlineGame clock)
{
    public const int Id = 3, FirstWait = 2;
    const int LongestWait = 60;

    int wait = FirstWait, askAgain;

    /// <summary>Asks again after each silence, with a longer wait each time.</summary>
    public void GetVersionGame()
    {
        if (clock.time < askAgain) return;
        askAgain = int.MaxValue;
        ServerManager.Instance.SendGetVersion(version =>
        {
            if (version != null && VersionRequired.Remember(version)) clock.Forget(Id);
            wait = Math.Min(wait * 2, LongestWait);
            askAgain = clock.time + wait;
        });
    }
}
