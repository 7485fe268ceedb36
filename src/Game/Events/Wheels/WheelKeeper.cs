namespace Game;

/// <summary>An event for a wheel. It gives away coins, more to higher tiers of members, and rewards for many turns.</summary>
public abstract class WheelKeeper : EventSteps
{
    /// <summary>The id of the step with the free coins. All other ids are those of their rows.</summary>
    const int Free = 1000;

    protected const string FreeId = "free";

    public abstract EventWheelData Gifts { get; }

    /// <summary>How often the player has turned.</summary>
    protected abstract int Rolls { get; }

    /// <summary>What one turn costs.</summary>
    protected abstract Item Coin { get; }

    /// <summary>The tiers whose coins this player can take now, or has taken last.</summary>
    protected abstract IEnumerable<TypePremiumUser> FreeTiers { get; }
    protected abstract bool IsFreeTaken { get; }
    protected abstract void MarkFree();

    /// <summary>The name of the step with the free coins.</summary>
    protected virtual string FreeName => UtilityGame.Free;
    protected abstract string FreeTask { get; }
    protected abstract string TaskOf(int rolls);

    /// <summary>Leads to the wheel.</summary>
    protected abstract void GoTurn();

    protected static TypePremiumUser Tier => Hub.GetMaxPremiumUser();

    /// <summary>The coins of this tier were taken.</summary>
    public abstract bool ClaimedFreeTurn(TypePremiumUser tier);

    /// <summary>The coins of this tier can be taken by themselves.</summary>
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

    /// <summary>The next reward for turns. Nothing when all were taken.</summary>
    public EventStep? Next => Now.FirstOrDefault(static step => step is { IsTaken: false, Id: not Free });
}

/// <summary>An event that gives its coins once for each tier that the player has reached.</summary>
public abstract class WheelKeeperOfTiers : WheelKeeper
{
    protected abstract List<int> FreeTaken { get; }

    static IEnumerable<TypePremiumUser> Reached => Enum.GetValues<TypePremiumUser>().Where(static tier => tier <= Tier);

    IEnumerable<TypePremiumUser> Waiting => Reached.Where(tier => !ClaimedFreeTurn(tier));

    public override bool ClaimedFreeTurn(TypePremiumUser tier) => FreeTaken.Contains((int)tier);
    public override bool IsTierReady(TypePremiumUser tier) => Waiting.Contains(tier);

    /// <summary>Takes the coins of a tier. Returns what the player has got, or nothing.</summary>
    public ItemGroup? Take(TypePremiumUser tier)
    {
        var coins = CoinsOf(tier);
        return IsTierReady(tier) && Gift.Take(coins, Source, FreeId, () => FreeTaken.Add((int)tier)) ? coins : null;
    }

    protected override IEnumerable<TypePremiumUser> FreeTiers => IsFreeTaken ? Reached : Waiting;
    protected override bool IsFreeTaken => !Waiting.Any();
    protected override void MarkFree() => FreeTaken.AddRange(Waiting.Select(static tier => (int)tier).ToList());
}
