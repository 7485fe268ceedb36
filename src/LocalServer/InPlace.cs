namespace LocalServer;

/// <summary>Answers within the game itself where no request leaves the program.</summary>
public sealed class InPlace : Component
{
    protected override void OnCreated()
    {
        if (Application.Current.Host.HasNetwork) return;
        Config.Instance ??= new();
        foreach (var route in Routes.All)
            Web.Answer(route.Path, request => new() { Status = 200, Bytes = Server.Now.Tell(route.Path, new(request.Form ?? [])) });
    }
}
