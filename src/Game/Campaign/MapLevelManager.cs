namespace Game;

/// The campaign: its maps, how far the player has come, and the way into its battles.
public partial class MapLevelManager : SingletonMonoDontDestroy<MapLevelManager>
{
    public string className = "";

    /// By map id.
    public List<MapTotalLevel> listAllMap = [];

    /// Gold, experience and items.
    public List<RaidTotalLevel> listRaidMap = [];

    /// The very first battle.
    public List<MapLevel> mapTryHeroTutorials = [];

    /// The stage that the player has picked.
    public int mapIdSelected, stageIdSelected;

    public int NumberMap => listAllMap.Count;
    public int NumberRaid => listRaidMap.Count;

    protected override void OnCreated() => className = nameof(MapLevelManager);

    public void Init() { }

    public MapLevel GetDataStageRaw(int mapId, int stageId) => listAllMap[mapId].listMapState[stageId];

    /// Nothing for one that this version doesn't have.
    public RaidLevel? GetRaidStage(int raid, int stage) => listRaidMap.ElementAtOrDefault(raid)?.listMapState.ElementAtOrDefault(stage);

    /// The picked stage as one number, the row of tables that go by stage.
    public int GetLevelMap() => mapIdSelected * UtilityGame.MAX_STAGE_IN_MAP + stageIdSelected;
}
