namespace Game;

/// <summary>Where an event keeps the time of the run that its progress belongs to.</summary>
public delegate ref TimeEvent? RunOf(DataAccount account);

/// <summary>What the player has done in an event.</summary>
public delegate ref T RecordOf<T>(DataAccount account);

/// <summary>One kind of live event: all that the menu and the days need of it.</summary>
/// <param name="Renew">Clears the progress for a new run.</param>
public sealed record LiveEvent(LimitedEventType Kind, RunOf Run, Action<DataAccount> Renew)
{
    /// <summary>Its page was opened today.</summary>
    public SeenOf Seen { get; } = today => ref today.Of(Kind);

    /// <summary>The key of its name.</summary>
    public string Title { get; init; } = "";

    /// <summary>Where its page is.</summary>
    public TypeWindowInMainMenu Window { get; init; } = TypeWindowInMainMenu.LimitedEvent;

    /// <summary>It has a window of its own, and a button in the menu that leads there.</summary>
    public bool IsFeast => Window is not (TypeWindowInMainMenu.LimitedEvent or TypeWindowInMainMenu.LimitedShop);

    /// <summary>What is to be done for it, one after the other. One without has a page of its own.</summary>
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

    /// <summary>What the player can still earn there.</summary>
    public Func<IEnumerable<ItemGroup>> Prizes { get; init; } = static () => [];

    /// <summary>Something can be taken.</summary>
    public Func<DataAccount, bool> HasGift { get; init; } = static _ => false;

    /// <summary>Hands out what was reached and not taken: it has ended.</summary>
    public Func<IEnumerable<ItemGroup>> TakeRest { get; init; } = static () => [];

    /// <summary>A new day begins, whether it runs or not.</summary>
    public Action<DataAccount> StartDay { get; init; } = static _ => { };

    /// <summary>The player has come to the menu, and it runs.</summary>
    public Action<DataAccount> Entered { get; init; } = static _ => { };

    /// <summary>The player has paid this much, in his own currency.</summary>
    public Action<DataAccount, float> Spent { get; init; } = static (_, _) => { };

    /// <summary>The same, but only for what he bought: gifts that count as money don't come here.</summary>
    public Action<DataAccount, float>? Bought { get; init; }

    /// <summary>It is there, and the program has begun a new run.</summary>
    public Action<DataAccount>? Greet { get; init; }

    /// <summary>The player did something that quests count.</summary>
    public Action<QuestCredit>? Deed { get; init; }

    /// <summary>The player was given something.</summary>
    public Action<ResourceChange>? Earned { get; init; }

    /// <summary>A battle has begun, or so many were skipped.</summary>
    public Action<TypeMode, int>? Played { get; init; }

    /// <summary>A stage of the campaign was won or skipped, whether it runs or not.</summary>
    public Action<TypeLevelMap, int, int>? StageWon { get; init; }

    /// <summary>The player has paid with something that he had.</summary>
    public Action<ResourceChange>? Paid { get; init; }

    /// <summary>He has taken what a quest brings.</summary>
    public Action<DailyQuestType>? QuestPaid { get; init; }

    /// <summary>One more second of play, in whatever scene, and whether it runs or not.</summary>
    public Action<DataAccount>? Second { get; init; }

    /// <summary>It has ended while the player looked on.</summary>
    public Action<DataAccount>? Over { get; init; }

    /// <summary>For one that ends earlier for some players than for others.</summary>
    public Func<DateTime>? Ends { get; init; }

    /// <summary>For money. Also while it isn't here: somebody may have paid when it was.</summary>
    public Func<IEnumerable<Product?>> Sells { get; init; } = static () => [];

    /// <summary>As many things as its page has to show now.</summary>
    public Func<int> Rows { get; init; } = static () => 0;

    /// <summary>What is wrong with its content; "" when it can run.</summary>
    public Func<string> Fault { get; init; } = static () => "";

    public bool IsOn => ServerManager.Instance.ModuleEvent.IsEnable(Kind);

    /// <summary>What was paid before the program ended is handed over before the schedule is known: then the player's own run tells.</summary>
    public bool Counts =>
        IsOn || Run(GameManager.Instance.dataAccount!)?.isInTime(Today.Now) == true;

    /// <summary>Until it ends, by the clock that runs on: an event that ends while the player looks at it is over.</summary>
    public TimeSpan Left =>
        IsOn ? (Ends?.Invoke() ?? Run(GameManager.Instance.dataAccount!)?.EndTime ?? default) - Today.Now : default;

    /// <summary>Since that day. What the player does later counts no more.</summary>
    public bool HasEndedSince(DateTime day) =>
        Run(GameManager.Instance.dataAccount!) is { timeEnd: not "" } run
        && (Ends?.Invoke() ?? run.EndTime) is var end && day < end && end <= Today.Now;

    public bool IsHere => Left > TimeSpan.Zero;

    /// <summary>Something waits, or the player hasn't looked in today.</summary>
    public bool HasNews =>
        IsHere && (!Seen(GameManager.Instance.managerFeatureMain.dataDaiLyResetOnDay) || HasGift(GameManager.Instance.dataAccount!));

    /// <summary>One whose record begins anew with each run.</summary>
    public static LiveEvent Of<T>(LimitedEventType kind, RecordOf<T> record) where T : EventRecord, new() =>
        new(kind, account => ref record(account).timeEvent, account => record(account) = new());

    /// <summary>The same for one whose record has no field in the account.</summary>
    public static LiveEvent Of<T>(LimitedEventType kind) where T : EventRecord, new() =>
        new(kind, static account => ref account.Of<T>().timeEvent, static account => Records.TryFill(account.Of<T>(), Records.Write(new T())));

    /// <summary>Progress of an earlier run is cleared; that of this one stays.</summary>
    public void Enter(DataAccount account)
    {
        ref var known = ref Run(account);
        var current = ServerManager.Instance.ModuleEvent.GetTimeStartEvent(Kind, known);
        if (known is not { timeStart: not "" } || current!.CompareTo(known) > 0) Renew(account);
        // Renewing may have replaced the whole record.
        Run(account) = current;
        Entered(account);
    }
}
