namespace Game;

/// <summary>A bundle that is sold while its market is there. Each player can buy only some.</summary>
public abstract class MarketOffer(TableRow row) : MoneyOffer(row)
{
    protected readonly int maxBuy = row.Int("maxBuy");

    protected abstract LimitedEventType Market { get; }

    /// <summary>How many this player can still buy.</summary>
    protected abstract int Left { get; }

    public override bool IsBought => Left <= 0;

    /// <summary>Rounded down, so that no more is promised than is saved.</summary>
    public override int SavePercent => (int)(100 - price * 100 / originPrice);

    protected override string SaysSaving => "percent_off";
    protected override string SaysFullPrice => Localize.Text("hot");

    protected override bool IsOver => !LimitedEvents.Now.IsHere(Market);

    /// <summary>Bundles with things that the player can't use yet aren't sold.</summary>
    public override void Buy()
    {
        if (Bag.CanUse(rewardData.allItem)) Pay();
    }

    protected virtual void Pay() => base.Buy();

    public static string FaultOf(IEnumerable<IReadOnlyCollection<MarketOffer>> packs) =>
        packs.Select(FaultIn).DefaultIfEmpty(FaultIn([])).FirstOrDefault(static fault => fault != "", "");

    static string FaultIn(IReadOnlyCollection<MarketOffer> offers) =>
        offers.Count == 0 ? "it sells nothing"
        : offers.DistinctBy(static offer => offer.id).Count() < offers.Count ? "two offers have the same id"
        : offers.Any(static offer => !offer.IsSound) ? "something is free, empty, or without a product"
        : "";

    public override string Description => Localize.Text("ev_limited_sale_left", Left);
}
