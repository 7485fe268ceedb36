namespace Game;

/// <summary>What the store says of a product. These names are the server's.</summary>
public sealed class IAPProductMetadata
{
    public string localizedPriceString = "", localizedTitle = "", localizedDescription = "", isoCurrencyCode = "";
    public double localizedPrice;
}

/// <summary>How a product is sold.</summary>
public sealed class IAPProductDefinition
{
    public string id = "", storeSpecificId = "", type = "";
    public bool enabled = true;
}

/// <summary>Tells a server that the player has named of each purchase, but not who has made it.</summary>
public sealed partial class IAPManager
{
    void LogIAP(StorePurchase purchase, Product product, ItemGroup goods)
    {
        var price = Store?.PriceOf(product.Id) ?? new(0, "");
        var metadata = new IAPProductMetadata
        {
            localizedPriceString = price.Text,
            localizedPrice = (double)price.Amount,
            isoCurrencyCode = price.Currency,
            localizedTitle = Told(product, goods),
            localizedDescription = product.Note?.Invoke() ?? Receipt.Words(goods.allItem),
        };
        var definition = new IAPProductDefinition
        {
            id = product.Id,
            storeSpecificId = product.Id,
            type = product is { IsOwned: not null, PaysLater: false } ? "NonConsumable" : "Consumable",
        };
        BaseTracking.Instance.appslyer.Purchase(purchase.Transaction, product.Id, price.Amount, price.Currency);
        BaseTracking.Instance.facebook.LogPurchase((float)price.Amount, price.Currency, product.Id);
        ServerManager.Instance.ModuleLog.LogIAP(
            purchase.Transaction, Store?.ReceiptOf(purchase) ?? "", Records.Write(metadata), Records.Write(definition));
    }
}
