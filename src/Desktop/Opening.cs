using Game;

namespace Desktop;

/// <summary>Begins with any scene. All but the start screen need its services, so these are started first.</summary>
static class Opening
{
    /// <summary>False where there is no such scene, which it says.</summary>
    public static bool Begin(Application game, string scene)
    {
        Scenes.Load(Options.FirstScene);
        if (scene == Options.FirstScene) return true;
        game.Step();
        SceneLoadData.BringUpServices();
        // Takes the first hero, as the scene where he is chosen is left out.
        if (GameManager.Instance.dataCreatePlayer is { listPlayerCreated.Count: > 0 }) GameManager.Instance.SelectPlayerStartGame(0);
        if (Assets.Get<SceneObject>("Scenes/" + scene) == null)
        {
            Console.Error.WriteLine($"There is no scene \"{scene}\".");
            return false;
        }
        Scenes.Load(scene);
        return true;
    }
}
