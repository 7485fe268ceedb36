namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>What all buyers earn together, and each one's part in it, by pack.</summary>
    [EventTable("BuyTogether", Written = "listEventBuyTogether/packList id count reward_+=bundle")]
    public List<List<EventBuyTogetherData>> listEventBuyTogether = [];

    [EventTable("BuyTogetherRule", Written = "listEventBuyTogether/rule count_max count_min reward_+=bundle")]
    public List<List<EventBuyTogetherRuleData>> listEventBuyTogetherRule = [];
}

/// <summary>For so many purchases of all players.</summary>
public sealed class EventBuyTogetherData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int count = row.Int("count");
}

/// <summary>How many purchases of one player count, and from which on he gets something; and what the last of them brings.</summary>
public sealed class EventBuyTogetherRuleData(TableRow row) : EventRow(row, 0)
{
    public readonly int count_max = row.Int("count_max"), count_min = row.Int("count_min");
}
