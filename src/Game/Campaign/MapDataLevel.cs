namespace Game;

/// What the player has won on one campaign map: a list for each difficulty.
public sealed class MapDataLevel
{
    public List<MapDataState> listDataState = [], listDataStateHard = [], listDataStateExtems = [], listDataStateNightMate = [], listDataStateHell = [], listDataEasy = [];

    /// In the order in which clean-ups go through them.
    public IEnumerable<List<MapDataState>> AllLists =>
        [listDataEasy, listDataState, listDataStateHard, listDataStateExtems, listDataStateNightMate, listDataStateHell];

    public List<MapDataState> GetDataMap(TypeLevelMap difficulty) => difficulty switch
    {
        TypeLevelMap.Hard => listDataStateHard,
        TypeLevelMap.Extreme => listDataStateExtems,
        TypeLevelMap.Nightmare => listDataStateNightMate,
        TypeLevelMap.Hell => listDataStateHell,
        _ => listDataState,
    };
}
