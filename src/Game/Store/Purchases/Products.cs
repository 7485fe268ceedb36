using System.Collections.Immutable;

namespace Game;

/// <summary>All that is sold for money.</summary>
public static class Products
{
    /// <summary>A product that nobody can buy: its price tells what a dollar is in the player's money.</summary>
    public static readonly Product Dollar = Sum("dollar", 1);

    /// <summary>
    /// The same for each step of the spending rewards, so that new prices of goods don't move the steps. The second sign of members costs more than
    /// the first pocket money and that of a Monday: it brings automatic play, and nobody should look on in his first week.
    /// </summary>
    public static readonly ImmutableArray<Product> Steps =
    [
        Sum("spent_0", 0.99f), Sum("spent_1", 4.99f), Sum("second_sign", 7.99f), Sum("spent_2", 9.99f), Sum("spent_3", 19.99f),
        Sum("spent_4", 49.99f), Sum("spent_5", 99.99f), Sum("spent_6", 249.99f),
    ];

    static ObjectDataManager Data => ObjectDataManager.Instance;

    /// <summary>Each kind of offer adds its rows. If two rows have the same id, the first one counts.</summary>
    static IEnumerable<Product?>[] Kinds =>
    [
        [IAPManager.NoAds],
        Data.shopData.Rows.Select(static row => row.Product),
        Data.GetListPetSuportData.Select(static pet => pet.Product),
        Data.packageData.listPackageData.Select(static row => row.Product),
        Data.listSkinsData.SelectMany(static hero => hero.listSkinsData).Select(static skin => skin.Product),
        DesignTables.Of<DataBlackMarket>().rows.Select(static row => row.Product),
        Data.itemshopaccessoriesData.listItemShopAccessories.Select(static row => row.Product),
        Data.inAppPurchaseHero.purchaseHeroDatas.Select(static row => row.Product),
        Data.MoneyOffers.Select(static offer => offer.Product),
        Data.investmentData.listInvestmentData.SelectMany(static row => row.Products),
        Data.growUpDatas.Select(static row => row.Product),
        LimitedEvents.Now.All.SelectMany(static guest => guest.Sells()),
    ];

    public static IEnumerable<Product> All => Kinds.SelectMany(static kind => kind).OfType<Product>();

    /// <summary>The store and gift codes name products by their ids.</summary>
    public static Product? Find(string id) => All.FirstOrDefault(product => product.Id == id);

    static Product Sum(string id, float dollars) => new(id, static () => "", dollars, static () => new(), "", "");
}
