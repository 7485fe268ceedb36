namespace Game;

/// <summary>Boards of the player's own results.</summary>
public sealed class BestDaysCard : BasePopup
{
    public List<BestDaysBoard> boards = [];

    public void Show(IEnumerable<BestDay> results)
    {
        var best = results.ToLookup(static result => result.leaderboard);
        foreach (var board in boards) board.Show(best[board.leaderboard]);
        Open();
    }
}

/// <summary>The best result of one day.</summary>
public sealed class BestDay
{
    public const string Form = "yyyy-MM-dd";

    public string leaderboard = "";

    /// <summary>A date such as 2026-12-31.</summary>
    public string day = "";
    public long score;
}
