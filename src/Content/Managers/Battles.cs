/*
 * Provides the mode and scene data managers as templates without settings.
 */
namespace Content;

static class Battles
{
    [Template("Managers/ModeManager")]
    static SceneObject ModeManager() => Service.Of<ModeManager>();

    [Template("Managers/DataSceneManager")]
    static SceneObject DataSceneManager() => Service.Of<DataSceneManager>();
}
