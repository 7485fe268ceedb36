/// <summary>A shop whose customer says yes to all that he hasn't bought yet.</summary>
sealed class OpenHand : IStore
{
    readonly Dictionary<string, Product> products = [];
    readonly HashSet<string> bought = [];
    Action<StorePurchase> handOver = null!;

    public double Dollars { get; private set; }

    public bool IsReady => true;

    public void Open(IEnumerable<Product> products, Action<StorePurchase> bought)
    {
        handOver = bought;
        foreach (var product in products) this.products.TryAdd(product.Id, product);
    }

    /// <summary>In each start of the game, as soon as somebody is there who can be given something.</summary>
    public void Follow()
    {
        IAPManager.Instance.Store = this;
        IAPManager.Instance.Init();
    }

    /// <summary>Once each, also what comes only for a while.</summary>
    public void BuyAll()
    {
        foreach (var product in Products.All.ToList())
            if (!bought.Contains(product.Id)) product.Buy();
    }

    public void Buy(Product product)
    {
        bought.Add(product.Id);
        Dollars += product.Dollars;
        handOver(new(product.Id, Guid.NewGuid().ToString("N")));
    }

    public void Confirm(StorePurchase purchase) { }

    public StorePrice? PriceOf(string product) =>
        products.TryGetValue(product, out var known) ? new((decimal)known.Dollars, $"${known.Dollars}") : null;

    public bool HasReceipt(string product) => bought.Contains(product);
}
