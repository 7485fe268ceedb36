namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("HalloweenCampaign", Written = "halloweenCampignReward id typeMap map stage reward_+=rewardItems")]
    public List<EventStageReward> halloweenCampignReward = [];

    [EventTable("HalloweenTrickMode", Written = "halloweenTrickModeReward roundRequired reward_+=rewards")]
    public List<HalloweenRewardData> halloweenTrickModeReward = [];

    /// <summary>What monsters in survival may drop during the feast, if there is such a thing.</summary>
    [EventTable("HalloweenSurvival", Written = "rateSurvivalHalloween reward=. rate")]
    public HalloweenFind? rateSurvivalHalloween;
}

/// <summary>The reward for a round of the trick arena.</summary>
public sealed class HalloweenRewardData(TableRow row, HalloweenRewardData? before) : EventRow(row, before == null ? 0 : before.id + 1)
{
    public readonly int roundRequired = row.Int("roundRequired");
}

/// <summary>Something that monsters in survival may drop.</summary>
public sealed class HalloweenFind(TableRow row) : ItemRate(row.Read("reward", AccessoriesHelper.Reward), row.Float("rate"));
