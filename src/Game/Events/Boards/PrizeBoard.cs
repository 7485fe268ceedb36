namespace Game;

/// <summary>What a turn has brought. It was handed out already.</summary>
/// <param name="Extra">A further prize for a certain number of turns.</param>
public sealed record BoardTurn(int Place, ItemGroup Prize, ItemGroup? Extra);

/// <summary>A board of prizes. Each turn wins one of those that are left; a new board has them all again.</summary>
public abstract class PrizeBoard(LimitedEventType kind)
{
    protected static LimitedEventData Data => DynamicDataLoader.Instance.EventData;
    protected static DataAccount Account => Hub.dataAccount!;

    public abstract UserDataBoard Progress { get; }
    public abstract IReadOnlyList<BoardPrize> Prizes { get; }

    /// <summary>The prices of the turns, in order. There are as many turns as prices.</summary>
    public abstract List<BoardPrice> Turns { get; }
    public abstract List<BoardPrice> NewBoards { get; }

    /// <summary>The currency that is shown above the board.</summary>
    public virtual TypeResourcesValue Coin => TypeResourcesValue.CoinRed;

    /// <summary>Where coins went and where prizes came from, for analytics.</summary>
    protected abstract (string Source, string Id) TurnPaid { get; }
    protected abstract (string Source, string Id) BoardPaid { get; }
    protected abstract (string Source, string Id) Won(int place);

    protected T Pack<T>(List<T> packs) => packs[ServerManager.Instance.ModuleEvent.GetIdEvent(kind, packs.Count)];

    /// <summary>The prize can't be won on this board any more.</summary>
    protected virtual bool IsOut(int place) => Progress.idRollAlready.Contains(place);

    /// <summary>The places of all prizes that the next turn may win.</summary>
    public int[] Left => [.. Enumerable.Range(0, Prizes.Count)
        .Where(place => !IsOut(place) && Prizes[place].rate > 0 && Prizes[place].lockTurn <= Progress.numberRoll)];

    public virtual bool CanTurn => Progress.numberRoll < Turns.Count && Left.Length > 0;

    public int MostNewBoards => NewBoards.Sum(static step => step.count);
    public bool CheckResetByDefault => Progress.numberReset < MostNewBoards;
    public bool CanBeginAnew => CheckResetByDefault && Progress.idRollAlready.Count > 0;

    /// <summary>The price of the next turn. After the last turn it stays that of the last one.</summary>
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

    /// <summary>The product when it is sold for money, else nothing.</summary>
    public virtual Product? ForMoney(BoardPrice next) => null;

    /// <summary>Pays, draws a prize and hands it out, all in one save. Nothing when no turn is left, or the player can't pay.</summary>
    public BoardTurn? Turn()
    {
        if (!CanTurn) return null;
        BoardTurn? turn = null;
        if (Purchase.Try(NextTurn.price, TurnPaid.Source, TurnPaid.Id, () => (turn = Win()) != null)) SaveCloudManager.Instance.AutoBackupData();
        return turn;
    }

    /// <summary>False when there is no new board, or the player can't pay.</summary>
    public bool BeginAnew() => CanBeginAnew && Purchase.Try(NextBoard.price, BoardPaid.Source, BoardPaid.Id, Renew);

    /// <summary>Draws for a turn that is paid. If the board is empty when the payment arrives, it is filled again. Nothing when the prize is refused.</summary>
    protected BoardTurn? Win()
    {
        if (Left.Length == 0) Clear();
        var place = Draw();
        var prize = AccessoriesHelper.Drawn(Gift.Of(Prizes[place].rewardItems.allItem));
        var (source, id) = Won(place);
        if (!Ledger.ReceiveItem(prize, source, id, isBuy: false)) return null;
        Progress.numberRoll++;
        Progress.idRollAlready.Add(place);
        var extra = TakeExtra();
        if (CheckResetByDefault && Enumerable.Range(0, Prizes.Count).All(IsOut)) Renew();
        return new(place, prize, extra);
    }

    /// <summary>Draws a place. It changes nothing.</summary>
    public int Draw()
    {
        var left = Left;
        return RandNumber.Draw(left, place => Prizes[place].rate);
    }

    /// <summary>Hands out the further prize that goes with this number of turns.</summary>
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
        : prices.Any(static steps => steps.Count == 0 || steps.Exists(static step => !step.IsSound)) ? "a board has no price" : "";
}
