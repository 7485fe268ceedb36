namespace Game;

/// <summary>Asks the server which version it wants, until it has told. The next start lets the player know.</summary>
public sealed class VersionQuestion(CountTimeOnlineGame clock)
{
    public const int Id = 3, FirstWait = 2;
    const int LongestWait = 60;

    int wait = FirstWait, askAgain;

    /// <summary>One question at a time. After each silence it takes longer until the next.</summary>
    public void Ask()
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
