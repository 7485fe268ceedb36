using System.Globalization;
using Game;

namespace StandIns;

/// <summary>
/// Stands in for a real shop: it asks before each purchase, says that no real money is taken, and is paid with pocket money.
/// Its receipts lie in a file of their own, a line for each purchase, its buyer and its confirmation.
/// </summary>
public sealed class PracticeStore(string file) : IStore
{
    const string Bought = "bought", BoughtBy = "by", Confirmed = "confirmed";

    /// <summary>Who hasn't made a profile yet.</summary>
    const string Nobody = "-";

    readonly Dictionary<string, Product> products = [];
    readonly List<StorePurchase> purchases = [];
    readonly Dictionary<string, string> buyers = [];
    readonly HashSet<string> confirmed = [], paid = [];
    Action<StorePurchase> handOver = null!;

    public bool IsReady => products.Count > 0;

    public void Open(IEnumerable<Product> products, Action<StorePurchase> bought)
    {
        handOver = bought;
        this.products.Clear();
        foreach (var product in products) this.products.TryAdd(product.Id, product);
        Read();
        Name();
        foreach (var purchase in purchases.FindAll(IsWaiting)) bought(purchase);
    }

    static string Profile => GameManager.Instance.dataCreatePlayer?.GetIdAccount() is { Length: > 0 } profile ? profile : Nobody;

    /// <summary>
    /// Receipts from before there were names belong to whoever is here now. Those of a player without a profile get its name when he
    /// makes one: his save knows them.
    /// </summary>
    void Name()
    {
        var profile = Profile;
        foreach (var purchase in purchases)
        {
            var buyer = buyers.GetValueOrDefault(purchase.Transaction);
            if (buyer == null || buyer == Nobody && profile != Nobody && IAPManager.WasGranted(purchase)) Name(purchase, profile);
        }
    }

    void Name(StorePurchase purchase, string profile)
    {
        if (Write(BoughtBy, profile, purchase.Transaction)) buyers[purchase.Transaction] = profile;
    }

    /// <summary>Nobody gets what another profile has paid for.</summary>
    bool IsWaiting(StorePurchase purchase) =>
        !confirmed.Contains(purchase.Transaction)
        && buyers.GetValueOrDefault(purchase.Transaction, Nobody) is var buyer && (buyer == Nobody || buyer == Profile);

    static PocketMoney Purse => GameManager.Instance.dataAccount!.pocketMoney;

    /// <summary>Testers pay nothing.</summary>
    static bool IsFree => GameManager.Instance.isTest;

    /// <summary>What isn't spoken for.</summary>
    static int Money(int owed)
    {
        Purse.Collect();
        return Purse.cents - owed;
    }

    string? IStore.Purse => IsFree ? null : $"{Localize.Text("pocket_money")}  {Text(Money(Owed))}";

    public bool CanPay(Product product, DateTime end) => IsFree || Money(Owed) + Purse.Until(end) >= Cents(product);

    public void Buy(Product product)
    {
        var money = Money(Owed);
        var left = money - Cents(product);
        if (IsFree) Ask("practice_purchase_says");
        else if (left >= 0) Ask("pocket_purchase", Text(left), Text(PocketMoney.EachMonday));
        else PopupManager.Instance.OpenNotification(
            Localize.Text("pocket_money"), Says("pocket_too_little", Text(money), Text(PocketMoney.EachMonday)));

        void Ask(string question, params string[] more) => PopupManager.Instance.OpenMoneyQuestion(
            Localize.Text("pocket_money"), Says(question, more) + Note(product) + GivenUp(product), Text(Cents(product)), () => Sell(product.Id));

        string Says(string key, params string[] more) =>
            Localize.Text(key, [product.Name(), Text(Cents(product)), .. more]);
    }

    static string Note(Product product) => product.Note == null ? "" : "\n" + product.Note();

    /// <summary>The offer for a first purchase, which any other one ends: gems are bought where they are missing, and there nothing shows it.</summary>
    static string GivenUp(Product product)
    {
        var offer = ObjectDataManager.Instance.firstpurchaseData.firstPurchaseData;
        if (offer.IsBought || !offer.HasComeUp || offer.Product?.Id == product.Id) return "";
        var money = offer.rewardData.allItem.Where(static item => item.type == TypeResources.Resources);
        return $"\n{offer.Name} {offer.PriceString}: {Currencies.Amounts(money)}\n{Localize.Text("once_as_first_purchase")}";
    }

    /// <summary>The price of purchases that wait for room in a bag, and are paid when they are handed over.</summary>
    int Owed => purchases.Where(purchase => IsWaiting(purchase) && !paid.Contains(purchase.Transaction))
        .Sum(purchase => products.TryGetValue(purchase.Product, out var product) ? Cents(product) : 0);

    public void Granted(StorePurchase purchase)
    {
        paid.Add(purchase.Transaction);
        if (!IsFree && products.TryGetValue(purchase.Product, out var product)) Purse.Pay(Cents(product));
    }

    /// <summary>The player has agreed to the purchase.</summary>
    public void Sell(string product)
    {
        var purchase = new StorePurchase(product, Guid.NewGuid().ToString("N"));
        if (!Write(Bought, purchase.Product, purchase.Transaction)) return;
        Log.Info($"Practice purchase of {product}: no money is taken.");
        purchases.Add(purchase);
        Name(purchase, Profile);
        handOver(purchase);
    }

    public string ReceiptOf(StorePurchase purchase) => $"practice: {Bought} {purchase.Product} {purchase.Transaction}";

    public void Confirm(StorePurchase purchase)
    {
        if (Write(Confirmed, purchase.Product, purchase.Transaction)) confirmed.Add(purchase.Transaction);
    }

    public StorePrice? PriceOf(string product) =>
        products.TryGetValue(product, out var known) ? new((decimal)known.Dollars, Text(Cents(known))) : null;

    public bool HasReceipt(string product) =>
        purchases.Exists(purchase => purchase.Product == product && buyers.GetValueOrDefault(purchase.Transaction) == Profile);

    static int Cents(Product product) => (int)MathF.Round(product.Dollars * 100);

    /// <summary>Buttons, as children pay each other with: nobody shall take them for dollars.</summary>
    public static string Text(int cents) => $":toy_button:\u00a0{cents.ToString(CultureInfo.InvariantCulture)}";

    public string InItsMoney(decimal dollars) => Text((int)decimal.Round(dollars * 100));

    /// <summary>If the program was killed, the last line may be incomplete.</summary>
    void Read()
    {
        purchases.Clear();
        buyers.Clear();
        confirmed.Clear();
        if (!File.Exists(file)) return;
        foreach (var line in File.ReadAllLines(file).Select(line => line.Split(' ')))
            if (line is [Bought, var product, var transaction, ""]) purchases.Add(new(product, transaction));
            else if (line is [BoughtBy, var profile, var named, ""]) buyers[named] = profile;
            else if (line is [Confirmed, _, var done, ""]) confirmed.Add(done);
    }

    /// <summary>False when the line can't be written: then the purchase doesn't happen.</summary>
    bool Write(string deed, string what, string transaction)
    {
        try
        {
            using var receipts = new FileStream(file, FileMode.Append);
            receipts.Write(System.Text.Encoding.UTF8.GetBytes($"\n{deed} {what} {transaction} \n"));
            receipts.Flush(flushToDisk: true);
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The practice shop can't write its receipts: {error.Message}");
            return false;
        }
    }
}
