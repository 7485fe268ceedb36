namespace Game;

public sealed partial class LimitedEventData
{
    [EventTable("Login0", Written = "allDataEventLogin id reward_+=rewardItems")]
    public List<EventLoginData> allDataEventLogin = [];

    [EventTable("Login1", Written = "allDataEventLogin2 id day reward_+=rewardItems random_+=rewardsItemsRandomBox")]
    public List<EventLogin2Data> allDataEventLogin2 = [];
}

/// <summary>The reward for a day on which the player comes.</summary>
public sealed class EventLoginData(TableRow row) : EventRow(row, row.Int("id"));

/// <summary>The reward for so many days. If it has a surprise, the player chooses one thing from a box.</summary>
public sealed class EventLogin2Data(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int day = row.Int("day");
    public readonly ItemGroup rewardsItemsRandomBox = row.Text("random_0", missing: "") == "" ? new() : Items(row, "random_");
}
