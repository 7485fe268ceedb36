/*
 * Reads raid turns, raid best times and stage stars from the player's save. Each raid list passes
 * through `Lengthened` on every read, which pads the saved list itself, so the caller gets the
 * kept list and not a copy. The wanted length comes from the raid maps; while there are none, the
 * lists stay as they are.
 */
namespace Game;

/// <summary>Raids and campaign.</summary>
public partial class DataCreatePlayer
{
    static List<RaidTotalLevel> RaidMaps => MapLevelManager.Instance?.listRaidMap ?? [];

    /// <summary>Free turns left today, by raid map.</summary>
    public List<int> TurnRaid => ForEachRaid(turnRaid ??= [], UtilityGame.FreeTurnRaid);

    public List<int> TurnRaidBuy => ForEachRaid(turnRaidBuy ??= [], 0);

    public List<int> listBestTimeGold => ForEachLevel(_listBestTimeGold ??= [], 0);
    public List<int> listBestTimeExp => ForEachLevel(_listBestTimeExp ??= [], 1);
    public List<int> listBestTimeItem => ForEachLevel(_listBestTimeItem ??= [], 2);

    public List<int> GetBestTimeRaid(int modeRaidId) => modeRaidId switch
    {
        0 => listBestTimeGold,
        1 => listBestTimeExp,
        2 => listBestTimeItem,
        _ => [],
    };

    static List<int> ForEachRaid(List<int> turns, int fresh) => Lengthened(turns, RaidMaps.Count, fresh);

    /// <summary>
    /// With 10 stages and 7 kept times, three zeros are added.
    /// </summary>
    static List<int> ForEachLevel(List<int> times, int raid) =>
        raid < RaidMaps.Count ? Lengthened(times, RaidMaps[raid].listMapState.Count, 0) : times;

    /// <summary>
    /// Adds only at the end, so kept values hold their index; a longer list isn't cut.
    /// </summary>
    static List<int> Lengthened(List<int> list, int count, int value)
    {
        while (list.Count < count) list.Add(value);
        return list;
    }

    /// <summary>0 for a stage that was never won.</summary>
    public int GetStarStage(TypeLevelMap typeLevelMap, int mapId, int stageId) =>
        listDataMap != null && (uint)mapId < (uint)listDataMap.Count
            ? listDataMap[mapId].GetDataMap(typeLevelMap).FindLast(stage => stage.mapLevel == stageId)?.star ?? 0
            : 0;
}
