namespace Game;

/// <summary>Wins on the ladder, over all seasons that the event sees.</summary>
[Short("cls=currentLadderSeason wl=winLadder rlr=allRewardLadderReceived te=timeEvent")]
public sealed class UserDataEventLadder : EventRecord
{
    const int MostWinsASeason = 50;

    public int currentLadderSeason;
    /// <summary>By season; the last one is running.</summary>
    public List<int> winLadder = [];
    public List<int> allRewardLadderReceived = [];

    /// <summary>A season that is known already goes on.</summary>
    public void BeginSeason(int season)
    {
        if (season <= currentLadderSeason) return;
        currentLadderSeason = season;
        winLadder.Add(0);
    }

    /// <summary>In the running season.</summary>
    public void AddWin()
    {
        if (winLadder.Count == 0) winLadder.Add(0);
        winLadder[^1] = Math.Clamp(winLadder[^1] + 1, 0, MostWinsASeason);
    }

    public int CurrentWinLadderWeek => winLadder.Sum();
}
