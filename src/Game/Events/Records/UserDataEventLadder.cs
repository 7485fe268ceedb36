namespace Game;

/// Wins on the ladder, over all seasons that the event sees.
public sealed class UserDataEventLadder
{
    public int currentLadderSeason;
    /// By season; the last one is running.
    public List<int> winLadder = [];
    public List<int> allRewardLadderReceived = [];
    public TimeEvent? timeEvent;
}
