namespace Game;

/// <summary>Something that the winter stall sells, as it is for this player.</summary>
/// <param name="Place">The row's place in the table. Saves count purchases by it.</param>
public sealed record WinterGoods(int Place, EventShopData Row)
{
    const string Source = ItemSources.Noel + "shop";

    public readonly Item Reward = Row.RewardAfterPreprocess();

    /// <summary>How often each row was bought, in all winters.</summary>
    static List<int> Bought => Hub.dataCreatePlayer!.listNoelShopItemBuyTimes;

    public int Left => Row.maxBuyTimes - Bought.ElementAtOrDefault(Place);

    /// <summary>It can be owned only once, so the player's possessions tell whether it can be bought.</summary>
    public bool IsSingle => Reward.type is TypeResources.Skin or TypeResources.PetSupport or TypeResources.Hero;

    public bool CanBuy => IsSingle ? !Hub.IsOwned(Reward) : Left > 0;

    /// <summary>Pays, hands out the goods and counts them, in one step. Nothing when no more can be bought, or the player can't pay.</summary>
    public ItemGroup? Buy()
    {
        if (!CanBuy) return null;
        if (Reward.type == TypeResources.Hero) return BuyHero();
        var goods = AccessoriesHelper.Drawn(new() { allItem = [Reward] });
        return Purchase.Try(Row.price, goods, Source, $"{Place}", () => AddNoelShopItemBuyTime(Place)) ? goods : null;
    }

    ItemGroup? BuyHero()
    {
        var isBought = ObjectDataManager.Instance.inAppPurchaseHero.GetPurchaseHeroData(Reward.id) is { } hero
            && Ledger.BuyItembyIngameMoneySuccess(hero, Row.price, Source + "_");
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
