namespace Game;

/// <summary>One of the goods of the winter stall, and what it costs.</summary>
public sealed class ItemUIShopEvent : Component
{
    const string Source = ItemSources.Noel + "shop";

    public ItemGiftCode item = null!;
    public Label txtPrice = null!, txtBuyCount = null!;
    public Button buyButton = null!;

    /// <summary>It is bought for good.</summary>
    public SceneObject tickObj = null!;

    /// <summary>Its button is gone: the keys need another one.</summary>
    public Action? SoldOut;

    /// <summary>Its place in the table.</summary>
    public int id { get; set; }
    public EventShopData data { get; set; } = null!;

    /// <summary>What a buyer gets.</summary>
    public ItemGroup dataResource { get; set; } = new();

    static GameManager Hub => GameManager.Instance;

    /// <summary>By the place of the row, over all winters.</summary>
    static List<int> Bought => Hub.dataCreatePlayer!.listNoelShopItemBuyTimes;

    Item Reward => dataResource.allItem[0];
    int Left => data.maxBuyTimes - Bought.ElementAtOrDefault(id);

    /// <summary>Nobody can have it twice, so it isn't counted.</summary>
    bool IsSingle => Reward.type is TypeResources.Skin or TypeResources.PetSupport or TypeResources.Hero;

    bool CanBuy => IsSingle ? !Hub.IsOwned(Reward) : Left > 0;

    public void Init(int id, EventShopData data)
    {
        (this.id, this.data) = (id, data);
        dataResource = new() { allItem = [data.RewardAfterPreprocess()] };
        item.SetItem(Reward, false, 0);
        txtPrice.Text = UtilityGame.ConvertKMT(data.price.value);
        Refresh();
    }

    public void Refresh()
    {
        buyButton.Object.On = CanBuy;
        tickObj.On = !CanBuy;
        txtBuyCount.Object.On = !IsSingle;
        txtBuyCount.Text = $"{Left}/{data.maxBuyTimes}";
        if (!CanBuy) SoldOut?.Invoke();
    }

    public void OnClickBuyItem()
    {
        if (ResourcesUtil.Instance.GetResourceEventCoin < data.price.value)
            PopupManager.Instance.OpenNotification(UtilityGame.NotiNotEnoughtPumkin);
        else if (Reward.type == TypeResources.Hero) BuyHero();
        else if (Reward.type == TypeResources.Skin && !Hub.dataCreatePlayer!.IsUnlockedHero(Reward.id))
            PopupManager.Instance.OpenNotification(Localize.Text("ask_buy_skin_without_hero"), Buy);
        else Buy();
    }

    void BuyHero()
    {
        if (!CanBuy || ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(Reward.id) is not { } hero) return;
        ResourcesUtil.Instance.BuyItembyIngameMoneySuccess(hero, data.price, Source + "_");
        AddNoelShopItemBuyTime(id);
        Refresh();
        PopupManager.Instance.OpenNotification(UtilityGame.Format(UtilityGame.BuySkinComplete, ObjectDataManager.Instance.GetHero(Reward.id).Name));
    }

    void Buy()
    {
        if (!CanBuy) return;
        var goods = AccessoriesHelper.Drawn(dataResource);
        var isBought = Purchase.Try(data.price, Source, $"{id}", () =>
        {
            ResourcesUtil.Instance.ReceiveItem(goods, Source, $"{id}", isBuy: false);
            AddNoelShopItemBuyTime(id);
        });
        if (!isBought) return;
        Refresh();
        Gift.Tell(goods, "reward");
    }

    public static void AddNoelShopItemBuyTime(int id)
    {
        while (Bought.Count <= id) Bought.Add(0);
        Bought[id]++;
        Hub.SaveDataPlayerCreated();
    }
}
