namespace Game;

/// <summary>The package that members of a tier may buy once a day.</summary>
public static class MemberPackage
{
    const string Source = ItemSources.ShopGem + ItemSources.PremiumUser;

    static GameCounter Counter => GameCounter.Instance;

    public static bool IsSold(PremiumUserData tier) => !Counter.IsValidBuyItemPremiumUserData(tier.id);

    /// <summary>Pays, hands out the goods and marks the day, in one step. Nothing when it is sold, the bags are full, or the player can't pay.</summary>
    public static ItemGroup? Buy(PremiumUserData tier)
    {
        if (ObjectDataManager.Instance.MyPremium.id < tier.id || IsSold(tier)) return null;
        var goods = AccessoriesHelper.Drawn(new() { allItem = tier.listItem });
        return Purchase.Try(tier.pricePackage!, goods, Source, $"{tier.id}", () => Counter.AddBuyItemPremiumUserData(tier.id)) ? goods : null;
    }
}
