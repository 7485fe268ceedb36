namespace Game;

/// <summary>A reward of an event that can be taken once.</summary>
/// <param name="id">Marks the reward as taken in the save.</param>
public abstract class EventRow(TableRow row, int id)
{
    const int HighestId = 9999;

    public readonly int id = id is >= 0 and <= HighestId ? id : throw row.Bad("id", $"it isn't between 0 and {HighestId}");
    public readonly ItemGroup rewardItems = Items(row, "reward_");

    protected static ItemGroup Items(TableRow row, string columns) =>
        new() { allItem = AccessoriesHelper.GetListItemFromDictionary("Live events", row, columns) };
}
