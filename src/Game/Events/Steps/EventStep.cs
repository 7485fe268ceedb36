namespace Game;

/// <summary>One thing that a guest asks for, and what he gives for it.</summary>
/// <param name="Name">In a few letters.</param>
public sealed record EventStep(int Id, string Name, ItemGroup Rewards)
{
    /// <summary>What is to be done.</summary>
    public string Task = "";

    public int Done, Needed = 1;

    /// <summary>How players read these two.</summary>
    public string Progress { get => field ?? $"{Done}/{Needed}"; init; }

    public bool IsTaken, IsMissed;

    /// <summary>Time alone doesn't do it.</summary>
    public bool LacksPlayer;

    /// <summary>The player takes one of these in place of the surprise among the rewards.</summary>
    public ItemGroup Choice = new();

    /// <summary>Leads to where it is done.</summary>
    public Action? Way;

    public bool IsDone => !IsMissed && Done >= Needed;
    public bool IsReady => IsDone && !IsTaken && !LacksPlayer;
}

/// <summary>A guest who gives something for each step. He needs no page of his own.</summary>
public abstract class EventSteps
{
    /// <summary>Whose steps they are.</summary>
    public LimitedEventType Guest { get; internal set; }

    /// <summary>For analytics. The first guests have a name in <see cref="ItemSources"/>.</summary>
    protected virtual string Source => $"{Guest}";

    /// <summary>Ids of what was taken. Whoever keeps them in another way says so below.</summary>
    protected virtual List<int> Taken => [];

    protected virtual bool IsTaken(int id) => Taken.Contains(id);
    protected virtual void Mark(int id) => Taken.Add(id);

    /// <summary>All that he ever gives; each list has ids of its own.</summary>
    protected abstract IEnumerable<IEnumerable<EventRow>> Content { get; }

    /// <summary>Those that stand there now, in their order.</summary>
    public abstract IEnumerable<EventStep> Now { get; }

    protected static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    protected static ServerModuleEvent Module => ServerManager.Instance.ModuleEvent;
    protected static DataAccount Account => Hub.dataAccount!;

    protected bool IsTaken(EventRow row) => IsTaken(row.id);

    public virtual bool HasGift => Now.Any(static step => step.IsReady);

    /// <summary>The player looks at his page.</summary>
    public virtual void Visit() { }

    /// <summary>Once, however often it is pressed. Tells what the player has now, or nothing.</summary>
    public virtual ItemGroup? Take(EventStep step, params IEnumerable<Item> rewards)
    {
        if (IsTaken(step.Id)) return null;
        var gift = AccessoriesHelper.Drawn(Gift.Of(rewards));
        return Gift.Take(gift, Source, SourceId(step.Id), () => Mark(step.Id)) ? gift : null;
    }

    /// <summary>He leaves, and nobody asks any more which thing the player wants.</summary>
    public IEnumerable<ItemGroup> TakeRest()
    {
        while (Now.FirstOrDefault(IsEarned) is { } step && Take(step, ThingsOf(step)) is { } gift) yield return gift;
    }

    /// <summary>Not what is there for who comes and takes it.</summary>
    protected virtual bool IsEarned(EventStep step) => step.IsReady;

    static IEnumerable<Item> ThingsOf(EventStep step) => step.Choice.allItem is { Count: > 0 } choice
        ? [.. step.Rewards.allItem.Where(static item => item.type != TypeResources.Random), Dice.Pick(choice)]
        : step.Rewards.allItem;

    protected virtual string SourceId(int id) => $"{id}";

    /// <summary>What is wrong with his content; "" when he can come.</summary>
    public virtual string Fault() => Content.Select(FaultOf).DefaultIfEmpty(FaultOf([])).FirstOrDefault(static fault => fault != "", "");

    /// <summary>Players' records keep such rows by their place.</summary>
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
