/*
 * Provides the server manager and the loader of dynamic data as bare templates.
 */
namespace Content;

static class Server
{
    [Template("Managers/ServerManager")]
    static SceneObject ServerManager() => Service.Of<ServerManager>();

    [Template("Managers/DynamicDataLoader")]
    static SceneObject DynamicDataLoader() => Service.Of<DynamicDataLoader>();
}
