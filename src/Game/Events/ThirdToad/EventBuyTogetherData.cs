namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>By pack: the rewards for purchases of all players, and the rules for each one's share.</summary>
    [EventTable("BuyTogether", Written = "listEventBuyTogether/packList id count reward_+=bundle")]
    public List<List<EventBuyTogetherData>> listEventBuyTogether = [];

    [EventTable("BuyTogetherRule", Written = "listEventBuyTogether/rule count_max count_min reward_+=bundle")]
    public List<List<EventBuyTogetherRuleData>> listEventBuyTogetherRule = [];
}

/// <summary>The reward for so many purchases of all players together.</summary>
public sealed class EventBuyTogetherData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int count = row.Int("count");
}

/// <summary>From `count_min` purchases of his own on a player gets rewards. `count_max` of them count, and bring the reward of this row.</summary>
public sealed class EventBuyTogetherRuleData(TableRow row) : EventRow(row, 0)
{
    public readonly int count_max = row.Int("count_max"), count_min = row.Int("count_min");
}
