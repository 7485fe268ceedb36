namespace Game;

/// <summary>What the player has won, the same for all his heroes.</summary>
public partial class MapLevelManager
{
    /// <summary>By map id, as far as the player has come; the very list that the account keeps.</summary>
    public List<MapDataLevel> listDataMapLevel = [];

    /// <summary>The first stage that isn't won on `Normal`; the very last one when all are.</summary>
    public int mapProcessing, stageProcessing;

    /// <summary>The player hasn't seen yet how the next lamp begins to burn.</summary>
    public bool isLampNew;

    public MapDataLevel? GetMapDataLevel(int mapId) => (uint)mapId < (uint)(listDataMapLevel?.Count ?? 0) ? listDataMapLevel![mapId] : null;

    public MapDataState? GetDataStage(TypeLevelMap difficulty, int mapId, int stageId) =>
        GetMapDataLevel(mapId)?.GetStageById(difficulty, stageId);

    /// <summary>By the stage's place in its map.</summary>
    public MapDataState? GetmapDataState(TypeLevelMap difficulty, int mapId, int stageIndex) =>
        GetMapDataLevel(mapId) is { } map && (uint)mapId < (uint)NumberMap && (uint)stageIndex < (uint)listAllMap[mapId].listMapState.Count
            ? map.GetStageById(difficulty, listAllMap[mapId].listMapState[stageIndex].stageId)
            : null;

    public bool IsCompletedStage(TypeLevelMap difficulty, int mapId, int stageId) =>
        GetMapDataLevel(mapId)?.CheckCompelte(difficulty, stageId) ?? false;

    /// <summary>On `Normal`, counted from 0 over all lands.</summary>
    public bool IsCompletedStage(int stage) =>
        IsCompletedStage(TypeLevelMap.Normal, stage / UtilityGame.MAX_STAGE_IN_MAP, stage % UtilityGame.MAX_STAGE_IN_MAP);

    /// <summary>A map is completed with its last stage, the boss's.</summary>
    public bool IsCompletedMap(TypeLevelMap difficulty, int mapId) =>
        difficulty == TypeLevelMap.None || IsCompletedStage(difficulty, mapId, UtilityGame.MAX_STAGE_ID);

    /// <summary>Finds where the player has come to.</summary>
    public void SetMapProcess()
    {
        (mapProcessing, stageProcessing) = (Math.Max(0, NumberMap - 1), UtilityGame.MAX_STAGE_ID);
        for (var map = 0; map < NumberMap; map++)
        {
            if (IsCompletedMap(TypeLevelMap.Normal, map)) continue;
            mapProcessing = map;
            stageProcessing = 0;
            while (IsCompletedStage(TypeLevelMap.Normal, map, stageProcessing)) stageProcessing++;
            return;
        }
    }

    /// <summary>Keeps a won battle; its times are in seconds. True when the stage was new.</summary>
    public bool DoneLevelStateGame(
        TypeLevelMap difficulty, int mapId, int stageId, int star, int clearTime, int bestTime, int gold, int exp)
    {
        listDataMapLevel ??= [];
        while (listDataMapLevel.Count <= mapId) listDataMapLevel.Add(new());
        var isNew = listDataMapLevel[mapId].UpdateDataState(difficulty, stageId, star, clearTime, bestTime, gold, exp);
        isLampNew |= isNew && difficulty == TypeLevelMap.Normal;
        var lamp = UtilityGame.GetStageId(difficulty, mapId, stageId);
        // Lamps that others have lit lead him on, too, but only on the first road.
        if (Hub.currentDataPlayer is { } hero && (isNew || difficulty == TypeLevelMap.Normal && lamp > hero.lastLamp)) hero.lastLamp = lamp;
        if (!isNew) return false;
        TellsNew?.Invoke(difficulty, mapId, stageId);
        return true;
    }

    /// <summary>Forgets how many battles were skipped today.</summary>
    public void ClearDataSkip()
    {
        foreach (var map in listDataMapLevel) map.ClearSkip();
    }
}
