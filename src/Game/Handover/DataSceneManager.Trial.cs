namespace Game;

/// <summary>A hero on trial.</summary>
public partial class DataSceneManager
{
    public const int RecordsOwnHero = -1, NoPack = -1;

    const int FirstMap = 1, TrialStage = 8;

    /// <summary>`RecordsOwnHero` leaves the choice to the ready-made record.</summary>
    public int heroId = RecordsOwnHero;

    /// <summary>Ready-made heroes: whom the player tries, and against whom.</summary>
    public DataPlayerObj? dataPlayerObject, dataEnemyObject;

    /// <summary>One for each hero, and one for each map of the very first battle.</summary>
    public List<DataPlayerObj> listDataTryingHero = [], dataTryingHeroTutorial = [];

    public SceneObject? mapTryHero;

    /// <summary>The battle of the very first run, and whether it has been fought.</summary>
    public bool isTutorialTryHero, finishTutorialTryHero;

    /// <summary>The player comes back from trying a hero that he may want to make, or has bought meanwhile.</summary>
    public bool finishTryHero, buyTryHero;

    /// <summary>The offer that the player has left for a trial, and finds again after it.</summary>
    public int packFocus = NoPack;

    public void SaveDataHeroTrying(int heroId, int skin)
    {
        this.heroId = heroId;
        mapId = 0;
        stageId = TrialStage;
        typeLevelMap = TypeLevelMap.Normal;
        ManagerHeroTryingMode.skinId = skin;
        dataPlayerObject = listDataTryingHero.Nearest(heroId);
        if (dataPlayerObject == null) Log.Error($"Null data trying hero {heroId}");
    }

    /// <summary>The player's own hero, on his own road, with somebody beside him.</summary>
    public void SaveCompanionTrying(int companion)
    {
        dataPlayerObject = null;
        dataPlayer = Hub.GetDataPlayerInGamePlay();
        dataPlayer.ps = companion;
        (typeLevelMap, mapId, stageId) = MapLevelManager.Instance.WhereHeGoesOn();
    }

    public void SaveDataHeroTryingTutorial()
    {
        mapId = FirstMap;
        stageId = 0;
        typeLevelMap = TypeLevelMap.Normal;
        dataPlayerObject = dataTryingHeroTutorial.Nearest(TutorialMap);
        if (dataPlayerObject != null) heroId = dataPlayerObject.heroId;
    }

    /// <summary>Chosen from outside.</summary>
    public static int TutorialMap => DynamicDataLoader.Instance.remoteConfigValue.IndexMapTutorials;

    /// <summary>While a hero is on trial, ready-made ones take the place of the player's own.</summary>
    public void SetDataPlayer()
    {
        if (!Hub.isTryingHero) return;
        if (dataPlayerObject != null) dataPlayer = Snapshot(dataPlayerObject, heroId >= 0 ? heroId : dataPlayerObject.heroId);
        if (dataEnemyObject != null) dataEnemy = Snapshot(dataEnemyObject, dataEnemyObject.heroId);
    }

    static DataPlayerInGamePlay Snapshot(DataPlayerObj hero, int heroId) => new()
    {
        h = heroId, l = hero.heroLevel, sn = hero.skinId, sl = hero.listSkills, al = hero.listAccessories,
        w = hero.GetEquipmentLevel(EquipmentType.Weapon), a = hero.GetEquipmentLevel(EquipmentType.Armor),
        r = hero.GetEquipmentLevel(EquipmentType.Ring), v = hero.GetEquipmentLevel(EquipmentType.Amulet),
    };
}
