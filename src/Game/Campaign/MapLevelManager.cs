namespace Game;

/// The campaign: its maps, and how far the player has come.
public partial class MapLevelManager : SingletonMonoDontDestroy<MapLevelManager>
{
    /// By map id; the very list that the account keeps.
    public List<MapDataLevel> listDataMapLevel = [];

    /// The stage that the player has picked.
    public int mapIdSelected, stageIdSelected;

    /// The same as one number, the row of tables that go by stage.
    public int GetLevelMap() => mapIdSelected * UtilityGame.MAX_STAGE_IN_MAP + stageIdSelected;

    /// Gold, experience and items.
    public List<RaidTotalLevel> listRaidMap = [];
}

public sealed class RaidTotalLevel
{
    public string nameMap = "";
    public List<RaidLevel> listMapState = [];
}

public partial class RaidLevel;
