namespace Game;

/// <summary>Something that the winter stall sells, as it is for this player.</summary>
/// <param name="Place">In the table: by it players remember how often they have bought it.</param>
public sealed record WinterGoods(int Place, EventShopData Row)
{
    const string Source = ItemSources.Noel + "shop";

    public readonly Item Reward = Row.RewardAfterPreprocess();

    /// <summary>By the place of the row, over all winters.</summary>
    static List<int> Bought => Hub.dataCreatePlayer!.listNoelShopItemBuyTimes;

    public int Left => Row.maxBuyTimes - Bought.ElementAtOrDefault(Place);

    /// <summary>Nobody can have it twice, so it isn't counted.</summary>
    public bool IsSingle => Reward.type is TypeResources.Skin or TypeResources.PetSupport or TypeResources.Hero;

    public bool CanBuy => IsSingle ? !Hub.IsOwned(Reward) : Left > 0;

    /// <summary>Price, goods and count are one step. Nothing for who may not, or can't pay.</summary>
    public ItemGroup? Buy()
    {
        if (!CanBuy) return null;
        if (Reward.type == TypeResources.Hero) return BuyHero();
        var goods = AccessoriesHelper.Drawn(new() { allItem = [Reward] });
        return Purchase.Try(Row.price, Source, $"{Place}", () =>
        {
            AddNoelShopItemBuyTime(Place);
            ResourcesUtil.Instance.ReceiveItem(goods, Source, $"{Place}", isBuy: false);
        }) ? goods : null;
    }

    ItemGroup? BuyHero()
    {
        var isBought = ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(Reward.id) is { } hero
            && ResourcesUtil.Instance.BuyItembyIngameMoneySuccess(hero, Row.price, Source + "_");
        if (!isBought) return null;
        AddNoelShopItemBuyTime(Place);
        return new() { allItem = [Reward] };
    }

    public static void AddNoelShopItemBuyTime(int place)
    {
        while (Bought.Count <= place) Bought.Add(0);
        Bought[place]++;
    }
}
