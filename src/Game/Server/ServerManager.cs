namespace Game;

/// <summary>The way to the game server. Without one the game answers itself, and no sooner than a server could.</summary>
public partial class ServerManager : SingletonMonoDontDestroy<ServerManager>
{
    /// <summary>Begins with https; "" when there is no server.</summary>
    public string address = "";

    public ServerModuleEvent ModuleEvent { get; } = new();

    protected override void OnCreated()
    {
        if (address == "") AnswerItself(Routes.Time, () => new() { ti = UtilityGame.ConvertTimeToString(Clock.Utc), rad = 1 });
    }

    static void AnswerItself<T>(Route<T> route, Func<T> answer) where T : Answer => Web.Answer(route.Path, _ =>
    {
        var record = answer();
        record.er = Answer.Good;
        return Reply.Of(Records.Write(record));
    });

    /// <summary>Tells the code, and the answer if there was one. All replies are read here.</summary>
    public void Ask<T>(Route<T> route, Action<int, T?> told) where T : Answer => Run(Exchange(route, told));

    IEnumerator<Wait> Exchange<T>(Route<T> route, Action<int, T?> told) where T : Answer
    {
        var request = Web.Get(address + route.Path);
        yield return Wait.For(request);
        if (request.Reply.Error == "" && Records.TryRead<T>(request.Reply.Text, out var answer)) told(answer.er, answer);
        else told(Answer.Disconnected, null);
    }
}
