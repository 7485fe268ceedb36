namespace Game;

/// <summary>Something that is sold for money.</summary>
/// <param name="Id">What the store calls it. It alone decides what a buyer gets.</param>
/// <param name="Name">In the language that the player reads by then.</param>
/// <param name="Goods">What he gets now.</param>
/// <param name="Source">Tells analytics what kind of offer it was; `SourceId` tells which.</param>
public sealed record Product(string Id, Func<string> Name, float Dollars, Func<ItemGroup> Goods, string Source, string SourceId)
{
    /// <summary>What its button says: the store's price, in the player's currency.</summary>
    public string PriceText => IAPManager.Instance.GetPriceStringById(Id) is { Length: > 0 } price ? price : IAPManager.InDollars(Dollars);

    /// <summary>The number in it. 0 for what the store doesn't know.</summary>
    public decimal Price => IAPManager.Instance.GetPriceById(Id);

    /// <summary>What it costs without a sale, written like its price.</summary>
    public string PriceTextFor(float dollars) => IAPManager.Instance.ChangeNumberInPriceLocal(Id, dollars / Dollars, dollars);

    public void Buy() => IAPManager.Instance.BuyIAP(this);

    /// <summary>Marks the offer as bought, and tells its window what came. Saved together with the goods.</summary>
    public Action<ItemGroup>? Bought { get; init; }

    /// <summary>It brings its goods day by day, or level by level.</summary>
    public bool PaysLater { get; init; }

    /// <summary>For what is bought once and for good.</summary>
    public Func<bool>? IsOwned { get; init; }

    /// <summary>Hears true before the goods come, and false after it.</summary>
    public Action<bool>? Granting { get; init; }

    /// <summary>For offers that end. What was paid before is handed over all the same.</summary>
    public Func<bool>? IsGone { get; init; }

    /// <summary>For offers that always hold the same.</summary>
    public static Func<ItemGroup> Always(Item item) => () => new() { allItem = [new(item)] };
}
