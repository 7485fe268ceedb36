namespace Game;

/// <summary>Sells for money, and hands over what was paid: each purchase once, whenever the program ends.</summary>
public sealed partial class IAPManager : SingletonMonoDontDestroy<IAPManager>
{
    /// <summary>Nothing when there is no store.</summary>
    public IStore? Store;

    /// <summary>Purchases that came before a player was loaded.</summary>
    readonly List<StorePurchase> allPackageIdQueueCall = [];

    public void Init() => Store?.Open([.. Products.All, Products.Dollar, .. Products.Steps], ProcessPurchase);

    public bool IsInitialized() => Store is { IsReady: true };

    /// <summary>Orders the product. The goods come later, through `ProcessPurchase`.</summary>
    public void BuyIAP(Product product)
    {
        // Every store asks first.
        Focus.Stay();
        if (!IsInitialized()) ReInitIAP();
        else if (product.IsOwned?.Invoke() != true && product.IsGone?.Invoke() != true) Order(product);
    }

    /// <summary>Into a full camp a hero can only come once another one has left. The player hears it before he pays.</summary>
    void Order(Product product)
    {
        if (Hub.dataCreatePlayer!.IsCampFull && product.Goods().allItem.Exists(static item => item.type == TypeResources.Hero))
            PopupManager.Instance.OpenNotification(Localize.Text("max_slots", UtilityGame.MAX_NUMBER_SLOT), () => Store!.Buy(product));
        else Store!.Buy(product);
    }

    void ReInitIAP()
    {
        if (Store == null) PopupManager.Instance.OpenNotification(Localize.Text("store_not_open"), isYesNo: false);
        else PopupManager.Instance.OpenNotification(Localize.Text("warning_iap"), Init);
    }

    /// <summary>A purchase that fails doesn't stop the ones after it.</summary>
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

    /// <summary>Hands over what waited for the player to be loaded.</summary>
    public void CallQueue()
    {
        StorePurchase[] waiting = [.. allPackageIdQueueCall];
        allPackageIdQueueCall.Clear();
        foreach (var purchase in waiting) ProcessPurchase(purchase);
    }

    /// <summary>Goods, marks, counted money and the note that this purchase is done come into one save, or none of them.</summary>
    bool BuyItemsCompleted(StorePurchase purchase)
    {
        // It is handed over again when they have come.
        if (LimitedEvents.Now.AwaitsGoodsOf(purchase.Product)) return false;
        if (Products.Find(purchase.Product) is not { } product)
        {
            Log.Error($"Nothing is known of \"{purchase.Product}\", which was paid for.");
            return false;
        }
        // The player has got it in another way since he paid.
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
        Hub.dataAccount!.Of<LastPlayed>().Act();
        Receipt.Write(product.PriceText, product.Id, goods.allItem);
        product.Bought?.Invoke(goods);
        // The purchase was made before the last end of the program, so the player is told now.
        if (PopupManager.IsStarting) PopupManager.Instance.TellAlong(() => Localize.Text("purchase_arrived", Told(product, goods)));
        LogIAP(purchase, product, goods);
        SaveCloudManager.Instance.AutoBackupData();
        return true;
    }

    /// <summary>Names the amount of gems and tickets, as a later purchase of the same product may bring less.</summary>
    static string Told(Product product, ItemGroup goods) =>
        goods.allItem is [{ type: TypeResources.Resources, id: (int)TypeResourcesValue.Soul or (int)TypeResourcesValue.Skip } item]
            ? Currencies.Amounts(item) : product.Name();

    void Count(Product product)
    {
        GameCounter.Instance.AddSpendMoney(product.Dollars);
        GameCounter.Instance.AddSpendAmazing((float)product.Price);
        CountForRewards(product);
    }

    /// <summary>Counts the money towards the spending rewards.</summary>
    void CountForRewards(Product product)
    {
        Hub.dataAccount!.userTrackingData.IapCount++;
        GameCounter.Instance.AddSpendLocalMoney((float)product.Price);
    }

    /// <summary>Gives back what was bought for good, and counts it where the save doesn't know of it.</summary>
    public void RestorePurchases()
    {
        if (!IsInitialized()) return;
        foreach (var product in Products.All.Where(product => product is { PaysLater: false, IsOwned: { } isOwned } && !isOwned() && Store!.HasReceipt(product.Id)))
        {
            var goods = product.Goods();
            if (!Ledger.ReceiveItem(goods, ItemSources.ShopMoney + product.Source, product.SourceId, isBuy: true)) continue;
            // What holds nothing is only a mark.
            if (goods.allItem.Count == 0) product.Bought?.Invoke(goods);
            Store!.Granted(new(product.Id, ""));
            CountForRewards(product);
        }
    }
}
