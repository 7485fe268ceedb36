namespace Game;

/// <summary>One step of a live event: what to do, and its reward.</summary>
/// <param name="Name">A short name, such as the number on a lamp.</param>
public sealed record EventStep(int Id, string Name, ItemGroup Rewards)
{
    /// <summary>What is to be done.</summary>
    public string Task = "";

    public int Done, Needed = 1;

    /// <summary>`Done` and `Needed` as players read them: more than all doesn't count.</summary>
    public string Progress { get => field ?? $"{Math.Min(Done, Needed)}/{Needed}"; init; }

    public bool IsTaken, IsMissed;

    /// <summary>The step also needs a deed of the player, who hasn't done it.</summary>
    public bool LacksPlayer;

    /// <summary>The reward that stands for all of them where there is room for one. Without it, it is the last.</summary>
    public Item? Best;

    /// <summary>Which of its pictures the step has: visits differ in them.</summary>
    public int Art;

    /// <summary>The player chooses one of these instead of the surprise among the rewards.</summary>
    public ItemGroup Choice = new();

    /// <summary>Leads to where it is done.</summary>
    public Action? Way;

    public bool IsDone => !IsMissed && Done >= Needed;
    public bool IsReady => IsDone && !IsTaken && !LacksPlayer;
}

/// <summary>A live event that rewards steps. It needs no page of its own.</summary>
public abstract class EventSteps
{
    /// <summary>The event that these steps belong to.</summary>
    public LimitedEventType Guest { get; internal set; }

    /// <summary>The source of its rewards, for analytics. The first events have a name in <see cref="ItemSources"/>.</summary>
    protected virtual string Source => $"{Guest}";

    /// <summary>The ids of the steps whose reward was taken. Events that keep them in another way override the two methods below.</summary>
    protected virtual List<int> Taken => [];

    protected virtual bool IsTaken(int id) => Taken.Contains(id);
    protected virtual void Mark(int id) => Taken.Add(id);

    /// <summary>All rows of its tables, for checking. The ids of each list are its own.</summary>
    protected abstract IEnumerable<IEnumerable<EventRow>> Content { get; }

    /// <summary>The steps that are shown now, in their order.</summary>
    public abstract IEnumerable<EventStep> Now { get; }

    /// <summary>The steps whose rewards are handed out after the end.</summary>
    protected virtual IEnumerable<EventStep> Rest => Now;

    protected static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    protected static ServerModuleEvent Module => ServerManager.Instance.ModuleEvent;
    protected static DataAccount Account => Hub.dataAccount!;

    protected bool IsTaken(EventRow row) => IsTaken(row.id);

    public virtual bool HasGift => Now.Any(static step => step.IsReady);

    /// <summary>Runs when its page is opened.</summary>
    public virtual void Visit() { }

    /// <summary>Runs before that, but not after a reward: the steps stay in their places while the page is open.</summary>
    public virtual void Arrange() { }

    /// <summary>Takes the reward of a step, once. Returns what the player has got, or nothing.</summary>
    public virtual ItemGroup? Take(EventStep step, params IEnumerable<Item> rewards)
    {
        if (IsTaken(step.Id)) return null;
        var gift = AccessoriesHelper.Drawn(Gift.Of(rewards));
        return Gift.Take(gift, SourceOf(step.Id), SourceId(step.Id), () => Mark(step.Id)) ? gift : null;
    }

    /// <summary>Runs after the end of the event: takes all earned rewards. Where the player could choose, something is drawn.</summary>
    public IEnumerable<ItemGroup> TakeRest()
    {
        while (Rest.FirstOrDefault(IsEarned) is { } step && Take(step, ThingsOf(step)) is { } gift) yield return gift;
    }

    /// <summary>The reward is handed out after the end of the event, if the player hasn't taken it.</summary>
    protected virtual bool IsEarned(EventStep step) => step.IsReady;

    static IEnumerable<Item> ThingsOf(EventStep step) => step.Choice.allItem is { Count: > 0 } choice
        ? [.. step.Rewards.allItem.Where(static item => item.type != TypeResources.Random), Dice.Pick(choice)]
        : step.Rewards.allItem;

    protected virtual string SourceOf(int id) => Source;
    protected virtual string SourceId(int id) => $"{id}";

    /// <summary>What is wrong with the content; "" when the event can run.</summary>
    public virtual string Fault() => Content.Select(FaultOf).DefaultIfEmpty(FaultOf([])).FirstOrDefault(static fault => fault != "", "");

    /// <summary>The ids are the places of the rows, as saves of these events ask for.</summary>
    protected static bool IsNumbered(IEnumerable<EventRow> rows) => rows.Index().All(static row => row.Item.id == row.Index);

    internal static string FaultOf(IEnumerable<EventRow> rows)
    {
        var known = new HashSet<int>();
        foreach (var row in rows)
            if (!known.Add(row.id)) return $"two rows have the id {row.id}";
            else if (row.rewardItems.allItem is not { Count: > 0 and <= 6 } items || items.Exists(static item => item.value <= 0))
                return $"row {row.id} gives nothing, or more than is shown";
        return known.Count == 0 ? "it has no rows" : "";
    }
}
