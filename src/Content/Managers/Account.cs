/*
 * Builds the template objects for the game, resource, counter and map level managers; GameManager
 * is put together by hand because it needs starting amounts, the others come bare from Service.Of.
 */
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
    static SceneObject ResourcesUtil() => Service.Of<ResourcesUtil>();

    [Template("Managers/GameCounter")]
    static SceneObject GameCounter() => Service.Of<GameCounter>();

    [Template("Managers/MapLevelManager")]
    static SceneObject MapLevelManager() => Service.Of<MapLevelManager>();
}
