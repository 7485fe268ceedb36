namespace Game;

/// <summary>A bundle that a market sells while it is there, to each player so many.</summary>
public abstract class MarketOffer(TableRow row) : MoneyOffer(row)
{
    protected readonly int maxBuy = row.Int("maxBuy");

    static LimitedEventData Data => DynamicDataLoader.Instance.EventData;

    /// <summary>Of all markets, also of those that aren't here: somebody may have paid when they were.</summary>
    public static IEnumerable<MarketOffer> All => [.. Data.listEventSalePack.SelectMany(static pack => pack), .. Data.listEventLimitedSale];

    protected abstract LimitedEventType Market { get; }

    /// <summary>As many as this player may still have.</summary>
    protected abstract int Left { get; }

    public override bool IsBought => Left <= 0;
    protected override bool IsOver => !LimitedEvents.Now.IsHere(Market);

    public override string Description => UtilityGame.LeftForYou(Left);
}
