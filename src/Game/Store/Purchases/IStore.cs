namespace Game;

/// <summary>Takes the player's money. What it hands over is paid for, and checked by its own service.</summary>
public interface IStore
{
    bool IsReady { get; }

    /// <summary>
    /// Tells what is for sale, and who takes purchases. Those that nobody has confirmed are handed over again, also from earlier runs.
    /// </summary>
    void Open(IEnumerable<Product> products, Action<StorePurchase> bought);

    /// <summary>The player may still say no; then nothing follows.</summary>
    void Buy(Product product);

    /// <summary>Runs in the step that hands over the goods: what it changes of the account is saved together with them.</summary>
    void Granted(StorePurchase purchase) { }

    /// <summary>The goods are safe: the purchase won't be handed over again.</summary>
    void Confirm(StorePurchase purchase);

    /// <summary>Nothing for a product that it doesn't know.</summary>
    StorePrice? PriceOf(string product);

    /// <summary>The player has bought it for good, on whatever machine.</summary>
    bool HasReceipt(string product);
}

/// <param name="Transaction">Never the same twice.</param>
public readonly record struct StorePurchase(string Product, string Transaction);

/// <param name="Text">With the sign of the player's currency.</param>
public readonly record struct StorePrice(decimal Amount, string Text);
