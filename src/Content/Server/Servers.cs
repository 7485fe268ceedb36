namespace Content;

static class Servers
{
    /// <summary>The built-in server answers without a network.</summary>
    [Template("Managers/ServerManager")]
    static SceneObject ServerManager() => new SceneObject("ServerManager").With(new ServerManager(), new LocalServer.InPlace());
}
