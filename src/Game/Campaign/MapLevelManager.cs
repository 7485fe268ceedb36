namespace Game;

/// The campaign: its maps, and how far the player has come.
public partial class MapLevelManager : SingletonMonoDontDestroy<MapLevelManager>
{
    /// By map id; the very list that the account keeps.
    public List<MapDataLevel> listDataMapLevel = [];

    /// Gold, experience and items.
    public List<RaidTotalLevel> listRaidMap = [];
}

public sealed class RaidTotalLevel
{
    public string nameMap = "";
    public List<RaidLevel> listMapState = [];
}

public partial class RaidLevel;
