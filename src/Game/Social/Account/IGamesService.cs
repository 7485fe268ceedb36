namespace Game;

/// <summary>The platform's games service: it knows the player, his best results and his achievements. Answers may come late.</summary>
public interface IGamesService
{
    /// <summary>The player who is signed in. Nothing without one.</summary>
    GamesPlayer? Player { get; }

    /// <summary>What the player should know about his account there.</summary>
    string Note { get; }

    /// <param name="mayAsk">True when the player wants to sign in himself. Otherwise no question may interrupt the game.</param>
    void Authenticate(bool mayAsk, Action<bool> answer);

    /// <summary>Next time another player may sign in.</summary>
    void Logout();

    void ReportScore(string leaderboard, long score);
    void ReportProgress(string achievement, double progress, Action<bool> answer);

    /// <summary>Shows all boards.</summary>
    void ShowLeaderboards();

    /// <summary>It has a list of achievements of its own.</summary>
    bool HasAchievements => false;

    void ShowAchievements() { }
}

/// <param name="Secret">The number that opens his copies, if the service remembers it.</param>
public sealed record GamesPlayer(string Id, string Name, string Secret = "")
{
    /// <summary>The address of his picture on the web; "" for none.</summary>
    public string Picture { get; init; } = "";
}
