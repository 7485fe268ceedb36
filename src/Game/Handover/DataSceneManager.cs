namespace Game;

/// <summary>
/// Carries the next battle's setup from the menus into its scene, and a few results back.
/// Each hand-over changes only what it names.
/// </summary>
public partial class DataSceneManager : SingletonMonoDontDestroy<DataSceneManager>
{
    /// <summary>The stage. Maps and stages count from 0.</summary>
    public TypeLevelMap typeLevelMap;
    public int mapId, stageId;
    public SceneObject? map;

    /// <summary>
    /// The difficulty on which automatic play began, and whether it repeats the same stage.
    /// </summary>
    public TypeLevelMap origintypeLevelMap = TypeLevelMap.Normal;
    public bool isStillStage;

    public DataPlayerInGamePlay dataPlayer = new();

    /// <summary>The ids of the power-ups that were bought for the battle, in order.</summary>
    public List<int> dataPowerUp = [];

    /// <summary>The player's hero is stronger, until the menu opens again.</summary>
    public bool isPowerUpVideo;

    public int ratioExp = 1, ratioGold = 1;
    public float rateDropEventCoin;

    public void SaveDataPVE(TypeLevelMap typeLevelMap, int mapId, int stageId, bool[] powerUps)
    {
        SaveStage(typeLevelMap, mapId, stageId, powerUps);
        rateDropEventCoin = EventCoins.GetPVERate(typeLevelMap, mapId, stageId);
        map = Assets.Get<SceneObject>(PathOfMap(mapId));
    }

    /// <summary>Loads the land of the next battle while the cover is closed.</summary>
    public static void FetchLand()
    {
        if (Loading.Next is NameScene.gameplayPVEMode or NameScene.gameplayRaidMode && Instance.map is { } land) Scenes.Fetch(land);
    }

    /// <summary>Automatic play begins with this stage and difficulty.</summary>
    public void BeginClimb() => (origintypeLevelMap, isStillStage) = (typeLevelMap, false);

    public static string PathOfMap(int mapId) => $"Map/PVE/Map{mapId}";

    public void SaveDataRaid(TypeLevelMap typeLevelMap, int mapId, int stageId)
    {
        SaveStage(typeLevelMap, mapId, stageId, []);
        map = Assets.Get<SceneObject>($"Map/Raid/Map{mapId}");
    }

    static EventCoinMapData EventCoins => ObjectDataManager.Instance.eventCoinMapData;

    void SaveStage(TypeLevelMap typeLevelMap, int mapId, int stageId, bool[] powerUps)
    {
        this.typeLevelMap = typeLevelMap;
        this.mapId = mapId;
        this.stageId = stageId;
        SaveRatios();
        SaveHero(powerUps);
    }

    void SaveRatios()
    {
        var account = Hub.dataCreatePlayer!;
        ratioGold = account.RatioGold;
        ratioExp = account.RatioExp;
    }

    void SaveHero(bool[] powerUps)
    {
        dataPlayer = Hub.GetDataPlayerInGamePlay();
        SetPowerUps(powerUps);
    }

    public void SetPowerUps(bool[] powerUps) => dataPowerUp = [.. Enumerable.Range(0, powerUps.Length).Where(i => powerUps[i])];
}
