namespace Content;

static class Battles
{
    [Template("Managers/ModeManager")]
    static SceneObject ModeManager() => new SceneObject("ModeManager").With(new ModeManager());

    [Template("Managers/DataSceneManager")]
    static SceneObject DataSceneManager() => Service.Of<DataSceneManager>();
}
