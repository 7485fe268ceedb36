namespace Game;

/// <summary>The campaign: its maps, how far the player has come, and the way into its battles.</summary>
public partial class MapLevelManager : SingletonMonoDontDestroy<MapLevelManager>
{
    public string className = "";

    /// <summary>By map id.</summary>
    public List<MapTotalLevel> listAllMap = [];

    /// <summary>Gold, experience and items.</summary>
    public List<RaidTotalLevel> listRaidMap = [];

    /// <summary>The very first battle.</summary>
    public List<MapLevel> mapTryHeroTutorials = [];

    /// <summary>The stage that the player has picked.</summary>
    public int mapIdSelected, stageIdSelected;

    /// <summary>Hears of each stage that is won for the first time.</summary>
    public Action<TypeLevelMap, int, int>? TellsNew;

    public int NumberMap => listAllMap.Count;
    public int NumberRaid => listRaidMap.Count;

    protected override void OnCreated() => className = nameof(MapLevelManager);

    public MapLevel GetDataStageRaw(int mapId, int stageId) => listAllMap[mapId].listMapState[stageId];

    /// <summary>Nothing for a stage that this version doesn't have.</summary>
    public RaidLevel? GetRaidStage(int raid, int stage) => listRaidMap.ElementAtOrDefault(raid)?.listMapState.ElementAtOrDefault(stage);

    /// <summary>The picked stage as one number, the row of tables that go by stage.</summary>
    public int GetLevelMap() => mapIdSelected * UtilityGame.MAX_STAGE_IN_MAP + stageIdSelected;
}
