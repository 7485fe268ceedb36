/*
 * Adds up stars from the shared progress, for a stage, a map or the whole campaign. What has no
 * record counts 0.
 */
namespace Game;

/// <summary>Stars: three of them open a stage on the next difficulty.</summary>
public partial class MapLevelManager
{
    public const int MostStars = 3;

    public int GetMapStar(int mapId, int stageId, TypeLevelMap difficulty) => GetDataStage(difficulty, mapId, stageId)?.star ?? 0;

    public int GetMapStar(int mapId, TypeLevelMap difficulty) =>
        GetMapDataLevel(mapId)?.GetDataMap(difficulty).Sum(stage => stage.star) ?? 0;

    public int GetMapStar(int mapId) => UtilityGame.listTypeMap.Sum(difficulty => GetMapStar(mapId, difficulty));

    /// <summary>
    /// Sums over the maps reached, on all difficulties.
    /// </summary>
    public int GetMapStar() => Enumerable.Range(0, listDataMapLevel.Count).Sum(GetMapStar);
}
