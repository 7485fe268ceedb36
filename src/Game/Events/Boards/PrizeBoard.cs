namespace Game;

/// <summary>What a turn has brought. It is the player's already.</summary>
/// <param name="Extra">For so many turns.</param>
public sealed record BoardTurn(int Place, ItemGroup Prize, ItemGroup? Extra);

/// <summary>Prizes side by side. Each turn brings one of those that are left; a new board brings them all back.</summary>
public abstract class PrizeBoard(LimitedEventType kind)
{
    protected static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    protected static DataAccount Account => GameManager.Instance.dataAccount!;

    public abstract UserDataBoard Progress { get; }
    public abstract IReadOnlyList<BoardPrize> Prizes { get; }

    /// <summary>In the order in which they are paid.</summary>
    public abstract List<BoardPrice> Turns { get; }
    public abstract List<BoardPrice> NewBoards { get; }

    /// <summary>What the player has of it stands above the board.</summary>
    public virtual TypeResourcesValue Coin => TypeResourcesValue.CoinRed;

    /// <summary>For analytics: where coins went, and where prizes came from.</summary>
    protected abstract (string Source, string Id) TurnPaid { get; }
    protected abstract (string Source, string Id) BoardPaid { get; }
    protected abstract (string Source, string Id) Won(int place);

    protected T Pack<T>(List<T> packs) => packs[ServerManager.Instance.ModuleEvent.GetIdEvent(kind, packs.Count)];

    /// <summary>It can't be won on this board.</summary>
    protected virtual bool IsOut(int place) => Progress.idRollAlready.Contains(place);

    /// <summary>What the next turn may bring.</summary>
    public int[] Left => [.. Enumerable.Range(0, Prizes.Count)
        .Where(place => !IsOut(place) && Prizes[place].rate > 0 && Prizes[place].lockTurn <= Progress.numberRoll)];

    public virtual bool CanTurn => Progress.numberRoll < Turns.Count && Left.Length > 0;

    public int MostNewBoards => NewBoards.Sum(static step => step.count);
    public bool HasNewBoard => Progress.numberReset < MostNewBoards;
    public bool CanBeginAnew => HasNewBoard && Progress.idRollAlready.Count > 0;

    /// <summary>The last one stays there when all are paid.</summary>
    public BoardPrice NextTurn => Turns[Math.Min(Progress.numberRoll, Turns.Count - 1)];

    public BoardPrice NextBoard
    {
        get
        {
            var paid = Progress.numberReset;
            foreach (var step in NewBoards)
                if ((paid -= step.count) < 0) return step;
            return NewBoards[^1];
        }
    }

    /// <summary>Nothing for what coins pay.</summary>
    public virtual Product? ForMoney(BoardPrice next) => null;

    /// <summary>Price, prize and marks are saved together. Nothing when it can't be.</summary>
    public BoardTurn? Turn()
    {
        if (!CanTurn) return null;
        BoardTurn? turn = null;
        Purchase.Try(NextTurn.price, TurnPaid.Source, TurnPaid.Id, () => turn = Win());
        return turn;
    }

    /// <summary>False when it can't be, or can't be paid.</summary>
    public bool BeginAnew() => CanBeginAnew && Purchase.Try(NextBoard.price, BoardPaid.Source, BoardPaid.Id, Renew);

    /// <summary>For a turn that is paid. Who paid before an empty board has a full one again.</summary>
    protected BoardTurn Win()
    {
        if (Left.Length == 0) Clear();
        var place = Draw();
        var prize = AccessoriesHelper.Drawn(Gift.Of(Prizes[place].rewardItems.allItem));
        var (source, id) = Won(place);
        Progress.numberRoll++;
        Progress.idRollAlready.Add(place);
        Ledger.ReceiveItem(prize, source, id, isBuy: false);
        var extra = TakeExtra();
        if (HasNewBoard && Enumerable.Range(0, Prizes.Count).All(IsOut)) Renew();
        SaveCloudManager.Instance.AutoBackupData();
        return new(place, prize, extra);
    }

    /// <summary>The place that a turn would bring. Nothing changes by it.</summary>
    public int Draw()
    {
        var left = Left;
        return RandNumber.Draw(left, place => Prizes[place].rate);
    }

    /// <summary>What so many turns bring besides.</summary>
    protected virtual ItemGroup? TakeExtra() => null;

    protected void Renew()
    {
        Progress.numberReset++;
        Clear();
    }

    protected virtual void Clear()
    {
        Progress.numberRoll = 0;
        Progress.idRollAlready.Clear();
    }

    /// <summary>What is wrong with its content; "" when it can be played.</summary>
    protected static string FaultOf(int places, IEnumerable<IReadOnlyCollection<BoardPrize>> packs, IEnumerable<List<BoardPrice>> prices) =>
        packs.Select(EventSteps.FaultOf).FirstOrDefault(static fault => fault != "") is { } fault ? fault
        : packs.Any(prizes => prizes.Count != places) ? $"it has room for {places} prizes, no more and no less"
        : packs.Any(static prizes => prizes.Any(static prize => prize.rate < 0)) ? "a prize weighs less than nothing"
        : !packs.All(static prizes => prizes.Any(static prize => prize is { rate: > 0, lockTurn: 0 })) ? "the first turn has no prize"
        : prices.Any(static steps => steps.Count == 0) ? "a board has no price" : "";
}
