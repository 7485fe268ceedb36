/*
 * Runs a prize board on which the player first strikes out two places and then draws the rest.
 * Strike collects the places in the player's record and Settle locks them, and only then does
 * CanTurn allow a turn. PrizeBoard supplies the general course of turns and new lists, while the
 * overrides here supply tables, ledger ids, struck places and further prizes. TakeExtra hands
 * those out by the number of turns taken, and Clear makes them available again.
 */
namespace Game;

/// <summary>The Quarrel's board: the player strikes out two of eight things, and the other six are his, turn by turn.</summary>
public sealed class NotThoseTwo : PrizeBoard
{
    /// <summary>How many things are on the list, how many of them are struck out, and how many further prizes there are.</summary>
    public const int Things = 8, Struck = 2, Besides = 3;

    const LimitedEventType Kind = LimitedEventType.EventSpecial;

    public static readonly NotThoseTwo Board = new();

    NotThoseTwo() : base(Kind) { }

    /// <summary>
    /// The checks run in order and the first fault found is told. An empty table of turns passes,
    /// because TurnsOf then goes by the prize ids. Turns must lie from 1 to 6, as 8 things less 2
    /// struck leave 6 draws.
    /// </summary>
    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(Kind, static account => ref account.dataEventSpecial) with
    {
        Title = "special_event_title",
        Fault = static () =>
            FaultOf(Things, Data.listEventSpecial, [.. Data.listEventSpecialRoll, .. Data.listEventSpecialReset]) is var fault and not "" ? fault
            : Data.listEventSpecialAccumulate.Exists(static extras => extras.Count != Besides) ? $"it needs {Besides} prizes for many turns"
            : Data.listEventSpecialAccumulateNumber.Exists(static turns => turns.Count != 0 && turns.DistinctBy(static turn => turn.id).Count() != Besides)
                ? $"it needs {Besides} turns for as many prizes"
            : Data.listEventSpecialAccumulate.Index().SelectMany(static pack => TurnsOf(pack.Item, pack.Index)).Any(static turn => turn is < 1 or > Things - Struck)
                ? "a prize comes after more turns than there are"
            : Data.listEventSpecialAccumulate.Select(EventSteps.FaultOf).FirstOrDefault(static fault => fault != "", ""),
    };

    public static UserDataEventSpecial Record => Account.dataEventSpecial;

    public override UserDataBoard Progress => Record;
    public override List<BoardPrize> Prizes => Pack(Data.listEventSpecial);
    public override List<BoardPrice> Turns => Pack(Data.listEventSpecialRoll);
    public override List<BoardPrice> NewBoards => Pack(Data.listEventSpecialReset);
    /// <summary>
    /// The first price of a new list decides for the whole board, and whatever isn't CoinRed counts
    /// as CoinVip.
    /// </summary>
    public override TypeResourcesValue Coin =>
        NewBoards[0].price.id == (int)TypeResourcesValue.CoinRed ? TypeResourcesValue.CoinRed : TypeResourcesValue.CoinVip;

    public List<EventSpecialAccumulateData> Extras => Pack(Data.listEventSpecialAccumulate);

    /// <summary>The turns that bring them, in the same order.</summary>
    public int[] ExtraTurns => TurnsOf(Extras, Data.listEventSpecialAccumulate.IndexOf(Extras));

    /// <summary>
    /// Ids 1, 3 and 5 without a table give turns 2, 4 and 6. A table is sorted, so 6, 2, 4 gives
    /// the same, and the lowest turn belongs to the first prize.
    /// </summary>
    static int[] TurnsOf(List<EventSpecialAccumulateData> extras, int pack) =>
        LimitedEventData.Pack(Data.listEventSpecialAccumulateNumber, pack) is { Count: > 0 } turns
            ? [.. turns.Select(static turn => turn.id).Order()]
            : [.. extras.Select(static extra => extra.id + 1)];

    /// <summary>
    /// The number is a sum: turn id 3 with numberReset 1 gives 3 + 8 = 11, which keeps turns of
    /// different lists apart.
    /// </summary>
    protected override (string Source, string Id) TurnPaid =>
        (ItemSources.EventSpecial, $"{NextTurn.id + Things * Record.numberReset}");
    protected override (string Source, string Id) BoardPaid => (ItemSources.EventSpecial, "Refresh");
    /// <summary>
    /// Here the two numbers are joined as text, not added: place 3 with numberReset 1 gives "83".
    /// </summary>
    protected override (string Source, string Id) Won(int place) =>
        (ItemSources.EventSpecial, $"{Things * Record.numberReset}{place}");

    public override bool CanTurn => Record.isRemoved && base.CanTurn;

    /// <summary>
    /// Struck places count as out from the stroke on, even before Settle.
    /// </summary>
    protected override bool IsOut(int place) => base.IsOut(place) || Record.idBlock.Contains(place);

    /// <summary>Strikes a thing out, or takes the stroke back. False when two are struck out already.</summary>
    public static bool Strike(int place)
    {
        // Once settled the strokes are frozen, and true only means that nothing was refused.
        if (Record.isRemoved) return true;
        // Remove succeeds if the place was struck already, so a second press takes the stroke back
        // even when two are set. Only a new place meets the limit.
        if (!Record.idBlock.Remove(place))
        {
            if (Record.idBlock.Count >= Struck) return false;
            Record.idBlock.Add(place);
        }
        return true;
    }

    /// <summary>Keeps the two strokes for all lists of this visit. False while there are fewer.</summary>
    public static bool Settle()
    {
        // Nothing is locked or reported until both strokes are there.
        if (Record.idBlock.Count < Struck) return false;
        Record.isRemoved = true;
        foreach (var place in Record.idBlock) BaseTracking.Instance.firebase.ButtonClick("Special_Event", "Remove_Item", place);
        return true;
    }

    protected override ItemGroup? TakeExtra()
    {
        ItemGroup? gift = null;
        // Prizes and turns are paired by position, so both lists must keep the same order.
        foreach (var (extra, turn) in Extras.Zip(ExtraTurns))
        {
            // A prize whose turn has passed unclaimed is still given, and idClaim keeps it from
            // coming twice on one list.
            if (turn > Record.numberRoll || Record.idClaim.Contains(extra.id)) continue;
            // The gift is drawn once, so the one received is also the one returned for showing.
            // The result stays null when no prize is due.
            gift = AccessoriesHelper.Drawn(Gift.Of(extra.rewardItems.allItem));
            Record.idClaim.Add(extra.id);
            Ledger.ReceiveItem(gift, ItemSources.EventSpecialAccumulate, $"{extra.id}", isBuy: false);
        }
        return gift;
    }

    /// <summary>
    /// Claims are emptied so that the further prizes can be won again on the next list. The strokes
    /// and isRemoved are left alone here, as they hold for later lists too.
    /// </summary>
    protected override void Clear()
    {
        base.Clear();
        Record.idClaim.Clear();
    }
}
