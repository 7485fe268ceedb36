namespace Game;

/// <summary>The reward for a stage of the campaign. The row without a difficulty is for all the others together.</summary>
public sealed class EventStageReward(TableRow row) : EventRow(row, row.Int("id"))
{
    public readonly TypeLevelMap typeMap = row.Enum<TypeLevelMap>("typeMap");
    public readonly int map = row.Int("map"), stage = row.Int("stage");

    public bool IsForAll => typeMap == TypeLevelMap.None;
    public int GetIdStage() => IsForAll ? int.MaxValue : UtilityGame.GetStageId(typeMap, map, stage);

    public string Name => IsForAll ? Localize.Text("pass_all_stages") : $"{map + 1}-{stage + 1}";

    public string Task => IsForAll
        ? Localize.Text("pass_all_stage")
        : Localize.Text("pass_stage_to_unlock", map + 1, stage + 1, UtilityGame.GetLocalizeTypeLevelMap(typeMap));

    public Action? Way => IsForAll ? null : () => QuestWay.ToStage((map, stage), typeMap);
}
