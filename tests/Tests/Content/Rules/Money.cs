/// <summary>Countries are looked up exactly, prices can be changed into their money, patience pays, and a new account fits its limits.</summary>
class Money : ContentRule
{
    const int MostStamina = 100, HeroesOnSale = 5;

    public override IEnumerable<string> Breaches() =>
    [
        .. Data.exchangerateData.listExchangeRate.GroupBy(row => row.countryCode)
            .Where(rows => rows.Count() > 1 || rows.First().exchangeRate <= 0
                || rows.Key.Length != 2 || rows.Key != rows.Key.ToUpperInvariant())
            .Select(rows => $"the rate of \"{rows.Key}\" is wrong"),
        .. Unless(Data.exchangerateData.listExchangeRate.Exists(row => row is { countryCode: "US", exchangeRate: 1 }),
            "a dollar is not a dollar"),
        .. Enumerable.Range(1, HeroesOnSale).Where(hero => Data.inAppPurchaseHero.GetPurchaseHeroData(hero) is not { gem: > 0 })
            .Select(hero => $"hero {hero} is not sold for soul"),
        .. Data.inAppPurchaseHero.purchaseHeroDatas.Where(row => !IsRound(row.dola))
            .Select(row => $"hero {row.heroId}: ${row.dola} can't be shown in other currencies"),
        .. Data.inAppPurchaseHero.purchaseHeroDatas.SelectMany(row => new[] { row.keyAndroid, row.keyAndroidSalePrice })
            .Where(id => id != "")
            .GroupBy(id => id).Where(same => same.Count() > 1).Select(same => $"the store sells two things as \"{same.Key}\""),
        .. from savings in Data.investmentData.listInvestmentData
           from plan in savings.packages
           where plan.TotalValue <= savings.GemsAtOnce
           select $"savings {savings.id} for {plan.totalDay} days bring {plan.TotalValue} gems, and the shop {savings.GemsAtOnce} for the same money",
        .. from package in Data.growUpDatas
           let atOnce = (package.id == 0 ? Data.shopData.listItemShopTabSoul : Data.shopData.listItemShopTabSkip)[0]
           let brings = package.listRewardData.Sum(reward => reward.item.value)
           where brings < 1.5f * package.price / atOnce.price * atOnce.reward.value
           select $"package {package.id} brings {brings} as a hero grows, and the shop hardly less at once for the same money",
        .. Unless(Data.dataCreatePlayer is { gold: > 0, stamina: > 0 and <= MostStamina, rateDropPotion: >= 0 and < 1 },
            "a new account is out of its limits"),
    ];

    /// <summary>Whole, or a cent less.</summary>
    static bool IsRound(float dollars) => Math.Round(dollars) - dollars is > -0.001 and < 0.001 or > 0.009 and < 0.011;
}
