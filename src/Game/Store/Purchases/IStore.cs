namespace Game;

/// <summary>The outside service that takes the player's money. Whatever it hands over was paid for and checked.</summary>
public interface IStore
{
    bool IsReady { get; }

    /// <summary>
    /// Tells it what is for sale, and who takes purchases. Unconfirmed ones are handed over again, even from earlier runs.
    /// </summary>
    void Open(IEnumerable<Product> products, Action<StorePurchase> bought);

    /// <summary>Nothing follows when the player says no.</summary>
    void Buy(Product product);

    /// <summary>Runs in the same step as the goods are handed out, so what it changes in the account is saved together with them.</summary>
    void Granted(StorePurchase purchase) { }

    /// <summary>The store's own proof, for a server that looks after purchases. It doesn't say who has bought.</summary>
    string ReceiptOf(StorePurchase purchase) => "";

    /// <summary>The goods are safely saved: the purchase won't be handed over again.</summary>
    void Confirm(StorePurchase purchase);

    /// <summary>Nothing when the store doesn't know the product.</summary>
    StorePrice? PriceOf(string product);

    /// <summary>Writes a sum of dollars in the store's own money. Nothing where only products have prices.</summary>
    string? InItsMoney(decimal dollars) => null;

    /// <summary>What the player can spend there, for stores that know it.</summary>
    string? Purse => null;

    /// <summary>The player can pay for it now, or by then. Stores that don't know his purse say yes.</summary>
    bool CanPay(Product product, DateTime end) => true;

    /// <summary>This player has bought it for good, on any machine.</summary>
    bool HasReceipt(string product);
}

/// <param name="Transaction">Each purchase has another one.</param>
public readonly record struct StorePurchase(string Product, string Transaction);

/// <param name="Text">With the sign of the player's currency.</param>
/// <param name="Currency">Its three letters; "XXX" is none.</param>
public readonly record struct StorePrice(decimal Amount, string Text, string Currency = "XXX");
