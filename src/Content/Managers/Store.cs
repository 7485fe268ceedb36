/*
 * Provides the manager of in-app purchases as a bare template.
 */
namespace Content;

static class Store
{
    [Template("Managers/IAPManager")]
    static SceneObject IAPManager() => Service.Of<IAPManager>();
}
