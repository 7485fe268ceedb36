/*
 * Builds the scene object that carries the GameManager and sets its three deltas.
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
}
