namespace Game;

/// <summary>Sends requests to the game server and reads the answers. Only letters are repeated by themselves.</summary>
public partial class ServerManager : SingletonMonoDontDestroy<ServerManager>
{
    /// <summary>How many seconds the built-in server may take to start.</summary>
    const double Opening = 30;

    /// <summary>Pages whose date is used while the server doesn't answer. None unless they are named.</summary>
    public IReadOnlyList<string> ClockPages = [];

    public ServerModuleEvent ModuleEvent { get; } = new();
    public ServerModuleFriend ModuleFriend { get; } = new();
    public ServerModuleLog ModuleLog => field ??= Object.Add(new ServerModuleLog());
    public ServerModuleLadder ModuleLadder => field ??= Object.Add(new ServerModuleLadder());

    public void Init()
    {
        _ = ModuleLog;
        FindCountry();
    }

    /// <summary>`told` is always called once: with the result code, and the answer if there was one.</summary>
    public void Ask<T>(Route<T> route, Action<int, T?> told, params ReadOnlySpan<(string Key, string Value)> form) where T : Answer =>
        Run(Exchange(route, Fields(form), null, told));

    /// <summary>Sends `data` with the protected header.</summary>
    public void AskProtected<T>(Route<T> route, string data, Action<int, T?> told,
        params ReadOnlySpan<(string Key, string Value)> form) where T : Answer => Run(Exchange(route, Fields(form), data, told));

    static KeyValuePair<string, string>[] Fields(ReadOnlySpan<(string Key, string Value)> form)
    {
        var fields = new KeyValuePair<string, string>[form.Length];
        for (var i = 0; i < form.Length; i++) fields[i] = new(form[i].Key, form[i].Value);
        return fields;
    }

    IEnumerator<Wait> Exchange<T>(Route<T> route, KeyValuePair<string, string>[] form, string? shielded, Action<int, T?> told)
        where T : Answer
    {
        var latest = Clock.Real + Opening;
        if (Config.Instance == null) yield return Wait.Until(() => Config.Instance != null || Clock.Real > latest);
        if (Send(route, form, shielded) is { } request)
        {
            yield return Wait.For(request);
            if (request.Reply.Error == "" && Records.TryRead<T>(request.Reply.Text, out var answer))
            {
                told(answer.er, answer);
                SendAgain();
                yield break;
            }
        }
        told(Answer.Disconnected, null);
    }

    /// <summary>Nothing without a server or the passwords that the route needs, or when players can't use it.</summary>
    static Request? Send(Route route, KeyValuePair<string, string>[] form, string? shielded)
    {
        if (Config.Instance is not { } config || route.ForAdmin && !MayAdminister(config)) return null;
        List<KeyValuePair<string, string>> headers = [.. config.Headers];
        if (shielded != null)
        {
            if (GetDataHeader(shielded, config.Secrets) is not { } header) return null;
            headers.AddRange(header);
        }
        var address = config.AddressOf(route.Path);
        if (route.PasswordField != "") form = [new(route.PasswordField, PasswordFor(route, config)), .. form];
        return form.Length == 0 ? Web.Get(address, headers) : Web.PostForm(address, form, headers);
    }

    static bool MayAdminister(Config config) => Application.Current.Host.ForDevelopers && config.AdminPassword != "";

    static string PasswordFor(Route route, Config config) => route.ForAdmin ? config.AdminPassword : config.Secrets.PasswordServer;
}
