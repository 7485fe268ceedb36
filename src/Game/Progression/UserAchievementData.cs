namespace Game;

public sealed class UserAchievementData
{
    /// Their ids, in the order in which they were claimed.
    public List<int> achievementClaimed = [];
    public AllTimeCounterData allTimeCounterData = new();
}
