namespace Game;

/// <summary>The setup of a battle with a hero on trial.</summary>
public partial class DataSceneManager
{
    public const int RecordsOwnHero = -1, NoPack = -1;

    const int FirstMap = 1, TrialStage = 8;

    /// <summary>`RecordsOwnHero` takes the hero of the ready-made record.</summary>
    public int heroId = RecordsOwnHero;

    /// <summary>Ready-made records: the hero on trial, and his opponent.</summary>
    public DataPlayerObj? dataPlayerObject, dataEnemyObject;

    /// <summary>The first list has a record for each hero, the second one for each map of the very first battle.</summary>
    public List<DataPlayerObj> listDataTryingHero = [], dataTryingHeroTutorial = [];

    public SceneObject? mapTryHero;

    /// <summary>The battle is that of the very first run; that battle was fought.</summary>
    public bool isTutorialTryHero, finishTutorialTryHero;

    /// <summary>The player comes back from a trial; he has bought the hero meanwhile.</summary>
    public bool finishTryHero, buyTryHero;

    /// <summary>What he had typed for a new hero before he tried another one. It waits for the next box.</summary>
    public string typedName = "";

    /// <summary>The offer from which the trial began. The menu opens it again.</summary>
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

    /// <summary>The player's own hero fights on his present stage, with a companion on trial.</summary>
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

    /// <summary>Set by the remote configuration.</summary>
    public static int TutorialMap => DynamicDataLoader.Instance.remoteConfigValue.IndexMapTutorials;

    /// <summary>Replaces the player's hero by the one on trial.</summary>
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
