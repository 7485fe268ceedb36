namespace Content;

static class Battles
{
    [Template("Managers/ModeManager")]
    static SceneObject ModeManager() => new SceneObject("ModeManager").With(new ModeManager());
}
