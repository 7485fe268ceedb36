namespace Game;

/// <summary>What a stage may still leave. Groups that are sure to drop come once for ever.</summary>
public static class DropGroups
{
    /// <summary>The groups of the stage that have dropped already.</summary>
    public static List<int> Given(int mapId, int stageId)
    {
        var (all, stage) = (GameCounter.Instance.allTimeCounterData.allGroupDroppedItemMap, IndexOf(mapId, stageId));
        while (all.Count <= stage) all.Add([]);
        return all[stage];
    }

    /// <summary>The very first stage leaves nothing.</summary>
    public static IEnumerable<MapItemDropGroupData> Open(TypeLevelMap difficulty, int mapId, int stageId)
    {
        var (tables, stage) = (ObjectDataManager.Instance.accessoriesData.allMapDropData, IndexOf(mapId, stageId));
        if (stage == 0 || stage >= tables.Count) return [];
        var given = Given(mapId, stageId);
        return (tables[stage].GetDataDropByTypeMap(difficulty) ?? []).Where(group => !group.IsSure || !given.Contains(group.group));
    }

    static int IndexOf(int mapId, int stageId) => mapId * UtilityGame.MAX_STAGE_IN_MAP + stageId;
}
