using Game;

namespace Desktop;

/// <summary>The first scene. Every other one needs what the start screen brings up, so that comes before it.</summary>
static class Opening
{
    public static void Begin(Application game, string scene)
    {
        Scenes.Load(Options.FirstScene);
        if (scene == Options.FirstScene) return;
        game.Step();
        SceneLoadData.BringUpServices();
        // The camp, where he would have been chosen, is left out.
        if (GameManager.Instance.dataCreatePlayer is { listPlayerCreated.Count: > 0 }) GameManager.Instance.SelectPlayerStartGame(0);
        Scenes.Load(scene);
    }
}
