using static Game.EventPuzzleMissionType;

namespace Game;

public enum EventPuzzleMissionType { EarnResources, SpendResources, PlayGame, Combine, Craft, OpenChest, WatchADS }

/// <summary>Something small that a guest asks for: how often, and of what.</summary>
public sealed class EventPuzzleMission
{
    public readonly EventPuzzleMissionType missionType;
    public readonly long target;

    /// <summary>So much more for each level of the hero.</summary>
    public readonly long perLevel;

    /// <summary>Only chests of the first kind count.</summary>
    readonly bool isPlainChest;

    /// <summary>A <see cref="TypeMode"/> to play. All others take whatever comes.</summary>
    public readonly TypeMode mode = TypeMode.None;

    public EventPuzzleMission(string cell)
    {
        var words = cell.Split(':');
        (missionType, target) = (Enum.Parse<EventPuzzleMissionType>(words[0]), long.Parse(words[1]));
        if (missionType == PlayGame) mode = Enum.Parse<TypeMode>(words[2]);
        if (missionType == EarnResources) perLevel = long.Parse(words[4]);
        isPlainChest = missionType == OpenChest && words[2] == "0";
    }

    /// <summary>The deed that it counts; battles are counted when they begin.</summary>
    public QuestType Deed => missionType switch
    {
        SpendResources => QuestType.UseStamina,
        Combine => QuestType.Combine,
        Craft => QuestType.Craft,
        OpenChest when isPlainChest => QuestType.OpenChestSilver,
        OpenChest => QuestType.OpenChest,
        WatchADS => QuestType.WatchAds,
        _ => QuestType.None,
    };

    /// <summary>Leads to where it is done.</summary>
    public Action? Way => QuestWay.To(mode switch
    {
        TypeMode.None when missionType != EarnResources => Deed,
        TypeMode.SurvivalMode => QuestType.PlaySurvival,
        TypeMode.RaidMode => QuestType.PlayRaid,
        _ => QuestType.UseStamina,
    });

    public string MissionDes() => Localize.GetLocalizedString(missionType switch
    {
        EarnResources => "event_puzzle_gold",
        SpendResources => "event_puzzle_stamina",
        PlayGame when mode == TypeMode.SurvivalMode => "event_puzzle_survival",
        PlayGame when mode == TypeMode.RaidMode => "event_puzzle_raids",
        PlayGame => "event_puzzle_road",
        Combine => "event_puzzle_combine",
        Craft => "event_puzzle_craft",
        OpenChest when isPlainChest => "event_puzzle_silver",
        OpenChest => "event_puzzle_chests",
        _ => "event_puzzle_videos",
    });
}

/// <summary>A patch of the quilt. The first row also holds what the whole quilt brings.</summary>
public sealed class EventPuzzleMissionDetail : EventRow
{
    public readonly EventPuzzleMission[] allMission;
    public readonly ItemGroup doneRewards = new(), rewardsItemsRandomBox = new();

    public EventPuzzleMissionDetail(TableRow row) : base(row, row.Int("id"))
    {
        string[] columns = ["mission_0", "mission_1", "mission_2"];
        allMission = Array.ConvertAll(columns, column => row.Read(column, static cell => new EventPuzzleMission(cell)));
        if (row.Text("finalReward_0") != "") (doneRewards, rewardsItemsRandomBox) = (Items(row, "finalReward_"), Items(row, "random_"));
    }
}

/// <summary>For those who finish first, by their place.</summary>
public sealed class EventPuzzleRank(TableRow row) : EventRow(row, row.Int("id"));
