namespace Game;

/// <summary>The scenes of the game; each member is the name of its template.</summary>
public enum NameScene
{
    loadingMenu, SelectCharacter, mainMenu, gameplayPVEMode, gameplayRaidMode, gameplayServivalMode, gameplayTrickGameMode,
    gameplayPVPMode, gameplayHeroTryingMode, loadingScene, gameplayAutoMode,
}

/// <summary>What the main menu opens when the player comes back to it.</summary>
public enum TypeEventScene
{
    None, OpenMap, OpenStage, OpenSurvival, OpenTrickMode, OpenPVP, OpenLadder, OpenRaid, OpenAccessories, OpenUpdateChar,
    OpenUpgradeSkill, OpenDuel, OpenBags, OpenLimitedEvent, OpenRoad, OpenNightShop,
}

/// <summary>A scene and its music.</summary>
public sealed class SceneData
{
    public NameScene nameScene;
    public Sound? bgmAudio;
}
