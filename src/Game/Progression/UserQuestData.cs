namespace Game;

/// A list of quests as it was drawn, and how far each one is.
public sealed class UserQuestData
{
    /// What the hero's level adds to the rewards, fixed when the list was drawn.
    public int levelRewardQuest;
    public List<UserQuestState> allQuestState = [];
}

public sealed class UserQuestState
{
    public int id, value;
    /// The only monster that counts, by id.
    public int target;
    public bool wasClaim;
    public DailyQuestType type;
}

/// Which list a quest belongs to.
public enum DailyQuestType { Normal, Noel, NewJourney }
