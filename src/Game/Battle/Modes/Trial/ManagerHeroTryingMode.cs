namespace Game;

/// <summary>Where a trial was begun, and where it leads back to.</summary>
public enum SourceTryHero { Unlock, CreateChar, LimitedOffer }

/// <summary>A hero to try, in one battle of which nothing is kept. The very first battle of the game is one, too.</summary>
public partial class ManagerHeroTryingMode : ManagerRoadMode
{
    /// <summary>The costume that the ready-made hero wears himself.</summary>
    const int OwnSkin = -1;

    sealed class Start
    {
        public SourceTryHero Source = SourceTryHero.CreateChar;
        public int Skin = OwnSkin;

        /// <summary>Who comes instead of the stage's monsters.</summary>
        public StateDataInMap? Foes;
    }

    public static SourceTryHero sourceTryHero
    {
        get => Application.State<Start>().Source;
        set => Application.State<Start>().Source = value;
    }

    /// <summary>The costume to try.</summary>
    public static int skinId
    {
        get => Application.State<Start>().Skin;
        set => Application.State<Start>().Skin = value;
    }

    public TutorialFirstGameGameplay? tutorialFirstGameGameplay;

    static DataSceneManager Setup => DataSceneManager.Instance;

    /// <summary>Leaves for a trial.</summary>
    public static void Try(int heroId, SourceTryHero source, int skin = OwnSkin)
    {
        sourceTryHero = source;
        Setup.isTutorialTryHero = false;
        Setup.SaveDataHeroTrying(heroId, skin);
        SceneController.Instance.LoadScence(NameScene.gameplayHeroTryingMode, true);
    }

    /// <summary>Heroes, companions and costumes can be tried.</summary>
    public static bool CanTry(Item item) => item.type is TypeResources.Skin or TypeResources.Hero or TypeResources.PetSupport;

    /// <summary>Something on offer. The player finds its pack again after it.</summary>
    public static void Try(Item item, int pack)
    {
        Setup.packFocus = pack;
        if (item.type != TypeResources.PetSupport) Try(item.id, SourceTryHero.LimitedOffer, item.type == TypeResources.Skin ? item.value : OwnSkin);
        else
        {
            Try(Hub.selectedHeroId, SourceTryHero.LimitedOffer);
            Setup.SaveCompanionTrying(item.id);
        }
    }

    protected override SpawnPoint Stage =>
        Setup.isTutorialTryHero
            ? MapLevelManager.Instance.mapTryHeroTutorials.Nearest(DataSceneManager.TutorialMap)!
            : MapLevelManager.Instance.GetDataStageRaw(mapId, stageId);

    static int Land =>
        Setup.isTutorialTryHero ? Math.Clamp(DataSceneManager.TutorialMap, 0, MapLevelManager.Instance.mapTryHeroTutorials.Count - 1) : Setup.mapId;

    public override int GetDifficultId() => 0;

    protected override void OnCreated()
    {
        ModeManager.Instance.CurrentModePlay = TypeMode.TryingHero;
        // Not before: the menu lives on for some frames, and asks for the player's own hero.
        Hub.isTryingHero = true;
        Setup.buyTryHero = false;
        base.OnCreated();
    }

    protected override void LoadSceneData()
    {
        typeMap = Setup.typeLevelMap;
        mapId = Setup.mapId;
        stageId = Setup.stageId;
        objMap = (Setup.isTutorialTryHero ? null : Setup.mapTryHero) ?? Assets.Get<SceneObject>(DataSceneManager.PathOfMap(Land));
        SoundManager.Instance.bgmAudio = ((MapLevel)Stage).bgAudio;
        SoundManager.Instance.PlayAudioBGM();
        Setup.SetDataPlayer();
        dataHero = Setup.dataPlayer;
        if (skinId >= 0) dataHero.sn = skinId;
    }

    /// <summary>Heroes on trial are played by hand.</summary>
    protected override void UpdateUI()
    {
        controlUI?.UpdateUI();
        controlUI?.DisableAutoMode();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        tutorialFirstGameGameplay?.Active();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        // Not before: the battle runs on for some frames, and would write this hero's level into the player's own.
        Hub?.isTryingHero = false;
        ModeManager.Instance?.CurrentModePlay = TypeMode.PVEMode;
    }
}
