namespace Game;

/// <summary>Sells for money, and hands over what was paid: once each, whenever the program ends.</summary>
public sealed partial class IAPManager : SingletonMonoDontDestroy<IAPManager>
{
    /// <summary>The outside service; there may be none.</summary>
    public IStore? Store;

    /// <summary>Paid before there was a player to give to.</summary>
    readonly List<StorePurchase> allPackageIdQueueCall = [];

    public void Init() => Store?.Open([.. Products.All, Products.Dollar, .. Products.Steps], ProcessPurchase);

    public bool IsInitialized() => Store is { IsReady: true };

    /// <summary>The product's windows hear of it once it is granted.</summary>
    public void BuyIAP(Product product)
    {
        if (!IsInitialized()) ReInitIAP();
        else if (product.IsOwned?.Invoke() != true && product.IsGone?.Invoke() != true) Store!.Buy(product);
    }

    void ReInitIAP()
    {
        if (Store == null) PopupManager.Instance.OpenNotification(Localize.Text("store_not_open"), isYesNo: false);
        else PopupManager.Instance.OpenNotification(Localize.Text("warning_iap"), Init);
    }

    /// <summary>One that fails keeps no other back.</summary>
    void ProcessPurchase(StorePurchase purchase)
    {
        try
        {
            if (!Ledger.IsInitedDataPlayer) allPackageIdQueueCall.Add(purchase);
            else if (WasGranted(purchase)) ConfirmAgain(purchase);
            else if (BuyItemsCompleted(purchase)) ConfirmLater(purchase);
        }
        catch (Exception error)
        {
            Log.Exception(error);
            if (!WasGranted(purchase)) TellItWaits();
        }
    }

    static void TellItWaits() => PopupManager.Instance.OpenNotification(Localize.Text("purchase_waits"));

    /// <summary>Now there is a player.</summary>
    public void CallQueue()
    {
        StorePurchase[] waiting = [.. allPackageIdQueueCall];
        allPackageIdQueueCall.Clear();
        foreach (var purchase in waiting) ProcessPurchase(purchase);
    }

    /// <summary>Goods, marks, counted money and the note that this purchase is done: all in one save, or nothing of it.</summary>
    bool BuyItemsCompleted(StorePurchase purchase)
    {
        if (Products.Find(purchase.Product) is not { } product)
        {
            Log.Error($"Nothing is known of \"{purchase.Product}\", which was paid for.");
            return false;
        }
        // Somebody has got it in another way meanwhile.
        if (product.IsOwned?.Invoke() == true) return true;
        var goods = product.Goods();
        product.Granting?.Invoke(true);
        var isGranted = Ledger.ReceiveItem(goods, ItemSources.ShopMoney + product.Source, product.SourceId, isBuy: true);
        product.Granting?.Invoke(false);
        if (!isGranted)
        {
            TellItWaits();
            return false;
        }
        Remember(purchase);
        Store?.Granted(purchase);
        Count(product);
        product.Bought?.Invoke(goods);
        // Paid before the program ended.
        if (PopupManager.IsStarting) PopupManager.Instance.TellAlong(() => Localize.Text("purchase_arrived", Told(product, goods)));
        ServerManager.Instance.ModuleLog.LogIAP(
            purchase.Transaction, product.Id, product.Price, GetPriceStringById(product.Id));
        SaveCloudManager.Instance.AutoBackupData();
        return true;
    }

    /// <summary>Of a currency as much as came: the next purchase may bring less.</summary>
    static string Told(Product product, ItemGroup goods) =>
        goods.allItem is [{ type: TypeResources.Resources } item] ? Currencies.Amounts(item) : product.Name();

    void Count(Product product)
    {
        GameCounter.Instance.AddSpendMoney(product.Dollars);
        GameCounter.Instance.AddSpendAmazing((float)product.Price);
        CountAgain(product);
    }

    /// <summary>Towards what all money ever spent brings.</summary>
    void CountAgain(Product product)
    {
        GameManager.Instance.dataAccount!.userTrackingData.IapCount++;
        GameCounter.Instance.AddSpendLocalMoney((float)product.Price);
    }

    /// <summary>Gives back what was bought for good. A save that doesn't know of a hero doesn't know what he cost, either.</summary>
    public void RestorePurchases()
    {
        if (!IsInitialized()) return;
        foreach (var product in Products.All.Where(product => product.IsOwned?.Invoke() == false && Store!.HasReceipt(product.Id)))
        {
            var goods = product.Goods();
            if (!Ledger.ReceiveItem(goods, ItemSources.ShopMoney + product.Source, product.SourceId, isBuy: true)) continue;
            if (goods.allItem is [{ type: TypeResources.Hero or TypeResources.PetSupport }]) CountAgain(product);
        }
    }
}
