namespace Game;

/// <summary>The platform's games service: it knows the player, his best results and his achievements. Answers may come late.</summary>
public interface IGamesService
{
    /// <summary>Who is signed in, if anybody is.</summary>
    GamesPlayer? Player { get; }

    /// <summary>What the player should know about his account there.</summary>
    string Note { get; }

    /// <param name="mayAsk">He wishes it himself. Otherwise nothing may come between him and the game.</param>
    void Authenticate(bool mayAsk, Action<bool> answer);

    /// <summary>Somebody else may be asked for next time.</summary>
    void Logout();

    void ReportScore(string leaderboard, long score);
    void ReportProgress(string achievement, double progress, Action<bool> answer);

    /// <summary>All of them.</summary>
    void ShowLeaderboards();
}

/// <param name="Secret">The number that opens his copies, where the service remembers it.</param>
public sealed record GamesPlayer(string Id, string Name, string Secret = "");
