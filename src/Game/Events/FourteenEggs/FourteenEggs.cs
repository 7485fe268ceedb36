/*
 * Fits the common prize board to the eggs: it names the saved progress, the tables by pack, and
 * the sources for prizes and payments. Prices with a store id also become products. Egg and Nest
 * give each product its condition and what happens once it is bought: a turn is won or the board
 * renewed, and the page is brought up to date if it is open. All of this works on the single
 * instance in Board.
 */
namespace Game;

/// <summary>Mother Murk's eggs. Each turn cracks one.</summary>
public sealed class FourteenEggs : PrizeBoard
{
    public const int Eggs = 14;

    const LimitedEventType Kind = LimitedEventType.EventGrayGacha;
    const string Name = "gray_gacha_event_title", Paid = ItemSources.ShopGem + ItemSources.EventGrayGacha;

    public static readonly FourteenEggs Board = new();

    FourteenEggs() : base(Kind) { }

    /// <summary>
    /// The field goes in by reference, so that renewing the event can put a fresh record in its
    /// place instead of clearing the old one.
    /// </summary>
    [LiveEvent]
    public static LiveEvent Row => LiveEvent.Of(Kind, static account => ref account.dataEventGrayGacha) with
    {
        Title = Name,
        Sells = Products,
        Fault = static () => FaultOf(Eggs, Data.listEventGrayGacha, [.. Data.listEventGrayGachaRoll, .. Data.listEventGrayGachaReset]),
    };

    public override UserDataBoard Progress => Account.dataEventGrayGacha;
    public override List<EventGrayGachaData> Prizes => Pack(Data.listEventGrayGacha);
    public override List<BoardPrice> Turns => Pack(Data.listEventGrayGachaRoll);
    public override List<BoardPrice> NewBoards => Pack(Data.listEventGrayGachaReset);

    /// <summary>
    /// Payments carry the id of the price's row, but a prize carries its place on the board.
    /// </summary>
    protected override (string Source, string Id) TurnPaid => (Paid, $"{NextTurn.id}");
    protected override (string Source, string Id) BoardPaid => (Paid, $"{NextBoard.id}");
    protected override (string Source, string Id) Won(int place) => (ItemSources.EventGrayGacha, $"{place}");

    /// <summary>Packs of coins, and turns and new eggs where these cost money.</summary>
    static IEnumerable<Product?> Products() =>
    [
        .. Data.listeventGrayGachaShop.Select(static pack => pack.Product),
        .. Data.listEventGrayGachaRoll.SelectMany(static turns => turns).Select(Egg),
        .. Data.listEventGrayGachaReset.SelectMany(static nests => nests).Select(Nest),
    ];

    /// <summary>
    /// A price that isn't among the turns of the present pack is taken for a nest, so only prices
    /// from Turns or NewBoards belong here.
    /// </summary>
    public override Product? ForMoney(BoardPrice next) => Turns.Contains(next) ? Egg(next) : Nest(next);

    /// <summary>
    /// When the board gives no turn, nothing is shown. A purchase can also complete while the page
    /// is closed; then the prize is told without the eggs.
    /// </summary>
    static Product? Egg(BoardPrice next) => Sold(next, static () => Board.CanTurn, static () =>
    {
        if (Board.Win() is not { } turn) return;
        if (Page is { } page) page.Show(turn);
        else Gift.Tell(turn.Prize, Name);
    });

    static Product? Nest(BoardPrice next) => Sold(next, static () => Board.CanBeginAnew, static () =>
    {
        Board.Renew();
        Page?.ShowItem();
    });

    static ControlUITabLimitedEventGrayGacha? Page => Scenes.Find<ControlUITabLimitedEventGrayGacha>();

    /// <summary>
    /// A price without a store id gives no product, so callers have to expect null. The condition
    /// is asked each time anew, as the board may change after the product was made.
    /// </summary>
    static Product? Sold(BoardPrice next, Func<bool> isThere, Action bought) => next.StoreID == "" ? null : new(
        next.StoreID, static () => Localize.Text(Name), next.money_price, static () => new(), ItemSources.EventGrayGacha, $"{next.id}")
    {
        PaysLater = true,
        IsGone = () => !isThere(),
        Bought = _ => bought(),
    };
}
