namespace Game;

/// <summary>What a tier of members may buy once a day.</summary>
public static class MemberPackage
{
    const string Source = ItemSources.ShopGem + ItemSources.PremiumUser;

    static GameCounter Counter => GameCounter.Instance;

    public static bool IsSold(PremiumUserData tier) => !Counter.IsValidBuyItemPremiumUserData(tier.id);

    /// <summary>Price, goods and the day's mark are one step. Nothing for who has it, has no room, or can't pay.</summary>
    public static ItemGroup? Buy(PremiumUserData tier)
    {
        if (ObjectDataManager.Instance.MyPremium.id < tier.id || IsSold(tier)) return null;
        var goods = AccessoriesHelper.Drawn(new() { allItem = tier.listItem });
        if (!ResourcesUtil.Instance.CanAddResource(goods.allItem)) return null;
        return Purchase.Try(tier.pricePackage!, Source, $"{tier.id}", () =>
        {
            ResourcesUtil.Instance.ReceiveItem(goods, Source, $"{tier.id}", isBuy: false);
            Counter.AddBuyItemPremiumUserData(tier.id);
        }) ? goods : null;
    }
}
