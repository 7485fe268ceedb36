namespace Game;

/// What the features keep for the whole account, a record each.
public sealed class DataAccount
{
    public UserTrackingData userTrackingData = new();
    public UserAchievementData achievementData = new();
}
