namespace Game;

/// <summary>Something that is sold for money.</summary>
/// <param name="Id">The store's name for it. It alone decides what a buyer gets.</param>
/// <param name="Name">Its name in the present language.</param>
/// <param name="Goods">What a buyer gets when the purchase arrives.</param>
/// <param name="Source">The kind of offer, for analytics; `SourceId` tells which one.</param>
public sealed record Product(string Id, Func<string> Name, float Dollars, Func<ItemGroup> Goods, string Source, string SourceId)
{
    /// <summary>The price on its button, in the player's currency.</summary>
    public string PriceText => IAPManager.Instance.GetPriceStringById(Id) is { Length: > 0 } price ? price : IAPManager.InDollars(Dollars);

    /// <summary>The price as a number. 0 when the store doesn't know the product.</summary>
    public decimal Price => IAPManager.Instance.GetPriceById(Id);

    /// <summary>Another price of it, such as that without a sale, written like its own.</summary>
    public string PriceTextFor(float dollars) => IAPManager.Instance.ChangeNumberInPriceLocal(Id, dollars / Dollars, dollars);

    public void Buy() => IAPManager.Instance.BuyIAP(this);

    /// <summary>Marks the offer as bought, and tells its window what came. Runs in the same save as the goods.</summary>
    public Action<ItemGroup>? Bought { get; init; }

    /// <summary>What a buyer should know before he says yes.</summary>
    public Func<string>? Note { get; init; }

    /// <summary>It brings its goods day by day, or level by level.</summary>
    public bool PaysLater { get; init; }

    /// <summary>For products that can be bought only once. True when the player has it.</summary>
    public Func<bool>? IsOwned { get; init; }

    /// <summary>Called with true before the goods are handed out, and with false after it.</summary>
    public Action<bool>? Granting { get; init; }

    /// <summary>For offers that end: true when this one can't be ordered any more. What was paid before is handed over all the same.</summary>
    public Func<bool>? IsGone { get; init; }

    /// <summary>Goods that are always the same.</summary>
    public static Func<ItemGroup> Always(Item item) => () => new() { allItem = [new(item)] };
}
