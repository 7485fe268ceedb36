using System.Collections.Immutable;

namespace Game;

/// <summary>All live events. Schedule, days, countdowns, buttons and dots walk over this list.</summary>
public sealed class LimitedEvents
{
    /// <summary>In the order of their kinds.</summary>
    public ImmutableArray<LiveEvent> All =
        [.. Built.Select(static row => row()).OrderBy(static row => row.Kind)];

    static Func<LiveEvent>[] Built => Shared.Get(typeof(LimitedEvents), static () =>
        Marked.With<LiveEventAttribute>(typeof(LimitedEvents).Assembly).Select(static row => row.CreateDelegate<Func<LiveEvent>>()).ToArray());

    QuestManager? heard;
    bool hasEntered;

    static ServerModuleEvent Module => ServerManager.Instance.ModuleEvent;
    static DataAccount Account => Hub.dataAccount!;

    public static LimitedEvents Now => Application.State<LimitedEvents>();

    public IEnumerable<LiveEvent> Running => All.Where(static row => row.IsOn);

    /// <summary>The events that run now and have their page in this window.</summary>
    public IEnumerable<LiveEvent> HereIn(TypeWindowInMainMenu window) => All.Where(row => row.Window == window && Works(row) && row.IsHere);

    /// <summary>An event whose content throws is switched off, and the others go on.</summary>
    static bool Works(LiveEvent row)
    {
        try
        {
            _ = row.HasNews;
            return true;
        }
        catch (Exception error)
        {
            Log.Exception(error);
            Module.playable?.Remove(row.Kind);
            return false;
        }
    }

    public bool IsHere(LimitedEventType kind) => All.Any(row => row.Kind == kind && row.IsHere);

    /// <summary>That of another server has arrived, or there is no other server.</summary>
    static bool HasContent => Config.Instance is not { IsLocal: false } || DynamicDataLoader.Instance.IsReady;

    /// <summary>Another server's market may have sold other goods under this name than the game's own.</summary>
    public bool AwaitsGoodsOf(string product) => !HasContent && All.Any(row => row.Sells().Any(sold => sold?.Id == product));

    /// <summary>Looks once at the content of all events, before any of it is shown. Content from another server has to arrive first.</summary>
    public void CheckContent()
    {
        if (Module.playable != null || !HasContent) return;
        DynamicDataLoader.Instance.KeepEvents();
        Module.playable = [.. All.Where(IsSound).Select(static row => row.Kind)];
        // Events from outside may sell products that the store doesn't know yet.
        if (Config.Instance is { IsLocal: false }) IAPManager.Instance.Init();
    }

    static bool IsSound(LiveEvent row)
    {
        var fault = FaultOf(row);
        if (fault != "") Log.Error($"{row.Kind} can't run: {fault}");
        return fault == "";
    }

    static string FaultOf(LiveEvent row)
    {
        try
        {
            return row.Fault();
        }
        catch (Exception error)
        {
            return error.Message;
        }
    }

    /// <summary>The page of an event, where the content has one.</summary>
    public static SceneObject? PageOf(LimitedEventType kind) => Assets.Get<SceneObject>($"UI/LimitedEvent/{kind}");

    /// <summary>The page has room for all that the event brings.</summary>
    public static bool HasRoom(LiveEvent row) =>
        row.Rows() <= (PageOf(row.Kind)?.Get<IControlLimitedEvent>()?.Places ?? int.MaxValue);

    /// <summary>Only content from outside is looked at: the game's own always fits, and building the pages takes time.</summary>
    void RefuseTooMany()
    {
        if (Config.Instance is not { IsLocal: false }) return;
        foreach (var row in Running.Where(static row => !HasRoom(row)).ToArray())
        {
            Log.Error($"{row.Kind} can't run: it brings more than its page has room for");
            Module.playable!.Remove(row.Kind);
        }
    }

    /// <summary>All events that can run: a day begins before the server has told the schedule.</summary>
    IEnumerable<LiveEvent> Playable
    {
        get
        {
            CheckContent();
            return All.Where(static row => Module.playable?.Contains(row.Kind) != false);
        }
    }

    /// <summary>Hands over what was ready when events ended, and keeps their progress as it is now.</summary>
    /// <param name="last">The day of the player's last visit.</param>
    public void EndDay(DateTime last)
    {
        var visits = Account.Of<OtherVisits>();
        if (!HasContent)
        {
            // Prizes are those of the server's own tables.
            if (visits.waitsSince.IsNever) visits.waitsSince = new(last);
            return;
        }
        visits.waitsSince = TimeInGame.Never;
        Each(Playable.Where(row => row.HasEndedSince(last)), static (row, _) => HandOver(row));
        Each(All.Where(static row => row.Run(Account)?.isInTime(Today.Now) == false), (row, account) => visits.Keep(row, account));
    }

    public static void HandOver(LiveEvent row)
    {
        foreach (var gift in row.TakeRest()) Leftovers.Add(gift);
    }

    public void StartDay()
    {
        if (HasContent) Each(Playable, static (row, account) => row.StartDay(account));
    }

    public void Enter()
    {
        const int clock = 4;
        if (Account.Of<OtherVisits>().waitsSince is { IsNever: false } last)
        {
            EndDay(last.DateTime);
            StartDay();
        }
        Each(Running, static (row, account) => row.Enter(account));
        RefuseTooMany();
        if (!hasEntered)
        {
            hasEntered = true;
            Each(Running, static (row, account) => row.AtStart?.Invoke(account));
            Ledger.Earned.Add(Earn);
            Ledger.Counted.Add(Pay);
        }
        HearQuests();
        GameCounter.Instance.countTimeInGame.RegisterListener(clock, new(1, CountSecond));
    }

    /// <summary>Runs before a day ends, too: what it pays comes before the schedule is known.</summary>
    public void HearQuests()
    {
        if (heard == Hub.questManager) return;
        heard = Hub.questManager!;
        heard.Credited.Add(Count);
        heard.Claimed.Add(PayQuest);
    }

    void Count(QuestCredit deed) => Each(Running.Where(static row => row.Deed != null), (row, _) => row.Deed!(deed));

    void Earn(ResourceChange change) => Each(Running.Where(static row => row.Earned != null), (row, _) => row.Earned!(change));

    public void Play(TypeMode mode, int times) =>
        Each(Running.Where(static row => row.Played != null), (row, _) => row.Played!(mode, times));

    public void WinStage(TypeLevelMap difficulty, int map, int stage) =>
        Each(All.Where(static row => row.StageWon != null), (row, _) => row.StageWon!(difficulty, map, stage));

    void Pay(ResourceChange price) => Each(Running.Where(static row => row.Paid != null), (row, _) => row.Paid!(price));

    void PayQuest(DailyQuestType list) =>
        Each(All.Where(static row => row.QuestPaid != null && row.Counts), (row, _) => row.QuestPaid!(list));

    void CountSecond()
    {
        if (!Ledger.IsInitedDataPlayer) return;
        foreach (var row in All) row.EachSecond?.Invoke(Account);
    }

    public void Spend(float amount) => Each(All.Where(static row => row.Counts), (row, account) => row.Spent(account, amount));

    public void Buy(float amount) => Each(All.Where(static row => row.Counts), (row, account) => row.Bought?.Invoke(account, amount));

    /// <summary>Runs the step for each event. One that fails doesn't stop the others.</summary>
    static void Each(IEnumerable<LiveEvent> rows, Action<LiveEvent, DataAccount> step) =>
        Steps.InOrder([.. rows.Select(row => (Action)(() => step(row, Account)))]);

    [Dot(TypeWindowInMainMenu.LimitedEvent)]
    static bool HasNews() => Now.HereIn(TypeWindowInMainMenu.LimitedEvent).Any(static row => row.HasNews);
}
