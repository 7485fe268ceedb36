namespace Game;

/// <summary>A list of quests as it was drawn, and how far each one is.</summary>
[Short("lrq=levelRewardQuest qs=allQuestState")]
public sealed class UserQuestData
{
    /// <summary>What the hero's level adds to the rewards, fixed when the list was drawn.</summary>
    public int levelRewardQuest;
    public List<UserQuestState> allQuestState = [];

    /// <summary>By id: the window of the daily quests sorts them.</summary>
    public UserQuestState? GetQuest(int id) => allQuestState.Find(state => state.id == id);

    public void ClaimQuest(int id) => GetQuest(id)?.wasClaim = true;

    public ItemGroup RewardOf(QuestElement quest) =>
        new() { allItem = quest.rewards.ConvertAll(reward => reward.GetValueGrowUp(levelRewardQuest)) };

    /// <summary>Points move the pin on the journey's road: there they are seen.</summary>
    public ItemGroup ShownOf(QuestElement quest) => new()
    {
        allItem = RewardOf(quest).allItem
            .FindAll(static item => (item.type, item.id) != (TypeResources.Resources, (int)TypeResourcesValue.NewJourneyPoint)),
    };
}

[Short("id=id vl=value tg=target wc=wasClaim tq=type")]
public sealed class UserQuestState : IComparable<UserQuestState>
{
    public int id, value;
    /// <summary>The only monster that counts, by id.</summary>
    public int target;
    public bool wasClaim;
    public DailyQuestType type;

    /// <summary>Nothing for a quest that this version doesn't have.</summary>
    public QuestElement? Quest => ObjectDataManager.Instance.GetQuestData(type).GetQuestById(id);

    public bool IsComplete => Quest is { } quest && value >= quest.Required();

    public bool IsClaimable => !wasClaim && IsComplete;

    /// <summary>As players read it. A stage is won or not, whatever its number.</summary>
    public (int Done, int Needed) Progress => Quest switch
    {
        null => default,
        { type: QuestType.PlayPVE } => (IsComplete ? 1 : 0, 1),
        var quest => (Math.Min(value, quest.Required()), quest.Required()),
    };

    /// <summary>First what can be claimed, then what is to do, and what is done.</summary>
    public int CompareTo(UserQuestState? other) => other == null ? 1 : (Rank, id).CompareTo((other.Rank, other.id));

    int Rank => wasClaim ? 2 : IsComplete ? 0 : 1;
}

/// <summary>Which list a quest belongs to.</summary>
public enum DailyQuestType { Normal, Noel, NewJourney }
