namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>A list for each kind of hero, by its id.</summary>
    [EventTable("Level", Written = "allDataEventLevelChallenges/dataEvent id levelRequired reward_+=rewards overideSkin=overrideSkin")]
    public List<List<EventLevelChallengesRewardData>> allDataEventLevelChallenges = [];
}

/// <summary>The reward for a level that the walking hero reaches.</summary>
public sealed class EventLevelChallengesRewardData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int levelRequired = row.Int("levelRequired");

    /// <summary>Replaces a costume that the player has already.</summary>
    readonly Item? overrideSkin = row.Text("overideSkin") is { Length: > 0 } item ? new(item) : null;

    public ItemGroup Rewards(ChallengesEventSelected? walk) =>
        overrideSkin == null || walk?.rewardedSkinIds.Contains(id) == true || !rewardItems.allItem.Exists(Hub.IsOwned)
            ? rewardItems
            : new() { allItem = [.. rewardItems.allItem.Select(item => Hub.IsOwned(item) ? overrideSkin : item)] };
}
