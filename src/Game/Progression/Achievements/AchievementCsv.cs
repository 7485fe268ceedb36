namespace Game;

/// <summary>All achievements. Each one of a kind asks for more than the one before.</summary>
[Table("Data/AchieventmentData")]
public sealed class DataAchievement : ITable
{
    public List<AchievementCsv> listAchievement = [];

    void ITable.Load(TableTexts texts)
    {
        listAchievement = [.. CSVReader.Read(texts.Main).Select(row => row.Record<AchievementCsv>())];
        foreach (var kind in listAchievement.GroupBy(row => row.type)) kind.MaxBy(row => row.id)!.isLastOfType = true;
    }
}

/// <summary>One achievement, and how the player stands to it.</summary>
public sealed class AchievementCsv
{
    public int id = -1;

    /// <summary>Its name among the claimed ones in the save.</summary>
    public string idString = "";

    [Column("name")] string _name = "";
    [Column("localize")] string localizeName = "";
    public AchievementType type;
    [Column("total_steps")] public int totalSteps;

    /// <summary>In gems, like the text of `reward`.</summary>
    [Column("reward_value")] public int rewardValue;
    [Column("reward")] string rewardText = "";

    /// <summary>Reached step by step, and shown with a bar.</summary>
    [Column("is_incremental")] public bool isIncremental;

    /// <summary>False for ranks, where less is better.</summary>
    [Column("is_compare_greater")] public bool isCompareGreater = true;

    /// <summary>Its name at the games service; "" when that doesn't know it.</summary>
    [Column("server_key")] public string ServerId = "";

    internal bool isLastOfType;

    public string name => Localize.Text(localizeName) is { Length: > 0 } translated ? translated : _name;

    /// <summary>The key of its text. All achievements for whole lands share one.</summary>
    public string description => AchievementManager.LandOf(this) == null ? idString : "achievement_last_lamp";

    /// <summary>What to do for it.</summary>
    public string Task => AchievementManager.LandOf(this) is var (land, difficulty)
        ? Localize.Text(description, StageNames.Land(land), UtilityGame.GetLocalizeTypeLevelMap(difficulty))
        : Localize.Text(description);
    public Item reward => new(rewardText);

    static UserAchievementData Record => Hub.dataAccount!.achievementData;

    public bool IsRewarded => Record.claimed.Contains(idString);
    public int CurrentStep => AchievementManager.GetCurrentStepAchievement(this);
    public bool IsCanReward => !IsRewarded && IsReached(CurrentStep);

    bool IsReached(int step) => isCompareGreater ? step >= totalSteps : step <= totalSteps;

    /// <summary>The sorting key: what can be claimed comes first, then what is nearly reached; what was claimed comes last.</summary>
    public float processSort
    {
        get
        {
            if (IsRewarded) return 3;
            var step = CurrentStep;
            return IsReached(step) ? -1 : isIncremental ? 1 - (float)step / totalSteps : 2;
        }
    }
}
