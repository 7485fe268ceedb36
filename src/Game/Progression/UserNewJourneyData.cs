namespace Game;

/// How far a new player is on the journey of the first days.
public sealed class UserNewJourneyData
{
    public TimeEvent timeEvent = new();
    public List<bool> activePages = [];
    /// Each page opens when its time ends.
    public List<TimeEvent> timeEventPages = [];
    /// Ids of the milestones claimed.
    public List<int> rewardedAccumulates = [];
    public UserQuestData questData = new();
    /// The window still has to open by itself, once.
    public bool isAutoShow;
    public bool isValidEvent;
}
