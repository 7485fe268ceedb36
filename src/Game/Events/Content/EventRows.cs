namespace Game;

/// <summary>Something that a guest gives once.</summary>
/// <param name="id">Players have it on disk when it is taken.</param>
public abstract class EventRow(TableRow row, int id)
{
    const int HighestId = 9999;

    public readonly int id = id is >= 0 and <= HighestId ? id : throw row.Bad("id", $"it isn't between 0 and {HighestId}");
    public readonly ItemGroup rewardItems = Items(row, "reward_");

    protected static ItemGroup Items(TableRow row, string columns) =>
        new() { allItem = AccessoriesHelper.GetListItemFromDictionary("Live events", row, columns) };
}

/// <summary>For so many wins on the ladder.</summary>
public sealed class EventLadderData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int winRequired = row.Int("winRequired");
}

/// <summary>For coming at this time of the day, in UTC.</summary>
public sealed class EventViralData(TableRow row) : EventRow(row, row.Int("idDay") * 100 + row.Int("idOnDay"))
{
    /// <summary>Monday is 0.</summary>
    public readonly int idDay = row.Int("idDay");
    public readonly TimeOnDay timeStart = row.Read("timeStart", static text => new TimeOnDay(text));
    public readonly TimeOnDay timeEnd = row.Read("timeEnd", static text => new TimeOnDay(text));
}

/// <summary>For so many seconds of play on this day.</summary>
public sealed class EventViralAccumulationData(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int idDay = row.Int("idDay"), totalTime = row.Int("time");
}

/// <summary>For a stage of the campaign. The one without a difficulty is for all the others.</summary>
public sealed class EventStageReward(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly TypeLevelMap typeMap = row.Enum<TypeLevelMap>("typeMap");
    public readonly int map = row.Int("map"), stage = row.Int("stage");

    public bool IsForAll => typeMap == TypeLevelMap.None;
    public int IdStage => IsForAll ? int.MaxValue : UtilityGame.GetStageId(typeMap, map, stage);

    public string Name => IsForAll ? Localize.Text("pass_all_stages") : $"{map + 1}-{stage + 1}";

    public string Task => IsForAll
        ? Localize.Text("pass_all_stage")
        : Localize.Text("pass_stage_to_unlock", map + 1, stage + 1, UtilityGame.GetLocalizeTypeLevelMap(typeMap));

    public Action? Way => IsForAll ? null : () => QuestWay.ToStage((map, stage));
}

/// <summary>For reaching a round of the trick arena.</summary>
/// <param name="index">The row's number.</param>
public sealed class HalloweenRewardData(TableRow row, int index) : EventRow(row, index)
{
    public readonly int roundRequired = row.Int("roundRequired");
}

/// <summary>For each day on which the player comes.</summary>
public sealed class EventLoginData(TableRow row) : EventRow(row, row.Int("id"));

/// <summary>For so many days. A surprise among the rewards is one thing out of a box, as the player likes.</summary>
public sealed class EventLogin2Data(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly int day = row.Int("day");
    public readonly ItemGroup rewardsItemsRandomBox = row.Text("random_0") == "" ? new() : Items(row, "random_");
}
