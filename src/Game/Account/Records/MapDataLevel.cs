/*
 * Files stage results by difficulty and stage id. UpdateDataState is the way in for a finished
 * run: it looks the stage up through GetDataMap, then either adds a record or merges the run into
 * the one found. The lookups return the stored records, not copies.
 */
namespace Game;

/// <summary>What the player has won on one campaign map: a list for each difficulty.</summary>
[Short("no=listDataState ha=listDataStateHard ex=listDataStateExtems ni=listDataStateNightMate he=listDataStateHell es=listDataEasy")]
public sealed class MapDataLevel
{
    public List<MapDataState> listDataState = [], listDataStateHard = [], listDataStateExtems = [];
    public List<MapDataState> listDataStateNightMate = [], listDataStateHell = [], listDataEasy = [];

    /// <summary>In the order in which clean-ups go through them.</summary>
    public IEnumerable<List<MapDataState>> AllLists =>
        [listDataEasy, listDataState, listDataStateHard, listDataStateExtems, listDataStateNightMate, listDataStateHell];

    /// <summary>
    /// Normal and any value below it share listDataState. A value without an arm throws, so a
    /// victory can't land in another difficulty's list.
    /// </summary>
    public List<MapDataState> GetDataMap(TypeLevelMap difficulty) => difficulty switch
    {
        TypeLevelMap.Hard => listDataStateHard,
        TypeLevelMap.Extreme => listDataStateExtems,
        TypeLevelMap.Nightmare => listDataStateNightMate,
        TypeLevelMap.Hell => listDataStateHell,
        <= TypeLevelMap.Normal => listDataState,
        _ => throw new ArgumentOutOfRangeException(nameof(difficulty), difficulty, "Its victories have no list to be saved in."),
    };

    public MapDataState? GetStageById(TypeLevelMap difficulty, int stageId) =>
        GetDataMap(difficulty).Find(stage => stage.mapLevel == stageId);

    /// <summary>
    /// False both for a stage without a record and for one whose record isn't complete.
    /// </summary>
    public bool CheckCompelte(TypeLevelMap difficulty, int stageId) => GetStageById(difficulty, stageId) is { IsComplete: true };

    /// <summary>Keeps the best stars and the last run; times in seconds. True when the stage was new.</summary>
    public bool UpdateDataState(TypeLevelMap difficulty, int stageId, int star, int clearTime, int bestTime, int gold, int exp)
    {
        if (GetStageById(difficulty, stageId) is not { } stage)
        {
            AddMapDataState(difficulty, stageId, star, clearTime, bestTime, gold, exp);
            return true;
        }
        // Only stars keep their maximum. With 3 stars stored, a replay with 1 star in 95 seconds
        // leaves 3 stars but sets clearTime to 1 minute 35, and gold and experience are
        // overwritten too.
        stage.star = Math.Max(stage.star, star);
        stage.KeepRun(clearTime, bestTime, gold, exp);
        return false;
    }

    /// <summary>
    /// Doesn't check for an existing record. GetStageById returns the first match, so a second
    /// record for the same stage would stay hidden from it.
    /// </summary>
    public void AddMapDataState(TypeLevelMap difficulty, int stageId, int star, int clearTime, int bestTime, int gold, int exp)
    {
        // A first run with 0 stars is recorded but not complete.
        var stage = new MapDataState { mapLevel = stageId, star = star, complete = star > 0 };
        stage.KeepRun(clearTime, bestTime, gold, exp);
        GetDataMap(difficulty).Add(stage);
    }

    /// <summary>
    /// Goes through AllLists, so the skip counts of all six difficulties start again from 0.
    /// </summary>
    public void ClearSkip()
    {
        foreach (var list in AllLists)
            foreach (var stage in list) stage.ClearSkip();
    }
}
