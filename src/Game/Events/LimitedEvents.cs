using System.Collections.Immutable;

namespace Game;

/// <summary>
/// The live events that are built. Schedule, days, countdowns, the way to them and its dot walk over this list:
/// a new event is a row here, and a folder of its own.
/// </summary>
public sealed class LimitedEvents
{
    public ImmutableArray<LiveEvent> All = [];

    static ServerModuleEvent Module => ServerManager.Instance.ModuleEvent;
    static DataAccount Account => GameManager.Instance.dataAccount!;

    public static LimitedEvents Now => Application.State<LimitedEvents>();

    public IEnumerable<LiveEvent> Running => All.Where(static row => row.IsOn);

    /// <summary>Content is looked at once, before anything of it is shown.</summary>
    public void CheckContent() => Module.playable ??= [.. All.Where(IsSound).Select(static row => row.Kind)];

    static bool IsSound(LiveEvent row)
    {
        var fault = row.Fault();
        if (fault != "") Log.Error($"{row.Kind} can't run: {fault}");
        return fault == "";
    }

    /// <summary>One that fails leaves the others alone.</summary>
    public void Each(Action<LiveEvent, DataAccount> step) =>
        Steps.InOrder([.. Running.Select(row => (Action)(() => step(row, Account)))]);

    [Dot(TypeWindowInMainMenu.LimitedEvent)]
    static bool HasNews()
    {
        var today = GameManager.Instance.managerFeatureMain.dataDaiLyResetOnDay;
        return Now.Running.Any(row => !row.Seen(today) || row.HasGift(Account));
    }
}
