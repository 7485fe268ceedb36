namespace Game;

/// Carries what a battle needs from the menus into its scene.
public partial class DataSceneManager : SingletonMonoDontDestroy<DataSceneManager>
{
    const int FirstMap = 1;

    public int heroId, mapId;
    public TypeLevelMap typeLevelMap;

    /// The battle of the very first run, and whether it has been fought.
    public bool isTutorialTryHero, finishTutorialTryHero;

    /// The player comes back from trying a hero that he may want to make.
    public bool finishTryHero;

    public void SaveDataHeroTryingTutorial() => (mapId, typeLevelMap) = (FirstMap, TypeLevelMap.Normal);
}
