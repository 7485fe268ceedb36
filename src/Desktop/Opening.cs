using Game;

namespace Desktop;

/// The first scene. Every other one needs what the start screen brings up, so that comes before it.
static class Opening
{
    public static void Begin(Application game, string scene)
    {
        Scenes.Load(Options.FirstScene);
        if (scene == Options.FirstScene) return;
        game.Step();
        SceneLoadData.BringUpServices();
        Scenes.Load(scene);
    }
}
