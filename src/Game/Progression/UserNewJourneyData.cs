namespace Game;

/// <summary>How far a new player is on the journey of the first days.</summary>
public sealed class UserNewJourneyData
{
    public TimeEvent timeEvent = new();
    public List<bool> activePages = [];
    /// <summary>Each page opens when its time ends.</summary>
    public List<TimeEvent> timeEventPages = [];
    /// <summary>Ids of the milestones claimed.</summary>
    public List<int> rewardedAccumulates = [];
    public UserQuestData questData = new();
    /// <summary>The window still has to open by itself, once.</summary>
    public bool isAutoShow;
    public bool isValidEvent;
}
