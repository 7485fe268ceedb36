namespace Content;

static class Server
{
    [Template("Managers/ServerManager")]
    static SceneObject ServerManager() => Service.Of<ServerManager>();
}
