namespace Game;

public sealed partial class LimitedEventData
{
    /// <summary>By pack: the patches of a quilt, and the prizes for those who finish first.</summary>
    [EventTable("Puzzle", Written = "listEventPuzzlePack/missionsInPuzzle id=# mission_+=allMission reward_+=donePuzzleRewards typeArt=^typeArt finalReward_+=^doneAllPuzzleRewards random_+=^randomDoneRewards")]
    public List<List<EventPuzzleMissionDetail>> listEventPuzzlePack = [];

    [EventTable("PuzzleRank", Written = "listEventPuzzlePack/rankRewards id=# reward_+=.")]
    public List<List<EventPuzzleRank>> listEventPuzzleRank = [];
}

/// <summary>One patch. That of the first row also has the rewards for the whole quilt, and the number of its picture.</summary>
public sealed class EventPuzzleMissionDetail : EventRow
{
    public readonly EventPuzzleMission[] allMission;
    public readonly ItemGroup doneRewards = new(), rewardsItemsRandomBox = new();
    public readonly int typeArt;

    public EventPuzzleMissionDetail(TableRow row) : base(row, row.Int("id"))
    {
        const int most = 50;
        typeArt = row.Int("typeArt", missing: 0);
        allMission =
        [
            .. Enumerable.Range(0, most).Select(static number => $"mission_{number}").Where(column => row.Text(column, missing: "") != "")
                .Select(column => row.Read(column, static cell => new EventPuzzleMission(cell))),
        ];
        if (row.Text("finalReward_0", missing: "") != "") (doneRewards, rewardsItemsRandomBox) = (Items(row, "finalReward_"), Items(row, "random_"));
    }
}

/// <summary>The prize for one place among those who finish first.</summary>
public sealed class EventPuzzleRank(TableRow row) : EventRow(row, row.Int("id"));
