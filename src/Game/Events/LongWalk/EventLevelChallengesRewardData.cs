namespace Game;

/// <summary>For a level that the walking hero reaches.</summary>
public sealed class EventLevelChallengesRewardData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int levelRequired = row.Int("levelRequired");

    /// <summary>In place of what the player owns already.</summary>
    readonly Item? overrideSkin = row.Text("overideSkin") is { Length: > 0 } item ? new(item) : null;

    public ItemGroup Rewards(ChallengesEventSelected? walk) =>
        overrideSkin == null || walk?.rewardedSkinIds.Contains(id) == true || !rewardItems.allItem.Exists(GameManager.Instance.IsOwned)
            ? rewardItems
            : new() { allItem = [.. rewardItems.allItem.Select(item => GameManager.Instance.IsOwned(item) ? overrideSkin : item)] };
}
