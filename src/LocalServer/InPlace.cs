namespace LocalServer;

/// <summary>Answers requests within the game itself, on machines where no socket can be opened.</summary>
public sealed class InPlace : Component
{
    protected override void OnCreated()
    {
        if (!Application.Current.Host.HasNetwork) Open();
    }

    public static void Open()
    {
        Config.Instance = Secrets.For("");
        foreach (var route in Routes.All)
            Web.Answer(route.Path, request => new() { Status = 200, Bytes = Server.Now.Tell(route.Path, new(request.Form ?? [])) });
    }
}
