namespace Game;

/// <summary>A guest who gives away turns, more to higher tiers, and something to whoever has turned often.</summary>
public abstract class WheelKeeper : EventSteps
{
    /// <summary>The step of his coins; those behind it have the numbers of their rows.</summary>
    const int Free = 1000;

    protected const string FreeId = "free";

    public abstract EventWheelData Gifts { get; }

    /// <summary>How often the player has turned.</summary>
    protected abstract int Rolls { get; }

    /// <summary>What one turn costs.</summary>
    protected abstract Item Coin { get; }

    /// <summary>What this player can take of it now, or has taken last.</summary>
    protected abstract IEnumerable<TypePremiumUser> FreeTiers { get; }
    protected abstract bool IsFreeTaken { get; }
    protected abstract void MarkFree();

    /// <summary>Under his coins, and beside them.</summary>
    protected virtual string FreeName => UtilityGame.Free;
    protected abstract string FreeTask { get; }
    protected abstract string TaskOf(int rolls);

    /// <summary>Leads to the place where he turns.</summary>
    protected abstract void GoTurn();

    protected static TypePremiumUser Tier => Hub.GetMaxPremiumUser();

    /// <summary>For its coins nothing more can be taken.</summary>
    public abstract bool IsTierTaken(TypePremiumUser tier);

    /// <summary>Its coins can be taken without those of the others.</summary>
    public virtual bool IsTierReady(TypePremiumUser tier) => false;

    protected override IEnumerable<IEnumerable<EventRow>> Content => [Gifts.listRollPrizeData];

    protected override bool IsTaken(int id) => id == Free ? IsFreeTaken : base.IsTaken(id);

    protected override string SourceId(int id) => id == Free ? FreeId : base.SourceId(id);

    protected override void Mark(int id)
    {
        if (id == Free) MarkFree();
        else base.Mark(id);
    }

    public override IEnumerable<EventStep> Now => Gifts.listRollPrizeData.Select(Prize).Prepend(FreeTurns);

    protected override bool IsEarned(EventStep step) => step.Id != Free && base.IsEarned(step);

    EventStep FreeTurns => new(Free, FreeName, CoinsOf(FreeTiers))
    {
        Task = FreeTask,
        Done = 1,
        IsTaken = IsFreeTaken,
        Way = GoTurn,
    };

    protected ItemGroup CoinsOf(params IEnumerable<TypePremiumUser> tiers) =>
        new() { allItem = [new(Coin.type, Coin.id, tiers.Sum(Gifts.FreeTurns))] };

    EventStep Prize(EventWheelRollPrize row) => new(row.id, $"{row.roll}", row.rewardItems)
    {
        Task = TaskOf(row.roll),
        Done = Rolls,
        Needed = row.roll,
        IsTaken = IsTaken(row),
        Way = GoTurn,
    };

    /// <summary>The next thing that turns bring; nothing when there is no more.</summary>
    public EventStep? Next => Now.FirstOrDefault(static step => step is { IsTaken: false, Id: not Free });
}

/// <summary>For each tier once, as soon as the player has reached it.</summary>
public abstract class WheelKeeperOfTiers : WheelKeeper
{
    protected abstract List<int> FreeTaken { get; }

    static IEnumerable<TypePremiumUser> Reached => Enum.GetValues<TypePremiumUser>().Where(static tier => tier <= Tier);

    IEnumerable<TypePremiumUser> Waiting => Reached.Where(tier => !IsTierTaken(tier));

    public override bool IsTierTaken(TypePremiumUser tier) => FreeTaken.Contains((int)tier);
    public override bool IsTierReady(TypePremiumUser tier) => Waiting.Contains(tier);

    /// <summary>Tells what the player has now, or nothing.</summary>
    public ItemGroup? Take(TypePremiumUser tier)
    {
        var coins = CoinsOf(tier);
        return IsTierReady(tier) && Gift.Take(coins, Source, FreeId, () => FreeTaken.Add((int)tier)) ? coins : null;
    }

    protected override IEnumerable<TypePremiumUser> FreeTiers => IsFreeTaken ? Reached : Waiting;
    protected override bool IsFreeTaken => !Waiting.Any();
    protected override void MarkFree() => FreeTaken.AddRange(Waiting.Select(static tier => (int)tier).ToList());
}
