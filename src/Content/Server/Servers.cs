namespace Content;

static class Servers
{
    /// <summary>Without a network it has the answers with it.</summary>
    [Template("Managers/ServerManager")]
    static SceneObject ServerManager() => new SceneObject("ServerManager").With(new ServerManager(), new LocalServer.InPlace());
}
