namespace Game;

/// <summary>A list of quests as it was drawn, and how far each one is.</summary>
public sealed class UserQuestData
{
    /// <summary>What the hero's level adds to the rewards, fixed when the list was drawn.</summary>
    public int levelRewardQuest;
    public List<UserQuestState> allQuestState = [];
}

public sealed class UserQuestState
{
    public int id, value;
    /// <summary>The only monster that counts, by id.</summary>
    public int target;
    public bool wasClaim;
    public DailyQuestType type;
}

/// <summary>Which list a quest belongs to.</summary>
public enum DailyQuestType { Normal, Noel, NewJourney }
