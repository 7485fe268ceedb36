namespace Game;

/// <summary>The player's wins on the ladder in all seasons of this visit.</summary>
[Short("cls=currentLadderSeason wl=winLadder rlr=allRewardLadderReceived te=timeEvent")]
public sealed class UserDataEventLadder : EventRecord
{
    const int MostWinsASeason = 50;

    public int currentLadderSeason;
    /// <summary>Wins by season; the last one is the present season.</summary>
    public List<int> winLadder = [];
    public List<int> allRewardLadderReceived = [];

    /// <summary>Begins a season, unless it has begun before.</summary>
    public void BeginSeason(int season)
    {
        if (season == currentLadderSeason) return;
        currentLadderSeason = season;
        winLadder.Add(0);
    }

    /// <summary>Counts a win in the present season.</summary>
    public void AddWin()
    {
        if (winLadder.Count == 0) winLadder.Add(0);
        winLadder[^1] = Math.Clamp(winLadder[^1] + 1, 0, MostWinsASeason);
    }

    public int CurrentWinLadderWeek => winLadder.Sum();
}
