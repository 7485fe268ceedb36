namespace Game;

/// <summary>A list of quests that was drawn for the player, and how far each one is.</summary>
[Short("lrq=levelRewardQuest qs=allQuestState")]
public sealed class UserQuestData
{
    /// <summary>The player's level when the list was drawn: rewards grow with it.</summary>
    public int levelRewardQuest;
    public List<UserQuestState> allQuestState = [];

    /// <summary>Found by id, as the list may be sorted.</summary>
    public UserQuestState? GetQuest(int id) => allQuestState.Find(state => state.id == id);

    public void ClaimQuest(int id) => GetQuest(id)?.wasClaim = true;

    public ItemGroup RewardOf(QuestElement quest) =>
        new() { allItem = quest.rewards.ConvertAll(reward => reward.GetValueGrowUp(levelRewardQuest)) };

    /// <summary>The reward without the journey's points: those are a number of their own.</summary>
    public ItemGroup ShownOf(QuestElement quest) => new() { allItem = RewardOf(quest).allItem.FindAll(static item => !IsPoint(item)) };

    public int PointsOf(QuestElement quest) => RewardOf(quest).allItem.Where(IsPoint).Sum(static item => item.value);

    static bool IsPoint(Item item) => (item.type, item.id) == (TypeResources.Resources, (int)TypeResourcesValue.NewJourneyPoint);
}

[Short("id=id vl=value tg=target wc=wasClaim tq=type")]
public sealed class UserQuestState : IComparable<UserQuestState>
{
    public int id, value;
    /// <summary>The id of the monster that counts.</summary>
    public int target;
    public bool wasClaim;
    public DailyQuestType type;

    /// <summary>Nothing for a quest that this version doesn't have.</summary>
    public QuestElement? Quest => ObjectDataManager.Instance.GetQuestData(type).GetQuestById(id);

    public bool IsComplete => Quest is { } quest && value >= quest.Required();

    public bool IsClaimable => !wasClaim && IsComplete;

    /// <summary>The progress as players read it. A stage is simply won or not.</summary>
    public (int Done, int Needed) Progress => Quest switch
    {
        null => default,
        { type: QuestType.PlayPVE } => (IsComplete ? 1 : 0, 1),
        var quest => (Math.Min(value, quest.Required()), quest.Required()),
    };

    /// <summary>First what can be claimed, then what is open, then what was claimed.</summary>
    public int CompareTo(UserQuestState? other) => other == null ? 1 : (Rank, id).CompareTo((other.Rank, other.id));

    int Rank => wasClaim ? 2 : IsComplete ? 0 : 1;
}

/// <summary>Which list a quest belongs to.</summary>
public enum DailyQuestType { Normal, Noel, NewJourney }
