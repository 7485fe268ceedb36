namespace Game;

/// <summary>Asks the server which version it wants, until it has told. The next start lets the player know.</summary>
public sealed partial class CountTimeOnlineGame
{
    const int VersionId = 3, FirstWait = 2, LongestWait = 60;

    int wait = FirstWait, askAgain;

    /// <summary>One question at a time. After each silence it takes longer until the next.</summary>
    void GetVersionGame()
    {
        if (time < askAgain) return;
        askAgain = int.MaxValue;
        ServerManager.Instance.SendGetVersion(version =>
        {
            if (version != null && VersionRequired.Remember(version)) removeActionIds.Add(VersionId);
            wait = Math.Min(wait * 2, LongestWait);
            askAgain = time + wait;
        });
    }
}
