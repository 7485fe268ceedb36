namespace Content;

static class Account
{
    [Template("Managers/GameManager")]
    static SceneObject GameManager() => new SceneObject("GameManager").With(new GameManager
    {
        deltaSoul = 100,
        deltaSkip = 10,
        deltaStamina = 50,
    });

    [Template("Managers/ResourcesUtil")]
    static SceneObject ResourcesUtil() => new SceneObject("ResourcesUtil").With(new ResourcesUtil());

    [Template("Managers/GameCounter")]
    static SceneObject GameCounter() => new SceneObject("GameCounter").With(new GameCounter());

    [Template("Managers/MapLevelManager")]
    static SceneObject MapLevelManager() => new SceneObject("MapLevelManager").With(new MapLevelManager());
}
