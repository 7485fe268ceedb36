/*
 * Builds a TutorialUiManager object directly, without going through Service.Of.
 */
namespace Content;

static class Tutorials
{
    [Template("Managers/TutorialUiManager")]
    static SceneObject TutorialUiManager() => new SceneObject("TutorialUiManager").With(new TutorialUiManager());
}
