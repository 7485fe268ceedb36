namespace Game;

/// The scenes of the game; each member is the name of its template.
public enum NameScene
{
    loadingMenu, SelectCharacter, mainMenu, gameplayPVEMode, gameplayRaidMode, gameplayServivalMode, gameplayTrickGameMode,
    gameplayPVPMode, gameplayHeroTryingMode, loadingScene, gameplayAutoMode,
}

/// What the main menu opens when the player comes back to it.
public enum TypeEventScene
{
    None, OpenMap, OpenStage, OpenSurvival, OpenTrickMode, OpenPVP, OpenLadder, OpenRaid, OpenAccessories, OpenUpdateChar,
    OpenUpgradeSkill, OpenDuel,
}

/// A scene and its music.
public sealed class SceneData
{
    public NameScene nameScene;
    public Sound? bgmAudio;
}
