namespace Game;

/// <summary>The field of the save that holds the player's progress.</summary>
public delegate ref T RecordOf<T>(DataAccount account);

/// <summary>One kind of live event: all that menu and days need to know of it.</summary>
/// <param name="Record">The player's progress.</param>
/// <param name="Renew">Clears the progress when the event comes anew.</param>
public sealed record LiveEvent(LimitedEventType Kind, Func<DataAccount, EventRecord> Record, Action<DataAccount> Renew)
{
    /// <summary>The visit to which the progress belongs.</summary>
    public ref TimeEvent? Run(DataAccount account) => ref Record(account).timeEvent;

    /// <summary>All visits share one record, and `Renew` only closes what belongs to one of them.</summary>
    public bool IsLasting { get; init; }

    /// <summary>The currency that `Renew` takes away.</summary>
    public Func<Item?> Money { get; init; } = static () => null;

    /// <summary>The mark that its page was opened today.</summary>
    public SeenOf Seen { get; } = today => ref today.Of(Kind);

    /// <summary>The text key of its name.</summary>
    public string Title { get; init; } = "";

    /// <summary>The window that holds its page.</summary>
    public TypeWindowInMainMenu Window { get; init; } = TypeWindowInMainMenu.LimitedEvent;

    /// <summary>It has a window of its own, and its own button in the menu.</summary>
    public bool IsFeast => Window is not (TypeWindowInMainMenu.LimitedEvent or TypeWindowInMainMenu.LimitedShop);

    /// <summary>The steps that the player does one after the other. Events without them have a page of their own.</summary>
    public EventSteps? Steps { get; private init; }

    public LiveEvent Gives(EventSteps steps)
    {
        steps.Guest = Kind;
        return this with
        {
            Steps = steps, HasGift = _ => steps.HasGift, TakeRest = steps.TakeRest,
            Rows = () => steps.Now.Count(), Fault = steps.Fault,
            Prizes = () => steps.Now.Where(static step => step is { IsTaken: false, IsMissed: false }).Select(static step => step.Rewards),
        };
    }

    /// <summary>What the player can still win there.</summary>
    public Func<IEnumerable<ItemGroup>> Prizes { get; init; } = static () => [];

    /// <summary>Something can be taken.</summary>
    public Func<DataAccount, bool> HasGift { get; init; } = static _ => false;

    /// <summary>Runs after the end: hands out what was reached and not taken.</summary>
    public Func<IEnumerable<ItemGroup>> TakeRest { get; init; } = static () => [];

    /// <summary>Runs at the start of each day, even when the event isn't there.</summary>
    public Action<DataAccount> StartDay { get; init; } = static _ => { };

    /// <summary>Runs when the player comes to the menu while the event is there.</summary>
    public Action<DataAccount> Entered { get; init; } = static _ => { };

    /// <summary>The player has spent this much, in his own currency. Gift codes may count as spending.</summary>
    public Action<DataAccount, float> Spent { get; init; } = static (_, _) => { };

    /// <summary>The player has bought something for this much. Gift codes don't count here.</summary>
    public Action<DataAccount, float>? Bought { get; init; }

    /// <summary>Runs once after the start of the program, if the event is there.</summary>
    public Action<DataAccount>? AtStart { get; init; }

    /// <summary>The player has done something that quests count.</summary>
    public Action<QuestCredit>? Deed { get; init; }

    /// <summary>The player was given something.</summary>
    public Action<ResourceChange>? Earned { get; init; }

    /// <summary>Battles have begun in this mode, or were skipped: so many.</summary>
    public Action<TypeMode, int>? Played { get; init; }

    /// <summary>A stage of the campaign was won or skipped. Runs even when the event isn't there.</summary>
    public Action<TypeLevelMap, int, int>? StageWon { get; init; }

    /// <summary>The player has paid with something.</summary>
    public Action<ResourceChange>? Paid { get; init; }

    /// <summary>The player has claimed a quest.</summary>
    public Action<DailyQuestType>? QuestPaid { get; init; }

    /// <summary>One more second of play has passed. Runs everywhere, even when the event isn't there.</summary>
    public Action<DataAccount>? EachSecond { get; init; }

    /// <summary>Runs when the event ends while the player is in the menu.</summary>
    public Action<DataAccount>? Over { get; init; }

    /// <summary>The end, where it isn't the same for all players.</summary>
    public Func<DateTime>? Ends { get; init; }

    /// <summary>Its products for money, also while it isn't there: somebody may have paid before.</summary>
    public Func<IEnumerable<Product?>> Sells { get; init; } = static () => [];

    /// <summary>How many things its page has to show at most.</summary>
    public Func<int> Rows { get; init; } = static () => 0;

    /// <summary>What is wrong with its content; "" when it can run.</summary>
    public Func<string> Fault { get; init; } = static () => "";

    public bool IsOn => ServerManager.Instance.ModuleEvent.IsEnable(Kind);

    /// <summary>Money and quests count for it. Those of the last run arrive before the schedule is known: then the saved visit decides.</summary>
    public bool Counts =>
        IsOn || Run(Hub.dataAccount!)?.isInTime(Today.Now) == true;

    /// <summary>The time until its end. Nothing when it isn't there.</summary>
    public TimeSpan Left =>
        IsOn ? (Ends?.Invoke() ?? Run(Hub.dataAccount!)?.EndTime ?? default) - Today.Now : default;

    /// <summary>It has ended since that day.</summary>
    public bool HasEndedSince(DateTime day)
    {
        if (Run(Hub.dataAccount!) is not { timeEnd: not "" } run) return false;
        var end = Ends?.Invoke() ?? run.EndTime;
        return day < end && end <= Today.Now;
    }

    public bool IsHere => Left > TimeSpan.Zero;

    /// <summary>Something can be taken, or its page wasn't opened today.</summary>
    public bool HasNews =>
        IsHere && (!Seen(Hub.managerFeatureMain.dataDaiLyResetOnDay) || HasGift(Hub.dataAccount!));

    /// <summary>An event whose progress is a field of the account.</summary>
    public static LiveEvent Of<T>(LimitedEventType kind, RecordOf<T> record) where T : EventRecord, new() =>
        new(kind, account => record(account), account => record(account) = new());

    /// <summary>An event whose progress has no field of its own in the account.</summary>
    public static LiveEvent Of<T>(LimitedEventType kind) where T : EventRecord, new() =>
        new(kind, static account => account.Of<T>(), static account => account.Renew<T>());

    /// <summary>Goes on with the progress of this visit, or begins it.</summary>
    public void Enter(DataAccount account)
    {
        var visit = ServerManager.Instance.ModuleEvent.GetTimeStartEvent(Kind, Run(account))!;
        account.Of<OtherVisits>().Change(this, account, visit);
        Run(account) = visit;
        Entered(account);
    }
}
